/*
 * Gives the note block its evocation. A buff makes it loud, and if it is also charged, it roars:
 * hostile vulnerable entities on the level are hurt, and the giant and enemies are stunned as
 * well. The loud buff bars another evocation while it lasts.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

// Who roared at it hears the answer.
public partial class NoteBlock
{
    private const float ROAR_DAMAGE = 600;
    private const int GIANT_STUN_TIME = 150;
    private const int ENEMY_STUN_TIME = 300;

    private static readonly DamageEffectList roarEffects = new(VanillaDamageEffects.MUTE);

    public override bool CanEvoke(Entity entity) => !IsLoud(entity) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.AddBuff(VanillaBuffID.Contraption.noteBlockLoud);
        entity.PlaySound(VanillaSoundID.ufo);
        entity.PlaySound(VanillaSoundID.growBig);
        if (entity.HasBuff(VanillaBuffID.Contraption.noteBlockCharged))
            Roar(entity);
    }

    private static void Roar(Entity entity)
    {
        entity.Level.ShakeScreen(15, 0, 90);
        foreach (var target in entity.Level.FindEntities(e => e.IsHostile(entity) && e.IsVulnerableEntity()))
        {
            target.TakeDamage(ROAR_DAMAGE, roarEffects, entity);
            // The giant comes first because it has its own way of being stunned, for half the
            // time. Targets that are neither giant nor enemy only take the damage.
            if (target.IsEntityOf(VanillaBossID.theGiant))
                TheGiant.Stun(target, GIANT_STUN_TIME);
            else if (target.Type == EntityTypes.ENEMY)
                target.Stun(ENEMY_STUN_TIME);
        }
        entity.Spawn(VanillaEffectID.amplifiedRoar, entity.GetCenter());
        // The charge is spent here, so the next roar needs a new one.
        entity.RemoveBuffs(VanillaBuffID.Contraption.noteBlockCharged);
        entity.PlaySound(VanillaSoundID.giantRoar, 2);
    }
}

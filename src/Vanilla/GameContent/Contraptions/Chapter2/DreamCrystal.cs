/*
 * Restores 2 health to the entity on each AI update, and on evocation fills its health and adds
 * DreamCrystalEvocationBuff. From then on the buff decides the evoked state: UpdateLogic copies
 * its presence to the flag and the animation, so evocation lasts as long as the buff.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Heals itself, and evoked everybody around.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.dreamCrystal)]
public class DreamCrystal(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const float HEAL_PER_FRAME = 2;

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        entity.HealEffects(HEAL_PER_FRAME, entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var evoked = entity.HasBuff<DreamCrystalEvocationBuff>();
        entity.SetEvoked(evoked);
        entity.SetAnimationBool("Evoked", evoked);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        // Without the buff added below, the next UpdateLogic would clear this flag again.
        entity.SetEvoked(true);
        entity.Health = entity.GetMaxHealth();
        entity.AddBuff<DreamCrystalEvocationBuff>();
        entity.PlaySound(VanillaSoundID.sparkle);
    }
}

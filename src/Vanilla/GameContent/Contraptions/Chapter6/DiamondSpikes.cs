namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Twice as quick. Evoked, they scatter caltrops, of which the lawn holds a hundred.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.diamondSpikes)]
public class DiamondSpikes(string nsp, string name) : SpikesBehaviour(nsp, name)
{
    private const int CALTROPS = 30;
    private const int MAX_CALTROPS = 100;
    private const int CALTROPS_PER_RING = 10;
    private const float CALTROP_DAMAGE_MULTIPLIER = 5;

    public override int AttackCooldown => 15;
    public override int EvocationAttackCooldown => 2;
    public override NamespaceID SpikeParticleID => VanillaEffectID.diamondSpikeParticles;

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        var count = Math.Min(CALTROPS, MAX_CALTROPS - entity.Level.GetEntityCount(VanillaProjectileID.diamondCaltrop));
        for (var i = 0; i < count; i++)
            ShootCaltrop(entity, i);
        entity.PlaySound(VanillaSoundID.fling);
    }

    private static void ShootCaltrop(Entity entity, int index)
    {
        var direction = Vector2.Right.RotateClockwise(index % CALTROPS_PER_RING * (360f / CALTROPS_PER_RING));
        var speed = index / CALTROPS_PER_RING * 2 + 3;
        var param = entity.GetShootParams();
        param.projectileID = VanillaProjectileID.diamondCaltrop;
        param.position = entity.Position + new Vector3(0, 16, 0);
        param.pivot = VanillaEntityProps.SHOT_PIVOT_BOTTOM;
        param.velocity = new Vector3(direction.X * speed, 10, direction.Y * speed);
        param.damage = entity.GetDamage() * CALTROP_DAMAGE_MULTIPLIER;
        entity.ShootProjectile(param);
    }
}

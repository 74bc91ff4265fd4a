namespace Lumo.Bench.Battle;

/// <summary>A walker: goes left through everything, and in the middle of the lawn begins again, until it falls.</summary>
[PropertyRegistryRegion("walking")]
internal sealed class Walking : EntityBehaviourDefinition
{
    public static readonly NamespaceID ID = new(BattleScene.NAMESPACE, "walking");
    public static readonly PropertyMeta<float> SPEED = new("speed", 0.5f);

    private readonly bool settled;

    public Walking(bool settled) : base(ID.SpaceName, ID.Path) => this.settled = settled;

    public override void Init(Entity entity) => entity.CollisionMaskHostile = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_OBSTACLE;

    public override void Update(Entity entity)
    {
        entity.Velocity = new(-entity.GetProperty(SPEED), entity.Velocity.Y, 0);
        if (entity.Position.X < Garden.MIDDLE)
            entity.Position = entity.Position with { X = Garden.RIGHT };
        if (entity.Health > 0)
            return;
        if (settled)
        {
            entity.Health = entity.GetMaxHealth();
            return;
        }
        entity.Die();
        entity.Remove();
    }
}

namespace Lumo.Bench.Battle;

/// <summary>A shot: flies until it hits or leaves the lawn. What it hits is hurt and slowed.</summary>
internal sealed class Flying : EntityBehaviourDefinition
{
    public static readonly NamespaceID ID = new(BattleScene.NAMESPACE, "flying");

    private readonly bool settled;

    public Flying(bool settled) : base(ID.SpaceName, ID.Path) => this.settled = settled;

    public override void Init(Entity entity)
    {
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_VULNERABLE;
        entity.Velocity = new(8, 0, 0);
    }

    public override void Update(Entity entity)
    {
        if (entity.Position.X > Garden.RIGHT)
            End(entity);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        var shot = collision.Entity;
        if (state != EntityCollisionHelper.STATE_ENTER || shot.Removed)
            return;
        var target = collision.Other;
        target.Health -= 10;
        Chilled.Restart(target.GetFirstBuff<Chilled>() ?? target.AddBuff<Chilled>());
        if (!settled)
            shot.Spawn(Siege.SPARK, shot.Position);
        End(shot);
    }

    private void End(Entity shot)
    {
        if (settled)
            shot.Position = shot.Position with { X = Garden.LEFT };
        else
            shot.Remove();
    }
}

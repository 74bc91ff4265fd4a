namespace Lumo.Bench.Battle;

/// <summary>A defender: looks down its lane now and then, and cheers on those around it.</summary>
[PropertyRegistryRegion("shooting")]
internal sealed class Shooting : EntityBehaviourDefinition
{
    public static readonly NamespaceID ID = new(BattleScene.NAMESPACE, "shooting");

    private static readonly PropertyMeta<FrameTimer> timerKey = new("timer");
    private static readonly PropertyMeta<int> seenKey = new("seen");
    private readonly List<IEntityCollider> found = [];

    public Shooting() : base(ID.SpaceName, ID.Path) => AddAura(new Cheering());

    public override void Update(Entity entity)
    {
        var timer = entity.GetOrCreateTimerProperty(timerKey, 15);
        if (!timer.RunToExpired())
            return;
        timer.Reset();
        found.Clear();
        var length = Garden.RIGHT - entity.Position.X;
        var ahead = entity.Position + new Vector3(length / 2, 20, 0);
        var enemies = OverlapParams.Hostile(Kind.DEFENDERS, EntityCollisionHelper.MASK_ENEMY);
        entity.Level.OverlapBoxNonAlloc(ahead, new(length, 40, 40), enemies, found);
        entity.SetProperty(seenKey, found.Count);
    }
}

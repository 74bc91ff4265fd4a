/*
 * Raises a skeleton warrior from below the ground at intervals, and a group of mages when evoked.
 * UpdateAI runs the timer and checks the warrior limit, OnEvoke ignores both, and the two share
 * Raise for the spawning itself. The timer is kept on the entity and set in Init; without one no
 * warriors are raised.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Raises skeletons that fight for the player.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.necrotombstone)]
public class Necrotombstone(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaContraptionID.necrotombstone;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCTION_TIMER = new("ProductionTimer");

    private const int PRODUCTION_TIME = 450;
    private const int RETRY_TIME = 60;
    private const int MAX_WARRIORS = 30;
    private const int MAGES = 3;
    private const float GRAVE_DEPTH = 100;

    private static readonly int[] mageVariants = [1, 2, 3];

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetProductionTimer(entity, new FrameTimer(PRODUCTION_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (GetProductionTimer(entity) is not { } timer)
            return;
        if (!entity.Level.IsCleared)
            timer.Run(entity.GetProduceSpeed());
        if (!timer.Expired)
            return;
        // The count covers the whole level, so several tombstones share the limit of 30. When it
        // is reached the timer is set to 60 rather than 450, so that a freed place is filled soon.
        if (entity.Level.GetEntityCount(VanillaEnemyID.skeletonWarrior) >= MAX_WARRIORS)
        {
            timer.Frame = RETRY_TIME;
            return;
        }
        Raise(entity, VanillaEnemyID.skeletonWarrior, entity.GetSpawnParams());
        timer.ResetTime(PRODUCTION_TIME);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        // Drawn once before the loop, so the three mages of one evocation have the same variant.
        var variant = mageVariants.Random(entity.RNG);
        for (var i = 0; i < MAGES; i++)
        {
            var param = entity.GetSpawnParams();
            param.SetProperty(LogicEntityProps.VARIANT, variant);
            Raise(entity, VanillaEnemyID.skeletonMage, param)?.PlaySound(VanillaSoundID.boneWallBuild);
        }
    }

    /// <summary>
    /// Spawns 100 below the ground: with the ground at 20, Y is -80. The model is updated after the
    /// buff is added, so that it takes the buff into account. Returns null when the spawn fails,
    /// which callers have to allow for.
    /// </summary>
    private static Entity? Raise(Entity entity, NamespaceID id, SpawnParams param)
    {
        var skeleton = entity.Spawn(id, entity.Position with { Y = entity.GetGroundY() - GRAVE_DEPTH }, param);
        if (skeleton is null)
            return null;
        skeleton.AddBuff(VanillaBuffID.Enemy.necrotombstoneRising);
        skeleton.UpdateModel();
        skeleton.PlaySound(VanillaSoundID.dirtRise);
        return skeleton;
    }

    public static FrameTimer? GetProductionTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_PRODUCTION_TIMER);
    public static void SetProductionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_PRODUCTION_TIMER, timer);
}

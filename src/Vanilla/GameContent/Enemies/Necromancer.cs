namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Stops now and then to raise a row of bone walls ahead of it.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.necromancer)]
public class Necromancer(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int CAST_COOLDOWN = 300;
    public const int CAST_TIME = 30;
    public const int BUILD_DETECT_TIME = 30;
    public const int MAX_BONE_WALL_COUNT = 15;
    public const int STATE_MELEE_ATTACK = LogicEnemyStates.MELEE_ATTACK;
    public const int STATE_CAST = LogicEnemyStates.CAST;

    public static readonly NamespaceID ID = VanillaEnemyID.necromancer;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int WALLS_TO_EACH_SIDE = 2;
    private const float WALL_SPACING = 0.5f;
    private const float WALL_DISTANCE = 1.5f;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(CAST_COOLDOWN));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsDead || entity.State == STATE_MELEE_ATTACK)
            return;
        if (GetStateTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        if (entity.State == STATE_CAST)
        {
            EndCasting(entity);
            return;
        }

        if (entity.Level.GetEntityCount(VanillaEnemyID.boneWall) >= MAX_BONE_WALL_COUNT)
        {
            timer.ResetTime(BUILD_DETECT_TIME);
            return;
        }

        entity.SetCasting(true);
        entity.PlaySound(VanillaSoundID.reviveCast);
        timer.ResetTime(CAST_TIME);
        BuildBoneWalls(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.IsCasting())
            EndCasting(entity);
    }

    private static void EndCasting(Entity entity)
    {
        entity.SetCasting(false);
        GetStateTimer(entity)?.ResetTime(CAST_COOLDOWN);
    }

    // Five abreast, but none beyond the lawn's edge. Lanes further down have smaller depths.
    private static void BuildBoneWalls(Entity entity)
    {
        var level = entity.Level;
        var lane = entity.GetLane();
        var first = lane == level.GetMaxLaneCount() - 1 ? 0 : -WALLS_TO_EACH_SIDE;
        var last = lane == 0 ? 0 : WALLS_TO_EACH_SIDE;
        var x = entity.Position.X + level.GetGridWidth() * WALL_DISTANCE * entity.GetFacingX();
        for (var i = first; i <= last; i++)
        {
            var z = entity.Position.Z + level.GetGridHeight() * i * WALL_SPACING;
            entity.SpawnWithParams(VanillaEnemyID.boneWall, new Vector3(x, level.GetGroundY(x, z), z));
        }
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_STATE_TIMER, value);
}

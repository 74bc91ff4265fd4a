namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Stops now and then to raise a row of bone walls ahead of it.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.necromancer)]
public class Necromancer(string nsp, string name) : CasterBehaviour(nsp, name, PROP_STATE_TIMER, CAST_COOLDOWN, BUILD_DETECT_TIME)
{
    public const int CAST_COOLDOWN = 300;
    public const int BUILD_DETECT_TIME = 30;
    public const int MAX_BONE_WALL_COUNT = 15;

    public static readonly NamespaceID ID = VanillaEnemyID.necromancer;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int WALLS_TO_EACH_SIDE = 2;
    private const float WALL_SPACING = 0.5f;
    private const float WALL_DISTANCE = 1.5f;

    protected override bool TryCast(Entity entity)
    {
        if (entity.Level.GetEntityCount(VanillaEnemyID.boneWall) >= MAX_BONE_WALL_COUNT)
            return false;
        StartCasting(entity);
        entity.PlaySound(VanillaSoundID.reviveCast);
        BuildBoneWalls(entity);
        return true;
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
}

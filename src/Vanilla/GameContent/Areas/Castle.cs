namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>A valley between two slopes, over which a satellite turns things around.</summary>
[AutoAreaDefinition(VanillaAreaNames.castle)]
public class Castle(string nsp, string name) : AreaDefinition(nsp, name)
{
    public static readonly NamespaceID ID = VanillaAreaID.castle;

    private const float SLOPE_HEIGHT = 80;
    private const float SLOPE_LENGTH = 400;
    private const float LEFT_SLOPE_END = 660;
    private const float RIGHT_SLOPE_START = 1060;

    public override void PrepareForBattle(LevelEngine level)
    {
        base.PrepareForBattle(level);
        if (level.StageID == VanillaStageID.castle1)
            level.ShowTip(VanillaStrings.ADVICE_SLOPES);
    }

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        var x = level.GetEnemySpawnX();
        var z = level.GetEntityLaneZ(level.GetMaxLaneCount() / 2);
        level.Spawn(VanillaEnemyID.reverseSatellite, new Vector3(x, level.GetGroundY(x, z), z), null);
    }

    public override float GetGroundY(LevelEngine level, float x, float z)
    {
        var distance = x < LEFT_SLOPE_END ? LEFT_SLOPE_END - x : MathF.Max(0, x - RIGHT_SLOPE_START);
        return SLOPE_HEIGHT * MathF.Min(distance / SLOPE_LENGTH, 1);
    }
}

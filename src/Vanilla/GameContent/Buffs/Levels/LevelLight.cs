namespace Lumo.Vanilla.GameContent.Buffs.Levels;

internal static class LevelLight
{
    public static Color Gray(float value) => new(value, value, value);
}

/*
 * Numbers the overrides for IsDay; NONE leaves it to the area tags.
 */
namespace Lumo.Logic.Levels;

public static class LogicDayNightCycles
{
    public const int NONE = 0;
    public const int NIGHT = 1;
    public const int DAY = 2;
}

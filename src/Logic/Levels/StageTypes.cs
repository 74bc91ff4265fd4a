/*
 * Names the values meant for a stage's STAGE_TYPE property. They are plain strings, so comparisons
 * must match them exactly.
 */
namespace Lumo.Logic.Levels;

public static class StageTypes
{
    public const string TYPE_NORMAL = "normal";
    public const string TYPE_SPECIAL = "special";
    public const string TYPE_MINIGAME = "minigame";
    public const string TYPE_PUZZLE = "puzzle";
    public const string TYPE_PUZZLE_ENDLESS = "puzzle_endless";
    public const string TYPE_ENDLESS = "endless";
    public const string TYPE_BOSS = "boss";
}

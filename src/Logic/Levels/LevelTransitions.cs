/*
 * Holds the string keys that name the ways of opening a level.
 */
namespace Lumo.Logic.Levels;

/// <summary>How a level opens.</summary>
public static class LevelTransitions
{
    public const string DEFAULT = "default";
    public const string TO_LAWN = "to_lawn";
    public const string INSTANT = "instant";
}

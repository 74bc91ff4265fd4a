/*
 * Reaches the area's model through its component, giving null if the level has no such component.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IAreaComponent? GetAreaComponent(this LevelEngine level) => level.GetComponent<IAreaComponent>();

    public static IModelInterface? GetAreaModelInterface(this LevelEngine level) => level.GetAreaComponent()?.GetAreaModelInterface();
}

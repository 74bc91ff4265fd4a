/*
 * Passes conveyor mode on to the level's blueprint component; without one, setting it does nothing
 * and reading it gives false.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IBlueprintComponent? GetBlueprintComponent(this LevelEngine level) => level.GetComponent<IBlueprintComponent>();

    public static void SetConveyorMode(this LevelEngine level, bool value) => level.GetBlueprintComponent()?.SetConveyorMode(value);
    public static bool IsConveyorMode(this LevelEngine level) => level.GetBlueprintComponent()?.IsConveyorMode() ?? false;
}

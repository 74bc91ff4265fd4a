/*
 * Hands the setting, resetting, cancelling and reading of the held item to the level's held item
 * component. Without that component the commands do nothing, cancelling reports false, and the
 * data and model interface are null, which the richer queries build on.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IHeldItemComponent? GetHeldItemComponent(this LevelEngine level) => level.GetComponent<IHeldItemComponent>();

    public static void SetHeldItem(this LevelEngine level, IHeldItemBuilder builder) => level.GetHeldItemComponent()?.SetHeldItem(builder);
    public static void ResetHeldItem(this LevelEngine level) => level.GetHeldItemComponent()?.ResetHeldItem();
    public static bool CancelHeldItem(this LevelEngine level) => level.GetHeldItemComponent()?.CancelHeldItem() ?? false;
    public static IModelInterface? GetHeldItemModelInterface(this LevelEngine level) =>
        level.GetHeldItemComponent()?.GetHeldItemModelInterface();
    public static IHeldItemData? GetHeldItemData(this LevelEngine level) => level.GetHeldItemComponent()?.Data;
}

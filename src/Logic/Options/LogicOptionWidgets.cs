/*
 * Holds the unlock condition shared by the health bar widgets; debug access satisfies it even
 * without the unlock in the save.
 */
namespace Lumo.Logic.Options;

internal static class LogicOptionWidgets
{
    public static bool AreHPBarsUnlocked() => Global.Saves.IsHPBarUnlocked() || Global.Debugs.CanUseDebugFeatures();
}

/*
 * Turns the option names into namespaced IDs, so that other code can refer to an option without
 * spelling its string. The static fields are filled through Get when the class is initialised,
 * each from the constant of the same name in LogicOptionItemNames. Widgets hand these IDs to
 * Global.Options, or to the option context, as the key of the value they read and write.
 */
namespace Lumo.Logic.Options;

/// <summary>The options of the game.</summary>
public static class LogicOptionItemID
{
    /// <summary>
    /// Has the same namespace and name as LogicOptionWidgetID.language, so only the place of use
    /// tells the option from the widget.
    /// </summary>
    public static readonly NamespaceID language = Get(LogicOptionItemNames.language);
    public static readonly NamespaceID difficulty = Get(LogicOptionItemNames.difficulty);
    public static readonly NamespaceID swapTrigger = Get(LogicOptionItemNames.swapTrigger);
    public static readonly NamespaceID vibration = Get(LogicOptionItemNames.vibration);
    public static readonly NamespaceID fullscreen = Get(LogicOptionItemNames.fullscreen);
    public static readonly NamespaceID vSync = Get(LogicOptionItemNames.vSync);
    public static readonly NamespaceID targetFramerate = Get(LogicOptionItemNames.targetFramerate);
    public static readonly NamespaceID bloodAndGore = Get(LogicOptionItemNames.bloodAndGore);
    public static readonly NamespaceID pauseOnFocusLost = Get(LogicOptionItemNames.pauseOnFocusLost);
    public static readonly NamespaceID skipTalks = Get(LogicOptionItemNames.skipTalks);
    public static readonly NamespaceID showSponsorNames = Get(LogicOptionItemNames.showSponsorNames);
    public static readonly NamespaceID blueprintWarnings = Get(LogicOptionItemNames.blueprintWarnings);
    public static readonly NamespaceID showHotkeys = Get(LogicOptionItemNames.showHotkeys);
    public static readonly NamespaceID hdrLighting = Get(LogicOptionItemNames.hdrLighting);
    public static readonly NamespaceID heightIndicator = Get(LogicOptionItemNames.heightIndicator);
    public static readonly NamespaceID commandBlockMode = Get(LogicOptionItemNames.commandBlockMode);
    public static readonly NamespaceID fpsMode = Get(LogicOptionItemNames.fpsMode);
    public static readonly NamespaceID screenLayout = Get(LogicOptionItemNames.screenLayout);
    /// <summary>
    /// Built from "hpbar_enabled", while the widget that edits it is named "hp_bars_enabled"; the
    /// two IDs are not interchangeable.
    /// </summary>
    public static readonly NamespaceID hpBarEnabled = Get(LogicOptionItemNames.hpBarEnabled);
    public static readonly NamespaceID hpBarAutoHide = Get(LogicOptionItemNames.hpBarAutoHide);
    public static readonly NamespaceID hpBarAmountMode = Get(LogicOptionItemNames.hpBarAmountMode);
    public static readonly NamespaceID hpBarHoverDisplayRange = Get(LogicOptionItemNames.hpBarHoverDisplayRange);
    public static readonly NamespaceID musicVolume = Get(LogicOptionItemNames.musicVolume);
    public static readonly NamespaceID soundVolume = Get(LogicOptionItemNames.soundVolume);
    public static readonly NamespaceID fastForwardMultiplier = Get(LogicOptionItemNames.fastForwardMultiplier);
    public static readonly NamespaceID particleAmount = Get(LogicOptionItemNames.particleAmount);
    /// <summary>
    /// The widget that edits this is named "screen_shake", not "shake_amount".
    /// </summary>
    public static readonly NamespaceID shakeAmount = Get(LogicOptionItemNames.shakeAmount);
    public static readonly NamespaceID animationFrequency = Get(LogicOptionItemNames.animationFrequency);

    /// <summary>
    /// Puts a bare name into the built-in namespace. The name is not checked against
    /// LogicOptionItemNames, so a misspelt one still yields an ID.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}

/*
 * Builds namespaced IDs for some of the dialog's widgets, for code that has to point at a widget
 * rather than at the option behind it.
 */
namespace Lumo.Logic.Options;

/// <summary>Controls of the options dialog that others refer to.</summary>
public static class LogicOptionWidgetID
{
    public static readonly NamespaceID language = Get(LogicOptionWidgetNames.language);
    public static readonly NamespaceID blueprintWarnings = Get(LogicOptionWidgetNames.blueprintWarnings);
    public static readonly NamespaceID commandBlockMode = Get(LogicOptionWidgetNames.commandBlockMode);
    public static readonly NamespaceID skipTalks = Get(LogicOptionWidgetNames.skipTalks);
    public static readonly NamespaceID vibration = Get(LogicOptionWidgetNames.vibration);
    public static readonly NamespaceID fullscreen = Get(LogicOptionWidgetNames.fullscreen);
    /// <summary>
    /// Has no counterpart in LogicOptionItemID, because the resolution dropdown stores no option.
    /// </summary>
    public static readonly NamespaceID resolution = Get(LogicOptionWidgetNames.resolution);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}

/*
 * Names the widgets of the options dialog; the widget classes pass these constants to their
 * AutoOptionWidgetDefinition attribute, and LogicOptionWidgetID builds IDs from some of them. They
 * have to be const, because attribute arguments must be compile-time constants. A widget's name is
 * separate from that of the option it edits, and the two can differ.
 */
namespace Lumo.Logic.Options;

public static class LogicOptionWidgetNames
{
    public const string animationFrequency = "animation_frequency";
    public const string particleAmount = "particle_amount";
    /// <summary>
    /// Edits the option stored as "shake_amount".
    /// </summary>
    public const string screenShake = "screen_shake";
    public const string language = "language";
    public const string blueprintWarnings = "blueprint_warnings";
    public const string bloodAndGore = "blood_and_gore";
    public const string showHotkeys = "show_hotkeys";
    public const string screenLayout = "screen_layout";
    public const string keybinding = "keybinding";
    public const string heightIndicator = "height_indicator";
    public const string hdrLighting = "hdr_lighting";
    public const string hpBarsEnabled = "hp_bars_enabled";
    public const string hpBarsAutoHide = "hp_bars_auto_hide";
    public const string hpBarsAmountMode = "hp_bars_amount_mode";
    public const string hpBarsHoverDisplayRange = "hp_bars_hover_display_range";
    public const string showSponsorNames = "show_sponsor_names";
    /// <summary>
    /// Snake case here, while the option behind it is stored as "commandBlockMode".
    /// </summary>
    public const string commandBlockMode = "command_block_mode";
    public const string skipTalks = "skip_talks";
    public const string vibration = "vibration";
    public const string fullscreen = "fullscreen";
    public const string vSync = "v_sync";
    public const string targetFramerate = "target_framerate";
    public const string resolution = "resolution";
    public const string showFps = "show_fps";
    public const string credits = "credits";
    public const string exportLogFiles = "export_log_files";
}

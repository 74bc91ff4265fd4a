/*
 * Holds the name part of the option IDs as compile-time constants, which LogicOptionItemID joins
 * with the built-in namespace. Since values are stored under these strings, changing one cuts the
 * option off from what was saved under the old string, while renaming only the C# constant does
 * not.
 */
namespace Lumo.Logic.Options;

/// <summary>The names under which options are stored.</summary>
public static class LogicOptionItemNames
{
    public const string language = "language";
    public const string difficulty = "difficulty";
    public const string swapTrigger = "swap_trigger";
    public const string vibration = "vibration";
    public const string fullscreen = "fullscreen";
    public const string vSync = "v_sync";
    public const string targetFramerate = "target_framerate";
    public const string bloodAndGore = "blood_and_gore";
    public const string pauseOnFocusLost = "pause_on_focus_lost";
    public const string skipTalks = "skip_talks";
    public const string showSponsorNames = "show_sponsor_names";
    public const string blueprintWarnings = "blueprint_warnings";
    public const string showHotkeys = "show_hotkeys";
    public const string hdrLighting = "hdr_lighting";
    public const string heightIndicator = "height_indicator";
    /// <summary>
    /// In camel case, like fpsMode below, unlike the snake case of the others. The spelling is part
    /// of the key and must stay for saved values to be found.
    /// </summary>
    public const string commandBlockMode = "commandBlockMode";
    public const string fpsMode = "fpsMode";
    public const string screenLayout = "screen_layout";
    public const string hpBarEnabled = "hpbar_enabled";
    public const string hpBarAutoHide = "hpbar_auto_hide";
    public const string hpBarAmountMode = "hpbar_amount_mode";
    public const string hpBarHoverDisplayRange = "hpbar_hover_display_range";
    public const string musicVolume = "music_volume";
    public const string soundVolume = "sound_volume";
    public const string fastForwardMultiplier = "fast_forward_multiplier";
    public const string particleAmount = "particle_amount";
    public const string shakeAmount = "shake_amount";
    public const string animationFrequency = "animation_frequency";
}

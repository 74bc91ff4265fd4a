/*
 * Wraps IGlobalOptions, which finds values by an ID from LogicOptionItemID, in getters and setters
 * with a fixed type. The methods keep no state; most pass the value straight through, while a few
 * negate it or add a default. The Cycle and Switch methods at the end read the present value, work
 * out the next and write it back through the same pairs. A getter and its setter must use the same
 * ID, or a change would not be seen on reading.
 */
namespace Lumo.Logic.Options;

/// <summary>The options by name. Setting one does not save it: call <see cref="IGlobalOptions.SaveOptions"/>.</summary>
public static class LogicOptionExt
{
    /// <summary>
    /// May be null. IsLanguageInitialized reads the same option and counts both null and empty as
    /// not chosen.
    /// </summary>
    public static string? GetLanguage(this IGlobalOptions options) => options.GetOptionString(LogicOptionItemID.language);
    public static void SetLanguage(this IGlobalOptions options, string? value) =>
        options.SetOptionString(LogicOptionItemID.language, value);

    public static void SetDifficulty(this IGlobalOptions options, NamespaceID value) =>
        options.SetOptionID(LogicOptionItemID.difficulty, value);

    public static bool IsTriggerSwapped(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.swapTrigger);
    public static void SetSwapTrigger(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.swapTrigger, value);

    public static bool IsVibration(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.vibration);
    public static void SetVibration(this IGlobalOptions options, bool value) => options.SetOptionBool(LogicOptionItemID.vibration, value);

    /// <summary>
    /// Only whether the game fills the screen is an option here. Size and refresh rate belong to
    /// IDisplay, whose SetResolution leaves full screen or window alone.
    /// </summary>
    public static bool IsFullscreen(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.fullscreen);
    public static void SetFullscreen(this IGlobalOptions options, bool value) => options.SetOptionBool(LogicOptionItemID.fullscreen, value);

    public static bool GetVSync(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.vSync);
    public static void SetVSync(this IGlobalOptions options, bool value) => options.SetOptionBool(LogicOptionItemID.vSync, value);

    public static int GetTargetFramerate(this IGlobalOptions options) => options.GetOptionInt(LogicOptionItemID.targetFramerate);
    public static void SetTargetFramerate(this IGlobalOptions options, int value) =>
        options.SetOptionInt(LogicOptionItemID.targetFramerate, value);

    public static bool HasBloodAndGore(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.bloodAndGore);
    public static void SetBloodAndGore(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.bloodAndGore, value);

    public static bool GetPauseOnFocusLost(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.pauseOnFocusLost);
    public static void SetPauseOnFocusLost(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.pauseOnFocusLost, value);

    public static bool SkipAllTalks(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.skipTalks);
    public static void SetSkipAllTalks(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.skipTalks, value);

    public static bool ShowSponsorNames(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.showSponsorNames);
    public static void SetShowSponsorNames(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.showSponsorNames, value);

    /// <summary>
    /// The option says that warnings are on, while this pair speaks of them being off, so both
    /// methods negate. SetBlueprintChooseWarningsDisabled(true) stores false, and reading gives
    /// !false, which is true again. Dropping the negation in just one of them would make the getter
    /// report the opposite of what was set.
    /// </summary>
    public static bool AreBlueprintChooseWarningsDisabled(this IGlobalOptions options) =>
        !options.GetOptionBool(LogicOptionItemID.blueprintWarnings);
    public static void SetBlueprintChooseWarningsDisabled(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.blueprintWarnings, !value);

    public static bool ShowHotkeyIndicators(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.showHotkeys);
    public static void SetShowHotkeyIndicators(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.showHotkeys, value);

    /// <summary>
    /// Negated like the blueprint warnings: the option means that HDR lighting is on. Code that
    /// reads LogicOptionItemID.hdrLighting directly gets the opposite of this result.
    /// </summary>
    public static bool HDRLightingDisabled(this IGlobalOptions options) => !options.GetOptionBool(LogicOptionItemID.hdrLighting);
    public static void SetHDRLightingDisabled(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.hdrLighting, !value);

    public static bool IsHeightIndicatorEnabled(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.heightIndicator);
    public static void SetHeightIndicatorEnabled(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.heightIndicator, value);

    /// <summary>
    /// The number is one of CommandBlockModes. The setter does not check it, so COUNT, which is no
    /// mode, must not be passed.
    /// </summary>
    public static int GetCommandBlockMode(this IGlobalOptions options) => options.GetOptionInt(LogicOptionItemID.commandBlockMode);
    public static void SetCommandBlockMode(this IGlobalOptions options, int value) =>
        options.SetOptionInt(LogicOptionItemID.commandBlockMode, value);

    public static int GetFPSMode(this IGlobalOptions options) => options.GetOptionInt(LogicOptionItemID.fpsMode);
    public static void SetFPSMode(this IGlobalOptions options, int value) => options.SetOptionInt(LogicOptionItemID.fpsMode, value);

    public static int GetScreenLayout(this IGlobalOptions options) => options.GetOptionInt(LogicOptionItemID.screenLayout);
    public static void SetScreenLayout(this IGlobalOptions options, int value) =>
        options.SetOptionInt(LogicOptionItemID.screenLayout, value);

    public static bool IsHPBarEnabled(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.hpBarEnabled);
    public static void SetHPBarEnabled(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.hpBarEnabled, value);

    public static bool IsHPBarAutoHide(this IGlobalOptions options) => options.GetOptionBool(LogicOptionItemID.hpBarAutoHide);
    public static void SetHPBarAutoHide(this IGlobalOptions options, bool value) =>
        options.SetOptionBool(LogicOptionItemID.hpBarAutoHide, value);

    /// <summary>
    /// HIDDEN concerns only the numbers on the bar; whether bars are shown is a separate option,
    /// read by IsHPBarEnabled.
    /// </summary>
    public static int GetHPBarAmountMode(this IGlobalOptions options) => options.GetOptionInt(LogicOptionItemID.hpBarAmountMode);
    public static void SetHPBarAmountMode(this IGlobalOptions options, int value) =>
        options.SetOptionInt(LogicOptionItemID.hpBarAmountMode, value);

    public static float GetHPBarHoverDisplayRange(this IGlobalOptions options) =>
        options.GetOptionFloat(LogicOptionItemID.hpBarHoverDisplayRange);
    public static void SetHPBarHoverDisplayRange(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.hpBarHoverDisplayRange, value);

    /// <summary>
    /// The methods for float options neither clamp nor scale, so a caller passes the value in the
    /// unit in which it is to be stored.
    /// </summary>
    public static float GetMusicVolume(this IGlobalOptions options) => options.GetOptionFloat(LogicOptionItemID.musicVolume);
    public static void SetMusicVolume(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.musicVolume, value);

    public static float GetSoundVolume(this IGlobalOptions options) => options.GetOptionFloat(LogicOptionItemID.soundVolume);
    public static void SetSoundVolume(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.soundVolume, value);

    public static float GetFastForwardMultiplier(this IGlobalOptions options) =>
        options.GetOptionFloat(LogicOptionItemID.fastForwardMultiplier);
    public static void SetFastForwardMultiplier(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.fastForwardMultiplier, value);

    public static float GetParticleAmount(this IGlobalOptions options) => options.GetOptionFloat(LogicOptionItemID.particleAmount);
    public static void SetParticleAmount(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.particleAmount, value);

    public static float GetShakeAmount(this IGlobalOptions options) => options.GetOptionFloat(LogicOptionItemID.shakeAmount);
    public static void SetShakeAmount(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.shakeAmount, value);

    public static float GetAnimationFrequency(this IGlobalOptions options) => options.GetOptionFloat(LogicOptionItemID.animationFrequency);
    public static void SetAnimationFrequency(this IGlobalOptions options, float value) =>
        options.SetOptionFloat(LogicOptionItemID.animationFrequency, value);

    /// <summary>
    /// Uses the Try form so that a language that cannot be read counts as not chosen, just as a
    /// null or empty one does.
    /// </summary>
    public static bool IsLanguageInitialized(this IGlobalOptions options) =>
        options.TryGetOptionString(LogicOptionItemID.language, out var language) && !string.IsNullOrEmpty(language);

    /// <summary>
    /// Falls back only when there is no ID. An ID whose difficulty is not loaded comes back
    /// unchanged, which CycleDifficulty has to allow for.
    /// </summary>
    public static NamespaceID GetDifficulty(this IGlobalOptions options) =>
        options.GetOptionID(LogicOptionItemID.difficulty) ?? GetDefaultDifficulty();
    /// <summary>
    /// Does not look whether a difficulty with this ID is loaded.
    /// </summary>
    public static NamespaceID GetDefaultDifficulty() => new(Global.BuiltinNamespace, "normal");

    /// <summary>On to the next difficulty; from the last, or an unknown one, to the first.</summary>
    public static void CycleDifficulty(this IGlobalOptions options)
    {
        // The difficulties come from Global.Game and not from the options, so the game must be set
        // up before this is called. Their order here is the order of cycling.
        var difficulties = Global.Game.GetAllDifficultyDefinitions();
        // Without this, an empty array would make the modulo below divide by zero and throw. The
        // stored choice stays as it is.
        if (difficulties.IsEmpty)
            return;
        var current = options.GetDifficulty();
        var index = difficulties.ToList().FindIndex(difficulty => difficulty.GetID() == current);
        // Adding one before the modulo covers every case. With three difficulties, index 0 leads
        // to 1 and index 2 to 3 % 3 = 0; FindIndex gives -1 for an unknown ID, which leads to 0,
        // the first.
        options.SetDifficulty(difficulties[(index + 1) % difficulties.Length].GetID());
    }

    /// <summary>
    /// Relies on modes numbered from 0 without gaps: MANUAL goes from 0 to 1, and PREVIOUS to (1 +
    /// 1) % 2 = 0. A new mode needs the next number and a higher COUNT, or cycling would never
    /// reach it.
    /// </summary>
    public static void CycleCommandBlockMode(this IGlobalOptions options) =>
        options.SetCommandBlockMode((options.GetCommandBlockMode() + 1) % CommandBlockModes.COUNT);
    /// <summary>
    /// From BOTTOM_RIGHT, (4 + 1) % 5 gives DISABLED, so hiding the frame rate is one of the steps.
    /// A stored number past the end, say 7, also lands on a mode: 8 % 5 = 3.
    /// </summary>
    public static void CycleFPSMode(this IGlobalOptions options) => options.SetFPSMode((options.GetFPSMode() + 1) % FPSModes.COUNT);
    public static void CycleHPBarAmountMode(this IGlobalOptions options) =>
        options.SetHPBarAmountMode((options.GetHPBarAmountMode() + 1) % HPBarAmountMode.COUNT);
    /// <summary>
    /// Changes only whether bars are enabled; the amount mode and the option to hide automatically
    /// keep their values.
    /// </summary>
    public static void SwitchHPBarEnabled(this IGlobalOptions options) => options.SetHPBarEnabled(!options.IsHPBarEnabled());
}

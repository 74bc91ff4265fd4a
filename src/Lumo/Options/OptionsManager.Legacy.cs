/*
 * Moves settings from the legacy preferences into the options, and gives typed access to those
 * preferences. When an options file whose version is missing or 0 is loaded, TakeLegacyPreferences
 * copies the values of known keys into the current options, saves them, and then deletes the
 * copied keys. Without preferences the getters return the default they were given and nothing is
 * taken.
 */
namespace Lumo.Options;

// Takes over what the very first versions had set, once.
public sealed partial class OptionsManager
{
    /// <summary>
    /// Booleans are kept as integers in the preferences: 1 reads as true, 0 and negative numbers as
    /// false.
    /// </summary>
    public static bool IntToBool(int value) => value > 0;
    public static int BoolToInt(bool value) => value ? 1 : 0;

    // Each of these stores the default first where there is no value.
    public int GetLegacyPrefInt(string key, int defaultValue) =>
        GetLegacyPref(key, defaultValue, (prefs, value) => prefs.SetInt(key, value), prefs => prefs.GetInt(key));
    public float GetLegacyPrefFloat(string key, float defaultValue) =>
        GetLegacyPref(key, defaultValue, (prefs, value) => prefs.SetFloat(key, value), prefs => prefs.GetFloat(key));
    public string GetLegacyPrefString(string key, string defaultValue) =>
        GetLegacyPref(key, defaultValue, (prefs, value) => prefs.SetString(key, value), prefs => prefs.GetString(key));
    public bool GetLegacyPrefBool(string key, bool defaultValue) => IntToBool(GetLegacyPrefInt(key, BoolToInt(defaultValue)));

    /// <summary>
    /// The key is used here only for the HasKey check; set and get have captured the same key in
    /// their callers.
    /// </summary>
    private T GetLegacyPref<T>(string key, T defaultValue, Action<ILegacyPreferences, T> set, Func<ILegacyPreferences, T> get)
    {
        if (preferences is null)
            return defaultValue;
        if (!preferences.HasKey(key))
            set(preferences, defaultValue);
        return get(preferences);
    }

    // A value is gone from where it was only once it is safe in the file.
    private void TakeLegacyPreferences()
    {
        var taken = LoadOptionsFromPrefs();
        // The saved file carries the current version, so the next load does not come here again.
        // If saving fails, the old file and the keys are both still there, and the next load can
        // take them once more.
        if (!SaveOptionsToFile())
            return;
        // With null preferences the list is empty, so the loop body does not run.
        foreach (var key in taken)
            preferences!.DeleteKey(key);
    }

    private List<string> LoadOptionsFromPrefs()
    {
        var taken = new List<string>();
        if (preferences is null)
            return taken;
        Take("Difficulty", LogicOptionItemID.difficulty, Current.ContainsOptionID, Current.SetOptionID,
            key => NamespaceID.Parse(preferences.GetString(key), Global.BuiltinNamespace));
        // The texts are keys in preferences that already exist, so they must stay as they are even
        // where the option is named differently, as with SkipAllTalks and skipTalks.
        TakeBool("SwapTrigger", LogicOptionItemID.swapTrigger);
        TakeBool("Vibration", LogicOptionItemID.vibration);
        TakeBool("BloodAndGore", LogicOptionItemID.bloodAndGore);
        TakeBool("PauseOnFocusLost", LogicOptionItemID.pauseOnFocusLost);
        TakeBool("SkipAllTalks", LogicOptionItemID.skipTalks);
        TakeBool("ShowSponsorNames", LogicOptionItemID.showSponsorNames);
        TakeFloat("MusicVolume", LogicOptionItemID.musicVolume);
        TakeFloat("SoundVolume", LogicOptionItemID.soundVolume);
        TakeFloat("FastForwardMultiplier", LogicOptionItemID.fastForwardMultiplier);
        TakeFloat("AnimationFrequency", LogicOptionItemID.animationFrequency);
        TakeFloat("ParticleAmount", LogicOptionItemID.particleAmount);
        TakeFloat("ShakeAmount", LogicOptionItemID.shakeAmount);
        Take("Language", LogicOptionItemID.language, Current.ContainsOptionString, Current.SetOptionString, preferences.GetString);
        return taken;

        void TakeBool(string key, NamespaceID id) =>
            Take(key, id, Current.ContainsOptionBool, Current.SetOptionBool, name => IntToBool(preferences.GetInt(name)));

        void TakeFloat(string key, NamespaceID id) => Take(key, id, Current.ContainsOptionFloat, Current.SetOptionFloat, preferences.GetFloat);

        void Take<T>(string key, NamespaceID id, Func<NamespaceID, bool> contains, Action<NamespaceID, T> set, Func<string, T> read)
        {
            // A value already in the options wins over the preference. Its key is not added to the
            // list and so is not deleted.
            if (contains(id) || !preferences.HasKey(key))
                return;
            set(id, read(key));
            taken.Add(key);
        }
    }
}

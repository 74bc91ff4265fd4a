/*
 * Gives typed access to the options: a getter returns the set value or else asks the defaults of
 * that type, and a setter stores the value and then raises the static event of that type.
 * InitOptions has to come first, since it creates the options and registers the key bindings.
 * LoadOptions then reads the file and announces the resulting values to listeners.
 */
namespace Lumo.Options;

/// <summary>Keeps the player's options, and tells whoever listens of every change. Setting one does not write the file.</summary>
public sealed partial class OptionsManager(
    string dataFolder, FileManager files, IOptionContent content, ILegacyPreferences? preferences = null) : IGlobalOptions
{
    private readonly OptionDefaults<bool> defaultOptionValuesBool = new(content, false);
    private readonly OptionDefaults<int> defaultOptionValuesInt = new(content, 0);
    private readonly OptionDefaults<float> defaultOptionValuesFloat = new(content, 0);
    private readonly OptionDefaults<string> defaultOptionValuesString = new(content, string.Empty);
    private readonly OptionDefaults<NamespaceID> defaultOptionValuesID = new(content, null);
    /// <summary>
    /// Null until InitOptions. Loading and saving check for that and do nothing, while the getters
    /// and setters go through Current and throw.
    /// </summary>
    private Options? options;

    // Raised for every option once at the start, and whenever one is set, to the same value too.
    public static event Action<NamespaceID, bool>? OnOptionChangedBool;
    /// <summary>
    /// Being static, these events belong to no single manager and hold on to their listeners until
    /// those unsubscribe.
    /// </summary>
    public static event Action<NamespaceID, int>? OnOptionChangedInt;
    public static event Action<NamespaceID, float>? OnOptionChangedFloat;
    public static event Action<NamespaceID, string?>? OnOptionChangedString;
    public static event Action<NamespaceID, NamespaceID?>? OnOptionChangedID;

    private Options Current => options ?? throw new InvalidOperationException("The options are used before they are there.");

    /// <summary>
    /// To be called once per manager: a second call would register the same hotkeys again, which
    /// throws.
    /// </summary>
    public void InitOptions()
    {
        options = new Options();
        InitKeyBindings();
    }

    /// <summary>To be called once the documents are read.</summary>
    public void LoadOptions()
    {
        // A missing or unreadable file does not stop the start: LoadOptionsFromFile returns or
        // logs the error, and options without a value are announced with their defaults.
        LoadOptionsFromFile();
        // Has to follow the reading, so that listeners get the loaded values. Legacy preferences
        // are stored without raising events, so this is where listeners learn of them.
        UpdateOptions();
    }

    /// <summary>
    /// Callers get no result; a failure is logged, and OnSavingFailed tells of the first one in a
    /// row.
    /// </summary>
    public void SaveOptions() => SaveOptionsToFile();

    /// <summary>
    /// What counts is whether a value is set, not what it is: a set false is returned even when the
    /// default is true.
    /// </summary>
    public bool GetOptionBool(NamespaceID id) => TryGetOptionBool(id, out var value) ? value : GetDefaultOptionValueBool(id);
    public int GetOptionInt(NamespaceID id) => TryGetOptionInt(id, out var value) ? value : GetDefaultOptionValueInt(id);
    public float GetOptionFloat(NamespaceID id) => TryGetOptionFloat(id, out var value) ? value : GetDefaultOptionValueFloat(id);
    /// <summary>
    /// A string set to null comes back as null and does not fall back to the default; GetOptionID
    /// does the same.
    /// </summary>
    public string? GetOptionString(NamespaceID id) => TryGetOptionString(id, out var value) ? value : GetDefaultOptionValueString(id);
    public NamespaceID? GetOptionID(NamespaceID id) => TryGetOptionID(id, out var value) ? value : GetDefaultOptionValueID(id);

    public bool TryGetOptionBool(NamespaceID id, out bool value) => Current.TryGetOptionBool(id, out value);
    public bool TryGetOptionInt(NamespaceID id, out int value) => Current.TryGetOptionInt(id, out value);
    public bool TryGetOptionFloat(NamespaceID id, out float value) => Current.TryGetOptionFloat(id, out value);
    public bool TryGetOptionString(NamespaceID id, out string? value) => Current.TryGetOptionString(id, out value);
    public bool TryGetOptionID(NamespaceID id, out NamespaceID? value) => Current.TryGetOptionID(id, out value);

    /// <summary>
    /// Looks past what the player has set, so this can differ from GetOptionBool.
    /// </summary>
    public bool GetDefaultOptionValueBool(NamespaceID id) => defaultOptionValuesBool.Get(id);
    public int GetDefaultOptionValueInt(NamespaceID id) => defaultOptionValuesInt.Get(id);
    public float GetDefaultOptionValueFloat(NamespaceID id) => defaultOptionValuesFloat.Get(id);
    public string? GetDefaultOptionValueString(NamespaceID id) => defaultOptionValuesString.Get(id);
    public NamespaceID? GetDefaultOptionValueID(NamespaceID id) => defaultOptionValuesID.Get(id);

    /// <summary>
    /// The value is stored before the event is raised, so a listener that reads the option back
    /// already sees the new one.
    /// </summary>
    public void SetOptionBool(NamespaceID id, bool value)
    {
        Current.SetOptionBool(id, value);
        OnOptionChangedBool?.Invoke(id, value);
    }

    public void SetOptionInt(NamespaceID id, int value)
    {
        Current.SetOptionInt(id, value);
        OnOptionChangedInt?.Invoke(id, value);
    }

    public void SetOptionFloat(NamespaceID id, float value)
    {
        Current.SetOptionFloat(id, value);
        OnOptionChangedFloat?.Invoke(id, value);
    }

    /// <summary>
    /// Null is stored as a value of its own; it does not clear the option back to its default.
    /// </summary>
    public void SetOptionString(NamespaceID id, string? value)
    {
        Current.SetOptionString(id, value);
        OnOptionChangedString?.Invoke(id, value);
    }

    public void SetOptionID(NamespaceID id, NamespaceID? value)
    {
        Current.SetOptionID(id, value);
        OnOptionChangedID?.Invoke(id, value);
    }

    private void UpdateOptions()
    {
        foreach (var id in content.GetAllOptionItemsID())
        {
            // An option is announced only under the type its metadata gives. An identifier without
            // metadata yields null here, matches no case and is passed over.
            switch (content.GetOptionItemMeta(id)?.Type)
            {
                case OptionItemType.Boolean:
                    OnOptionChangedBool?.Invoke(id, GetOptionBool(id));
                    break;
                case OptionItemType.Int:
                    OnOptionChangedInt?.Invoke(id, GetOptionInt(id));
                    break;
                case OptionItemType.Float:
                    OnOptionChangedFloat?.Invoke(id, GetOptionFloat(id));
                    break;
                case OptionItemType.String:
                    OnOptionChangedString?.Invoke(id, GetOptionString(id));
                    break;
                case OptionItemType.ID:
                    OnOptionChangedID?.Invoke(id, GetOptionID(id));
                    break;
            }
        }
    }
}

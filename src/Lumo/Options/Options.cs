/*
 * Holds the set values in one dictionary per value type, so the same identifier can have a value
 * under several types without them touching each other. Setters overwrite what was there, and the
 * TryGet methods report whether a value exists, which leaves finding the default to the caller.
 * Key bindings live in their own object beside the dictionaries.
 */
namespace Lumo.Options;

/// <summary>The values that the player has set. An option without one has its default.</summary>
public sealed partial class Options
{
    private readonly Dictionary<NamespaceID, bool> boolOptions = [];
    private readonly Dictionary<NamespaceID, int> intOptions = [];
    private readonly Dictionary<NamespaceID, float> floatOptions = [];
    /// <summary>
    /// A stored null counts as set: ContainsOptionString and TryGetOptionString then return true.
    /// The same goes for idOptions.
    /// </summary>
    private readonly Dictionary<NamespaceID, string?> stringOptions = [];
    private readonly Dictionary<NamespaceID, NamespaceID?> idOptions = [];

    public KeyBindingOptions keyBindings { get; } = new();

    public void SetOptionBool(NamespaceID id, bool value) => boolOptions[id] = value;
    public void SetOptionInt(NamespaceID id, int value) => intOptions[id] = value;
    public void SetOptionFloat(NamespaceID id, float value) => floatOptions[id] = value;
    public void SetOptionString(NamespaceID id, string? value) => stringOptions[id] = value;
    public void SetOptionID(NamespaceID id, NamespaceID? value) => idOptions[id] = value;

    public bool ContainsOptionBool(NamespaceID id) => boolOptions.ContainsKey(id);
    public bool ContainsOptionFloat(NamespaceID id) => floatOptions.ContainsKey(id);
    public bool ContainsOptionString(NamespaceID id) => stringOptions.ContainsKey(id);
    public bool ContainsOptionID(NamespaceID id) => idOptions.ContainsKey(id);

    /// <summary>
    /// On a miss the out value is false, 0 or null, which only the returned false tells apart from
    /// a stored one.
    /// </summary>
    public bool TryGetOptionBool(NamespaceID id, out bool value) => boolOptions.TryGetValue(id, out value);
    public bool TryGetOptionInt(NamespaceID id, out int value) => intOptions.TryGetValue(id, out value);
    public bool TryGetOptionFloat(NamespaceID id, out float value) => floatOptions.TryGetValue(id, out value);
    public bool TryGetOptionString(NamespaceID id, out string? value) => stringOptions.TryGetValue(id, out value);
    public bool TryGetOptionID(NamespaceID id, out NamespaceID? value) => idOptions.TryGetValue(id, out value);
}

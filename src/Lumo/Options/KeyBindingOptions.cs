using Lumo.Platform.Input;

namespace Lumo.Options;

/// <summary>The keys that the player has chosen. One that is bound to no key has none, not its default.</summary>
public sealed class KeyBindingOptions
{
    private Dictionary<NamespaceID, KeyCode> bindings = [];

    public bool TryGetKeyBinding(NamespaceID hotKey, out KeyCode code) => bindings.TryGetValue(hotKey, out code);
    public void SetKeyBinding(NamespaceID hotKey, KeyCode code) => bindings[hotKey] = code;
    public void Reset() => bindings.Clear();

    public SerializableKeyBindingOptions ToSerializable() => new() { bindings = bindings.ToDictionary(b => b.Key.ToString(), b => (int)b.Value) };

    /// <summary>Throws, and changes nothing, when a name is none.</summary>
    public void LoadFromSerializable(SerializableKeyBindingOptions seri)
    {
        if (seri.bindings is null)
            throw MissingSerializeDataException.Property<SerializableKeyBindingOptions>("bindings");
        bindings = seri.bindings.ToDictionary(b => NamespaceID.Parse(b.Key, Global.BuiltinNamespace), b => (KeyCode)b.Value);
    }
}

/*
 * Both SerializableOptions and SerializableOptionsV1 carry the key bindings in this form.
 */
namespace Lumo.Options;

/// <summary>Saved <see cref="KeyBindingOptions"/>.</summary>
public class SerializableKeyBindingOptions
{
    public Dictionary<string, int>? bindings;
}

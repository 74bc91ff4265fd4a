using Lumo.Platform.Input;

namespace Lumo.Options;

/// <summary>Something that the player can bind to a key.</summary>
/// <param name="ID">Its identifier.</param>
/// <param name="Name">What players call it, before the translation.</param>
/// <param name="DefaultCode">The key until the player chooses one.</param>
public sealed record KeyBindingMeta(NamespaceID ID, string Name, KeyCode DefaultCode);

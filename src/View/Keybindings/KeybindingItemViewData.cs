namespace Lumo.View.Keybindings;

/// <param name="name">What the key is for.</param>
public readonly record struct KeybindingItemViewData(string name, string key, Color keyColor);

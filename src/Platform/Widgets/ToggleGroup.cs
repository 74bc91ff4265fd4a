using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Toggles of which at most one is on. When another goes on, the old one tells first that it went off.</summary>
public sealed class ToggleGroup : Component
{
    internal List<Toggle> Members { get; } = [];

    /// <summary>The player cannot turn off the one that is on.</summary>
    public bool MustHaveOne { get; set; }

    /// <summary>The one that is on.</summary>
    public Toggle? On => Members.Find(static t => t.IsOn);
}

using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>A named point of a model where others hang: armor, the marks of buffs, what a hand holds.</summary>
public sealed class ModelAnchor : Component
{
    public string key = string.Empty;

    public int KeyHash { get; private set; }

    protected override void OnCreate() => KeyHash = NameHash.Of(key);
}

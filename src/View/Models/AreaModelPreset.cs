using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>One look of a level's scenery.</summary>
public sealed class AreaModelPreset : Component
{
    public string presetName = "default";

    public void SetActive(bool active) => Object.Active = active;
    public string GetName() => presetName;
}

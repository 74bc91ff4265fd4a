using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Shows a cart as it is by day, or as it is in a nightmare.</summary>
public sealed class NyanCatModel : ModelComponent
{
    public SceneObject? nyanCatRoot;
    public SceneObject? nyaightmareRoot;

    public override void OnPropertySet(string name, object? value)
    {
        if (name != "Nyaightmare")
            return;
        var isNightmare = value is true;
        nyanCatRoot?.Active = !isNightmare;
        nyaightmareRoot?.Active = isNightmare;
    }
}

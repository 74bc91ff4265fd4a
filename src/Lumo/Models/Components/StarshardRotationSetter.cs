using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Turns the two rings of a starshard.</summary>
public sealed class StarshardRotationSetter : ModelComponent
{
    public SceneObject? ringRoot1;
    public SceneObject? ringRoot2;

    public override void OnPropertySet(string name, object? value)
    {
        if (value is not Vector3 angles)
            return;
        if (name == "Ring1Rotation")
            ringRoot1?.LocalAngles = angles;
        else if (name == "Ring2Rotation")
            ringRoot2?.LocalAngles = angles;
    }
}

using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models;

/// <summary>Wakes a model that stands in a scene from the start.</summary>
public sealed class ModelInitializer : Component
{
    public Model? model;
    public NamespaceID? modelID;
    public Camera? modelCamera;

    protected override void OnCreate()
    {
        if (model.Exists() && NamespaceID.IsValid(modelID) && modelCamera.Exists())
            model.Init(modelID, modelCamera, 0);
    }
}

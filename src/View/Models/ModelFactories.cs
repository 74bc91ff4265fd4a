using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>Where models find who makes the models that hang on them.</summary>
public static class ModelFactories
{
    private static IModelFactory? factory;

    public static void SetFactory(IModelFactory? value) => factory = value;

    public static Model? Create(NamespaceID? id, Camera? camera, SceneObject parent, int seed) => factory?.CreateModel(id, camera, parent, seed);
}

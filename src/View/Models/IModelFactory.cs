using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>Makes models by their identifiers.</summary>
public interface IModelFactory
{
    Model? CreateModel(NamespaceID? id, Camera? camera, SceneObject parent, int seed);
}

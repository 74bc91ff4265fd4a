using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models;

/// <summary>Makes the models that hang on others.</summary>
public sealed class ModelFactory : IModelFactory
{
    public Model? CreateModel(NamespaceID? id, Camera? camera, SceneObject parent, int seed) => new ModelBuilder(id, camera, seed).Build(parent);
}

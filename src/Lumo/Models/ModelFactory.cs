using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models;

/// <summary>Makes the models that hang on others.</summary>
public sealed class ModelFactory(ResourceManager resources) : IModelFactory
{
    public Model? CreateModel(NamespaceID? id, Camera? camera, SceneObject parent, int seed) => new ModelBuilder(resources, id, camera, seed).Build(parent);
}

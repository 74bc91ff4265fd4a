using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>Makes one model as often as it is asked for.</summary>
public interface IModelBuilder
{
    Model? Build(SceneObject parent);
}

using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Models;

/// <summary>A board with a name on it, in place of a figure that nobody has drawn.</summary>
public static class StandInModel
{
    private static readonly NamespaceID template = new("lumo", "models/unknown");
    private static readonly HashSet<NamespaceID> reported = [];

    /// <summary>Null for models that are meant to show nothing.</summary>
    public static EntityModel? Create(ResourceManager resources, NamespaceID? id, Camera? camera, SceneObject parent, int seed)
    {
        if (!NamespaceID.IsValid(id) || resources.GetModelMeta(id) is { Path: null } || resources.GetModel(template) is not EntityModel board)
            return null;
        if (reported.Add(id))
            Log.LogWarning($"{id} has no figure.");
        var model = board.Object.Copy(parent).Get<EntityModel>()!;
        var name = id.Path[(id.Path.IndexOf('.') + 1)..];
        model.Object.GetInChildren<Label>(true)!.Text = name.Replace('_', ' ');
        model.Init(id, camera, seed);
        return model;
    }
}

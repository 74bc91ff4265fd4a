using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

// Models that hang on this one's anchors: armor, the marks of buffs, and whatever else comes and goes.
public abstract partial class Model
{
    private readonly List<Model> childModels = [];
    private readonly HashSet<NamespaceID> insertions = [];
    private Model? parent;
    private NamespaceID? parentKey;
    private string? parentAnchor;

    public ModelAnchor? GetAnchor(string? name) => GraphicGroup.GetAnchor(name);
    public ModelAnchor[] GetAllAnchors() => GraphicGroup.GetAllAnchors();
    public SceneObject? GetCenterPlacement() => GetAnchor(LogicModelHelper.ANCHOR_CENTER)?.Object;

    /// <summary>Hangs a model on an anchor, in place of the one with the same key; null when it cannot be made.</summary>
    public Model? CreateChildModel(string? anchorName, NamespaceID key, NamespaceID? id)
    {
        if (GetChildModel(key) is not null)
            RemoveChildModel(key);
        if (GetAnchor(anchorName) is not { } anchor || ModelFactories.Create(id, eventCamera, anchor.Object, 0) is not { } child)
            return null;
        child.Object.LocalPosition = Vector3.Zero;
        child.parentAnchor = anchorName;
        child.parentKey = key;
        child.parent = this;
        childModels.Add(child);
        return child;
    }

    /// <summary>Lets a child go, at once or when it has shown its end.</summary>
    public bool RemoveChildModel(NamespaceID key)
    {
        if (GetChildModel(key) is not { } child)
            return false;
        if (child.destroyDelay > 0)
            child.DestroyDelayed(child.destroyDelay);
        else
        {
            child.DestroyModel();
            childModels.Remove(child);
        }
        return true;
    }

    /// <summary>The child with a key; those that are about to go no longer count.</summary>
    public Model? GetChildModel(NamespaceID key)
    {
        foreach (var child in childModels)
        {
            if (!child.IsDestroying() && child.parentKey == key)
                return child;
        }
        return null;
    }

    public void ChangeChildModel(string? anchorName, NamespaceID key, NamespaceID? modelID)
    {
        RemoveChildModel(key);
        CreateChildModel(anchorName, key, modelID);
    }

    /// <summary>Takes every model off an anchor.</summary>
    public void ClearModelAnchor(string? anchorName)
    {
        if (GetAnchor(anchorName)?.Object.Children is not { } hanging)
            return;
        for (var i = hanging.Count - 1; i >= 0; i--)
        {
            if (hanging[i].Get<Model>() is not null)
                hanging[i].DestroyNow();
        }
    }

    public void AddModelInsertion(ModelInsertion insertion)
    {
        if (insertions.Add(insertion.key))
            CreateChildModel(insertion.anchorName, insertion.key, insertion.modelID);
    }

    public void RemoveModelInsertion(NamespaceID key)
    {
        if (insertions.Remove(key))
            RemoveChildModel(key);
    }

    /// <summary>Has exactly these insertions from now on.</summary>
    public void UpdateModelInsertions(IEnumerable<ModelInsertion> targets)
    {
        var gone = insertions.ToList();
        foreach (var insertion in targets)
        {
            gone.Remove(insertion.key);
            AddModelInsertion(insertion);
        }
        foreach (var key in gone)
            RemoveModelInsertion(key);
    }

    private void DropDestroyedChildren() => childModels.RemoveAll(static child => child.IsDestroyed);
}

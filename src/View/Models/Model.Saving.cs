namespace Lumo.View.Models;

// A level that goes on from a file looks as it did when it was left.
public abstract partial class Model
{
    protected abstract SerializableModelData CreateSerializable();

    protected virtual void LoadSerializable(SerializableModelData saved)
    {
    }

    public SerializableModelData ToSerializable()
    {
        var saved = CreateSerializable();
        saved.anchor = parentAnchor;
        saved.position = Object.LocalPosition;
        saved.key = parentKey;
        saved.id = id;
        saved.rng = rng.ToSerializable();
        saved.graphicGroup = GraphicGroup.ToSerializable();
        saved.propertyDict = propertyDict.ToSerializable();
        saved.childModels = [.. childModels.Where(static child => child.Exists()).Select(static child => child.ToSerializable())];
        saved.insertions = [.. insertions];
        saved.destroyTimeout = destroyTimeout;
        foreach (var component in modelComponents)
            component.SaveToSerializable(saved);
        return saved;
    }

    /// <summary>Takes on a saved state. It was built from the same template before, and stands where its owner put it.</summary>
    public void LoadFromSerializable(SerializableModelData saved)
    {
        rng = saved.rng is null ? new RandomGenerator(DrawSeed()) : RandomGenerator.FromSerializable(saved.rng);
        destroyTimeout = saved.destroyTimeout;
        if (saved.propertyDict is not null)
        {
            var properties = PropertyDictionaryString.FromSerializable(saved.propertyDict);
            foreach (var name in properties.GetPropertyNames())
                SetProperty(name, properties.GetProperty(name));
        }
        foreach (var savedChild in saved.childModels ?? [])
            LoadChild(savedChild);
        LoadSerializable(saved);
        if (saved.graphicGroup is not null)
            GraphicGroup.FromSerializable(saved.graphicGroup);
        if (saved.insertions is not null)
        {
            insertions.Clear();
            insertions.UnionWith(saved.insertions.OfType<NamespaceID>().Where(NamespaceID.IsValid));
        }
        foreach (var component in modelComponents)
            component.LoadFromSerializable(saved);
    }

    private void LoadChild(SerializableModelData? saved)
    {
        if (saved is not { anchor: { } anchor, key: { } key, id: { } childID })
            return;
        // A new model can wear it already. That one goes without a show.
        GetChildModel(key)?.destroyDelay = 0;
        if (CreateChildModel(anchor, key, childID) is not { } child)
            return;
        child.Object.LocalPosition = saved.position;
        child.LoadFromSerializable(saved);
    }
}

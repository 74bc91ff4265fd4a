using Lumo.Platform.Rendering;

namespace Lumo.View.Models.Elements;

/// <summary>The group of an entity's model. Parts of it may be sorted among other things of the level rather than with the figure.</summary>
public sealed class ModelGroupEntity : ModelGroupRenderer
{
    public List<SortingGroupElement> subSortingGroups = [];

    public void CancelSortAtRoot()
    {
        foreach (var group in FindGroups())
            group.SortAtRoot = false;
    }

    public void SetSortingLayerID(int id)
    {
        foreach (var group in FindGroups())
        {
            if (group.SortAtRoot)
                group.SortingLayerID = id;
        }
    }

    public void SetSortingLayerName(string name) => SetSortingLayerID(SortingLayer.GetID(name));

    public void SetSortingOrder(int order)
    {
        foreach (var group in FindGroups())
        {
            if (group.SortAtRoot)
                group.SortingOrder = order;
        }
    }

    public override void UpdateElements()
    {
        base.UpdateElements();
        ModelHelper.ReplaceList(subSortingGroups, FindOwn<SortingGroup>().Where(group => group.Object != Object).Select(GetOrAdd<SortingGroupElement>));
    }

    public override SerializableModelGroup ToSerializable()
    {
        var saved = new SerializableModelGroupEntity();
        SaveToSerializableRenderer(saved);
        return saved;
    }

    private IEnumerable<SortingGroup> FindGroups()
    {
        foreach (var element in subSortingGroups)
        {
            if (IsIncluded(element) && element.Group is { } group)
                yield return group;
        }
    }
}

/*
 * Adds to ModelGroupRenderer the sorting groups that lie below the model's own object.
 * UpdateElements collects them, and the setters for layer and order change only those whose
 * SortAtRoot is still true. After CancelSortAtRoot those setters pass them over.
 */
using Lumo.Platform.Rendering;

namespace Lumo.View.Models.Elements;

/// <summary>The group of an entity's model. Parts of it may be sorted among other things of the level rather than with the figure.</summary>
public sealed class ModelGroupEntity : ModelGroupRenderer
{
    public List<SortingGroupElement> subSortingGroups = [];

    public void CancelSortAtRoot()
    {
        foreach (var element in subSortingGroups)
            FindGroup(element)?.SortAtRoot = false;
    }

    public void SetSortingLayerID(int id)
    {
        foreach (var element in subSortingGroups)
        {
            if (FindGroup(element) is { SortAtRoot: true } group)
                group.SortingLayerID = id;
        }
    }

    /// <summary>
    /// The name is resolved to an id once, then applied like any other id.
    /// </summary>
    public void SetSortingLayerName(string name) => SetSortingLayerID(SortingLayer.GetID(name));

    public void SetSortingOrder(int order)
    {
        foreach (var element in subSortingGroups)
        {
            if (FindGroup(element) is { SortAtRoot: true } group)
                group.SortingOrder = order;
        }
    }

    public override void UpdateElements()
    {
        base.UpdateElements();
        // A sorting group on the model's own object is left out, so the setters here never change
        // the order of the figure as a whole.
        ModelHelper.ReplaceList(subSortingGroups, FindOwn<SortingGroup>().Where(group => group.Object != Object).Select(GetOrAdd<SortingGroupElement>));
    }

    public override SerializableModelGroup ToSerializable()
    {
        var saved = new SerializableModelGroupEntity();
        SaveToSerializableRenderer(saved);
        return saved;
    }

    /// <summary>
    /// Null for a destroyed or excluded element, which makes the callers skip it.
    /// </summary>
    private SortingGroup? FindGroup(SortingGroupElement element) => IsIncluded(element) ? element.Group : null;
}

using Lumo.Platform.Rendering;

namespace Lumo.View.Models.Elements;

/// <summary>Stands beside a sorting group within a model.</summary>
public sealed class SortingGroupElement : GraphicElement
{
    private SortingGroup? _group;

    public SortingGroup? Group => _group ??= Object.Get<SortingGroup>();

    public override SerializableGraphicElement ToSerializable() => new SerializableSortinGroupElement();
}

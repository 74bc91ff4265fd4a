using Lumo.Platform.Scenes;

namespace Lumo.Platform.Rendering;

/// <summary>Sorts all that its object holds as one piece, so that figures never mix.</summary>
public sealed class SortingGroup : Component
{
    public int SortingLayerID { get; set; } = SortingLayer.Default;
    public int SortingOrder { get; set; }

    public string SortingLayerName
    {
        get => SortingLayer.GetName(SortingLayerID);
        set => SortingLayerID = SortingLayer.GetID(value);
    }

    /// <summary>Sorts among everything else rather than within the group above.</summary>
    public bool SortAtRoot { get; set; }
}

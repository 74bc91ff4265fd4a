namespace Lumo.Catalogue;

/// <summary>How the assets of several labels are joined.</summary>
public enum LabelMergeMode
{
    None = 0,
    Union = 1,
    Intersection = 2,
}

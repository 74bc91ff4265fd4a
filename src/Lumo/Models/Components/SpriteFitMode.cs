namespace Lumo.Models.Components;

/// <summary>How a picture is brought to a size.</summary>
public enum SpriteFitMode
{
    /// <summary>Small ones stay as they are.</summary>
    SmallerThanSize = 0,
    FitSize = 1,
}

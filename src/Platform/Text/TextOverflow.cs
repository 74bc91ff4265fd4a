namespace Lumo.Platform.Text;

/// <summary>What becomes of text that its box has no room for.</summary>
public enum TextOverflow
{
    /// <summary>It is written over the edge.</summary>
    Overflow,
    /// <summary>It ends with three dots.</summary>
    Ellipsis,
}

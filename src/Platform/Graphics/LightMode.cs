namespace Lumo.Platform.Graphics;

/// <summary>Which light falls on a picture.</summary>
public enum LightMode
{
    /// <summary>None: it shows its own colours, as pages and buttons do.</summary>
    Unlit,
    /// <summary>The global light and the lamps.</summary>
    Lit,
    /// <summary>The light of the background, and the lamps.</summary>
    Background,
    /// <summary>The light of the background alone: what is too far away for any lamp.</summary>
    Distant,
}

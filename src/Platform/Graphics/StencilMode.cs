namespace Lumo.Platform.Graphics;

/// <summary>What drawing does with the masks.</summary>
public enum StencilMode
{
    Off,
    Mark,
    Unmark,
    Inside,
    Outside,
}

namespace Lumo.Platform.Graphics;

/// <summary>How drawn colours meet those below.</summary>
public enum BlendMode
{
    Normal,
    Add,
    Multiply,
    Replace,
}

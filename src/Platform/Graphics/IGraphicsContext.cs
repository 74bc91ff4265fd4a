namespace Lumo.Platform.Graphics;

/// <summary>A surface that OpenGL draws on: a window's, or one that no screen shows. It belongs to the thread that made it.</summary>
public interface IGraphicsContext : IDisposable
{
    /// <summary>Width and height in pixels, as they are now.</summary>
    Vector2Int Size { get; }

    nint GetProcAddress(string name);
    void MakeCurrent();

    /// <summary>Shows what was drawn.</summary>
    void Present();
}

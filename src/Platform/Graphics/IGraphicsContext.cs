namespace Lumo.Platform.Graphics;

/// <summary>A surface that OpenGL draws on: a window's, or one that no screen shows. It belongs to the thread that made it.</summary>
public interface IGraphicsContext : IDisposable
{
    /// <summary>Width and height in pixels, as they are now.</summary>
    Vector2Int Size { get; }

    nint GetProcAddress(string name);
    void MakeCurrent();

    /// <summary>Shows what was drawn; false when there is nothing left to draw on.</summary>
    bool Present();

    /// <summary>Starts over with an empty context in place of a lost one.</summary>
    /// <exception cref="GraphicsException">There is none to be had, for now.</exception>
    void Renew();
}

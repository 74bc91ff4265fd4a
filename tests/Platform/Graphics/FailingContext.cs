using Lumo.Platform.Graphics;

namespace Lumo.Platform.Tests.Graphics;

/// <summary>A graphics card that goes with the second frame; what happens then is asked each time somebody wants it back.</summary>
internal sealed class FailingContext(IGraphicsContext real, Func<bool> comesBack) : IGraphicsContext
{
    private int frames;

    public Vector2Int Size => real.Size;

    public nint GetProcAddress(string name) => real.GetProcAddress(name);
    public void MakeCurrent() => real.MakeCurrent();
    public bool Present() => ++frames != 2 && real.Present();

    public void Renew()
    {
        if (!comesBack())
            throw new GraphicsException("It was pulled out.");
        real.Renew();
    }

    public void Dispose() => real.Dispose();
}

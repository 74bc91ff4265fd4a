using Lumo.Platform.Graphics;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Tests.Templates;

public class ContentReadersTests
{
    [Fact]
    public void GradientsAreKeysOfColours()
    {
        var gradient = (Gradient)new ContentReaders().Read(typeof(Gradient), "0: #f00, 50%: #00f, 1: #00f0", out var problem)!;
        Assert.Null(problem);
        Assert.Equal((new(0.5f, 0, 0.5f), 0.5f), (gradient.Evaluate(0.25f), gradient.Evaluate(0.75f).A));
    }
}

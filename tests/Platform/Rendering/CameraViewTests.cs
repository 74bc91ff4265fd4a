using Lumo.Platform.Rendering;

namespace Lumo.Platform.Tests.Rendering;

public class CameraViewTests
{
    // 4 by 3 units on the right half of a surface of 1600 by 600.
    private static readonly CameraView straight = new(new(10, 5), 0, 1.5f, new(800, 0, 800, 600));

    [Theory]
    [InlineData(0, 10, 5, 1200, 300)]
    [InlineData(0, 8, 3.5f, 800, 0)]
    [InlineData(0, 12, 6.5f, 1600, 600)]
    [InlineData(90, 10, 6, 1400, 300)]
    [InlineData(90, 9, 5, 1200, 500)]
    public void Points_go_to_the_screen_and_back(float rotation, float x, float y, float pixelX, float pixelY)
    {
        var view = straight with { Rotation = rotation };
        var pixel = view.WorldToScreen(new(x, y));
        Assert.Equal(pixelX, pixel.X, 0.01f);
        Assert.Equal(pixelY, pixel.Y, 0.01f);
        var back = view.ScreenToWorld(pixel);
        Assert.Equal(x, back.X, 0.001f);
        Assert.Equal(y, back.Y, 0.001f);
    }

    [Fact]
    public void Bounds_hold_a_turned_view()
    {
        Assert.Equal(new(8, 3.5f, 4, 3), straight.Bounds);
        var turned = (straight with { Rotation = 90 }).Bounds;
        Assert.Equal(3, turned.Width, 0.001f);
        Assert.Equal(4, turned.Height, 0.001f);
    }
}

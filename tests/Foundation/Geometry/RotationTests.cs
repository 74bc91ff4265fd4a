/*
 * Checks that Euler angles survive a round trip and in which order they are applied.
 */
namespace Lumo.Foundation.Tests.Geometry;

public class RotationTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(30, 200, 75)]
    [InlineData(350, 10, 359)]
    [InlineData(90, 40, 0)]
    public void Angles_come_back(float x, float y, float z)
    {
        var rotation = Rotation.Euler(new Vector3(x, y, z));
        // Compares turned axes instead of angles, since different angles can describe one
        // rotation, as at x 90.
        var again = Rotation.Euler(rotation.EulerAngles);
        foreach (var axis in new[] { Vector3.Right, Vector3.Up, Vector3.Forward })
            Assert.True(Vector3.Distance(rotation * axis, again * axis) < 0.001f);
    }

    [Fact]
    public void Turns_about_z_then_x_then_y()
    {
        // Right turns to up about z, to forward about x, and back to right about y.
        var turned = Rotation.Euler(new Vector3(90, 90, 90)) * Vector3.Right;
        Assert.True(Vector3.Distance(turned, new Vector3(1, 0, 0)) < 0.001f, turned.ToString());
    }
}

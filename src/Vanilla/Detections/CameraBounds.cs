namespace Lumo.Vanilla.Detections;

// Some bosses take pictures of what lies a few steps ahead of them.
internal static class CameraBounds
{
    private const float DISTANCE = 240;
    private static readonly Vector3 extents = new(80, 400, 120);

    public static Bounds Get(Entity self)
    {
        var x = self.Position.X + self.GetFacingX() * DISTANCE;
        return new Bounds(new Vector3(x, self.Level.GetGroundY(x, self.Position.Z), self.Position.Z), extents);
    }
}

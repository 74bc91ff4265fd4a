namespace Lumo.Vanilla.GameContent.Pickups;

// A collected pickup flies to its panel, then shrinks and fades there.
internal static class PickupFlight
{
    private const float STEERING = 0.2f;
    private const float PANEL_DEPTH_OFFSET = 15;

    /// <summary>Moves the pickup by a tick and gives how visible it still is. It removes the pickup at the end.</summary>
    public static float Update(Entity pickup, Vector3 target)
    {
        var level = pickup.Level;
        var time = pickup.GetCollectedTime();
        var arrival = level.GetSecondTicks(1);
        var end = level.GetSecondTicks(1.5f);
        if (time < arrival)
        {
            pickup.Velocity = (target - pickup.Position) * STEERING;
            return 1;
        }

        var vanished = Math.Clamp((time - arrival) / (float)(end - arrival), 0, 1);
        pickup.SetDisplayScale(Vector3.One * (1 - 0.5f * vanished));
        if (time == end)
            pickup.Remove();
        return 1 - vanished;
    }

    public static bool HasJustArrived(Entity pickup) => pickup.GetCollectedTime() == pickup.Level.GetSecondTicks(1);

    /// <summary>Where on the lawn a thing must be to appear at a place of the screen.</summary>
    public static Vector3 GetPosition(Vector2 panel, float z) => new(panel.X, panel.Y - z - PANEL_DEPTH_OFFSET, z);
}

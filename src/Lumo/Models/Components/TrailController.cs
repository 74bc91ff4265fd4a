using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>The way that something came, drawn behind it.</summary>
public sealed class TrailController : ModelComponent
{
    public LineRenderer? trail;

    /// <summary>Where the trail drifts, in scene units for each tick.</summary>
    public Vector3 velocity;
    public bool scaleWithHierarchy;

    private float defaultWidthMultiplier;
    private Vector3[] trailPoints = [];
    private Vector3[] worldPositions = [];

    public override void Init()
    {
        if (trail is null)
            return;
        worldPositions = new Vector3[trail.PositionCount];
        trailPoints = new Vector3[trail.PositionCount];
        defaultWidthMultiplier = trail.WidthMultiplier;
        Array.Fill(worldPositions, GetCurrentWorldPosition());
        UpdateTrail();
    }

    public override void UpdateLogic()
    {
        if (worldPositions.Length == 0)
            return;
        for (var i = worldPositions.Length - 1; i > 0; i--)
            worldPositions[i] = worldPositions[i - 1] + velocity * i;
        worldPositions[0] = GetCurrentWorldPosition();
        UpdateTrail();
    }

    public override void UpdateFrame(float deltaTime)
    {
        if (worldPositions.Length == 0 || trail is null)
            return;
        trail.SetPosition(0, ToTrailPosition(GetCurrentWorldPosition()));
        var scale = Object.Scale;
        trail.WidthMultiplier = defaultWidthMultiplier * (scaleWithHierarchy ? MathF.Min(scale.X, scale.Y) : 1);
    }

    public Vector3 GetCurrentWorldPosition() => Object.Position;
    public Vector3 ToTrailPosition(Vector3 position) => trail!.UseWorldSpace ? position : Object.ToLocal(position);

    private void UpdateTrail()
    {
        for (var i = 0; i < worldPositions.Length; i++)
            trailPoints[i] = ToTrailPosition(worldPositions[i]);
        trail!.SetPositions(trailPoints);
    }
}

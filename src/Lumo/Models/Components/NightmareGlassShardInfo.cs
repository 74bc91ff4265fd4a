namespace Lumo.Models.Components;

/// <summary>Where a piece of glass is, and how it flies.</summary>
public sealed class NightmareGlassShardInfo : ICloneable
{
    public Vector3 position;
    public Vector3 rotation;
    public Vector3 scale;
    public Vector3 velocity;
    public Vector3 angularSpeed;
    public Vector3 scaleSpeed;

    public object Clone() => MemberwiseClone();
}

namespace Lumo.Engine.Collisions;

/// <summary>The measures of a box, for content that describes one.</summary>
public class HitboxTemplate
{
    public Vector3 Size { get; set; }
    public Vector3 Offset { get; set; }
}

namespace Lumo.Vanilla.Projectiles;

/// <summary>A shot before it is fired.</summary>
public struct ShootParams
{
    public NamespaceID? projectileID;
    public Vector3 position;
    /// <summary>The point of the shot's box that leaves from the position.</summary>
    public Vector3 pivot;
    public Vector3 velocity;
    public NamespaceID? soundID;
    public float damage;
    public int faction;
    public SpawnParams spawnParam;
}

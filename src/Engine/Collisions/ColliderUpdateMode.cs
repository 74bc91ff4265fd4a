namespace Lumo.Engine.Collisions;

/// <summary>Where a collider's box comes from. Saved as its number.</summary>
public enum ColliderUpdateMode
{
    Main = 0,
    Custom = 1,
}

namespace Lumo.Foundation.Geometry;

/// <summary>The axes of the world.</summary>
public enum Axis
{
    X,
    Y,
    Z,
}

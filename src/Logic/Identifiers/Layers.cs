namespace Lumo.Logic.Identifiers;

/// <summary>The layers of the scene that cameras draw and pointers hit.</summary>
public static class Layers
{
    public const int DEFAULT = 0;
    public const int GRID = 1;
    public const int RAYCAST_RECEIVER = 2;
    public const int PICKUP = 3;
    public const int LIGHT_TEXTURE = 4;

    /// <summary>A mask with the bits of these layers.</summary>
    public static int GetMask(params int[] layers)
    {
        ArgumentNullException.ThrowIfNull(layers);
        return layers.Aggregate(0, (mask, layer) => mask | 1 << (layer & 31));
    }
}

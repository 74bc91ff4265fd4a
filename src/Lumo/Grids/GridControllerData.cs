namespace Lumo.Grids;

/// <summary>Where a cell is seen, all in units of the scene.</summary>
/// <param name="slope">How much lower its right edge is.</param>
public readonly record struct GridControllerData(Vector3 position, Sprite? sprite, float slope);

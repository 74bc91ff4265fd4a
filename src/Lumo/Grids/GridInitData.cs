namespace Lumo.Grids;

/// <summary>A cell that is to be shown.</summary>
public readonly record struct GridInitData(ILevelViewOwner levelController, LawnGrid grid, IModelBuilder modelBuilder);

/*
 * Keeps the cell as an index and asks the level for it at each lookup, holding no object.
 */
namespace Lumo.Engine.Buffs;

/// <summary>A buff on a lawn cell.</summary>
public class BuffReferenceLawnGrid : BuffReference
{
    public int gridIndex;

    public BuffReferenceLawnGrid() { }
    public BuffReferenceLawnGrid(int gridIndex, long buffId) : base(buffId) => this.gridIndex = gridIndex;

    public override IBuffTarget? GetTarget(LevelEngine level) => level.GetGrid(gridIndex);
}

namespace Lumo.Logic.Grids;

/// <summary>A layer of a cell, such as the ground or what is carried on it; one entity fits in each.</summary>
public class GridLayerDefinition(string nsp, string name, NamespaceID? almanacTag) : Definition(nsp, name)
{
    public NamespaceID? AlmanacTag { get; set; } = almanacTag;
    public Color HPBarColor { get; set; }
    public SpriteReference? HPBarIcon { get; set; }
    public override string GetDefinitionType() => LogicDefinitionTypes.GRID_LAYER;
}

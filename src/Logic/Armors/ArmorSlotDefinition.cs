namespace Lumo.Logic.Armors;

/// <summary>A place on the body where armor is worn.</summary>
public class ArmorSlotDefinition(string nsp, string name, string anchor) : Definition(nsp, name)
{
    /// <summary>Where the armor hangs on the wearer's model, unless the model itself says so.</summary>
    public string Anchor { get; set; } = anchor;
    public Color HPBarColor { get; set; }
    public SpriteReference? HPBarIcon { get; set; }

    public override string GetDefinitionType() => LogicDefinitionTypes.ARMOR_SLOT;
}

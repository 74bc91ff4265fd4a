/*
 * Answers where armor sits on a body and how large it is, by asking Armors and falling back to
 * neutral values.
 */
namespace Lumo.Logic.Armors;

/// <summary>The shape of a body, which armor is fitted to.</summary>
public class ShapeDefinition(string nsp, string name) : Definition(nsp, name)
{
    public IShapeDefinitionArmor? Armors { get; set; }

    public override string GetDefinitionType() => LogicDefinitionTypes.SHAPE;

    /// <summary>
    /// Without Armors the armor is neither moved (zero) nor resized (one).
    /// </summary>
    public Vector3 GetArmorPosition(NamespaceID slotID, NamespaceID armorID) => Armors?.GetArmorPosition(slotID, armorID) ?? Vector3.Zero;
    public Vector3 GetArmorScale(NamespaceID slotID, NamespaceID armorID) => Armors?.GetArmorScale(slotID, armorID) ?? Vector3.One;
}

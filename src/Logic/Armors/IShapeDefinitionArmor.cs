namespace Lumo.Logic.Armors;

/// <summary>Where and how large a body wears its armor.</summary>
public interface IShapeDefinitionArmor
{
    Vector3 GetArmorPosition(NamespaceID slotID, NamespaceID armorID);
    Vector3 GetArmorScale(NamespaceID slotID, NamespaceID armorID);
}

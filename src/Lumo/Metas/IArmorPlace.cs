namespace Lumo.Metas;

/// <summary>Says for which armors it counts: for one, or for all in a slot, of a type, or both.</summary>
public interface IArmorPlace
{
    NamespaceID? ArmorID { get; }
    NamespaceID? ArmorType { get; }
    NamespaceID? ArmorSlot { get; }

    /// <summary>The place that fits an armor best. Of equally good ones the last.</summary>
    static T? Find<T>(IReadOnlyList<T> places, NamespaceID? armorID, NamespaceID? slot) where T : class, IArmorPlace
    {
#pragma warning disable RS0030 // The rules themselves ask where a body wears its armor.
        var type = Global.Game.GetArmorDefinition(armorID)?.GetArmorType();
#pragma warning restore RS0030
        T? bySlotAndType = null, bySlot = null, byType = null;
        foreach (var place in places)
        {
            if (place.ArmorID is not null && place.ArmorID == armorID)
                return place;
            var (hasSlot, hasType) = (NamespaceID.IsValid(place.ArmorSlot), NamespaceID.IsValid(place.ArmorType));
            if ((hasSlot && place.ArmorSlot != slot) || (hasType && place.ArmorType != type))
                continue;
            if (hasSlot && hasType)
                bySlotAndType = place;
            else if (hasSlot)
                bySlot = place;
            else if (hasType)
                byType = place;
        }
        return bySlotAndType ?? bySlot ?? byType;
    }
}

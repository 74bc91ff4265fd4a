using System.Xml.Linq;

namespace Lumo.Unlocks;

/// <summary>Conditions with a name, which others can require or exclude.</summary>
public sealed class UnlockGroupMeta
{
    private bool asking;
    private bool cyclic;

    public required string ID { get; init; }
    /// <summary>Without any, the group is never unlocked.</summary>
    public XMLConditionList? Conditions { get; init; }

    public static UnlockGroupMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of an UnlockGroupMeta is invalid.", out var id))
            return null;
        return new UnlockGroupMeta { ID = id, Conditions = XMLConditionList.FromParent(node, "conditions", defaultNsp) };
    }

    /// <summary>Whether the player's progress meets the conditions. A group that asks for itself through others counts as locked.</summary>
    public bool IsUnlocked(IGlobalSaveData save)
    {
        if (asking)
        {
            if (!cyclic)
                Log.LogError($"The unlock group {ID} depends on itself.");
            cyclic = true;
            return false;
        }
        asking = true;
        try
        {
            return Conditions is not null && Conditions.MeetsConditions(save) && !cyclic;
        }
        finally
        {
            asking = false;
        }
    }
}

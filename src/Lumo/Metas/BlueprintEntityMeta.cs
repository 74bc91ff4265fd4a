/*
 * Describes an extra blueprint for a given entity, with its own cost, recharge, texts, variant and
 * icon. FromXmlNode builds it from XML and needs both a blueprint id and an entity id. The icon
 * getters pass on what the icon holds, and the questions about triggering, evoking and upgrading
 * are answered with a constant false.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A blueprint of an entity beside the one that every entity has.</summary>
public sealed class BlueprintEntityMeta
{
    public required string ID { get; init; }
    public int Cost { get; init; }
    public NamespaceID? RechargeID { get; init; }
    public required string Name { get; init; }
    public required string Tooltip { get; init; }
    public required NamespaceID EntityID { get; init; }
    public int Variant { get; init; }
    public BlueprintMetaIcon? Icon { get; init; }

    public static BlueprintEntityMeta? FromXmlNode(string modNamespace, XElement node, string defaultNsp)
    {
        // The entity is looked at only after the id has passed, because || stops at the first
        // failure.
        if (!node.TryGetAttributeName("id", "The ID of a BlueprintEntityMeta is invalid.", out var id)
            || !node.TryGetRequiredNamespaceID("entity", defaultNsp, "The entityID of a BlueprintEntityMeta is invalid.", out var entityID))
            return null;
        // The icon needs the mod's namespace and the id to build a mobile picture when none is
        // given: id b leads to mobile_blueprint/b.
        return new BlueprintEntityMeta
        {
            ID = id,
            EntityID = entityID,
            Cost = node.GetAttributeInt("cost") ?? 0,
            RechargeID = node.GetAttributeNamespaceID("recharge", defaultNsp),
            Name = node.GetAttribute("name") ?? string.Empty,
            Tooltip = node.GetAttribute("tooltip") ?? string.Empty,
            Variant = node.GetAttributeInt("variant") ?? 0,
            Icon = BlueprintMetaIcon.FromParent(modNamespace, id, node, defaultNsp),
        };
    }

    public SpriteReference? GetIcon() => Icon?.Sprite;
    public SpriteReference? GetMobileIcon() => Icon?.Mobile;
    public NamespaceID? GetModelID() => Icon?.ModelID;

    // Only an entity's own blueprint can have these.
    public bool IsTriggerActive() => false;
    public bool CanInstantTrigger() => false;
    public bool CanInstantEvoke() => false;
    public bool IsUpgradeBlueprint() => false;
}

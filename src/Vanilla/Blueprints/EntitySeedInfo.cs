namespace Lumo.Vanilla.Blueprints;

/// <summary>What an entity's blueprint is made of.</summary>
public struct EntitySeedInfo
{
    public NamespaceID? entityID;
    public int cost;
    public NamespaceID? rechargeID;
    public bool triggerActive;
    public bool canInstantTrigger;
    public bool upgrade;
    public bool canInstantEvoke;
    public int variant;
    public SpriteReference? icon;
    public SpriteReference? mobileIcon;
    public NamespaceID? model;
}

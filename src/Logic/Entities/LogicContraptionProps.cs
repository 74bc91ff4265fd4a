namespace Lumo.Logic.Entities;

/// <summary>What the framework knows of contraptions.</summary>
[PropertyRegistryRegion("entity")]
public static class LogicContraptionProps
{
    /// <summary>The blueprint upgrades another contraption.</summary>
    public static readonly PropertyMeta<bool> UPGRADE_BLUEPRINT = new("upgradeBlueprint");
    /// <summary>The contraption can be triggered.</summary>
    public static readonly PropertyMeta<bool> TRIGGER_ACTIVE = new("triggerActive");
    /// <summary>May be triggered as it is placed.</summary>
    public static readonly PropertyMeta<bool> INSTANT_TRIGGER = new("instantTrigger");
    /// <summary>May be evoked as it is placed.</summary>
    public static readonly PropertyMeta<bool> INSTANT_EVOKE = new("instantEvoke");
    /// <summary>Cannot be evoked.</summary>
    public static readonly PropertyMeta<bool> NO_EVOKE = new("no_evoke");
    /// <summary>Sleeps in daylight.</summary>
    public static readonly PropertyMeta<bool> NOCTURNAL = new("nocturnal");
    /// <summary>Tags of the enemies this contraption counters.</summary>
    public static readonly PropertyMeta<NamespaceID[]> COUNTER_TAGS_FOR = new("counter_for", default, "attackerFor");
    /// <summary>The contraption is in its evoked state.</summary>
    public static readonly PropertyMeta<bool> PROP_EVOKED = new("evoked");
    /// <summary>The digging tools cannot remove it.</summary>
    public static readonly PropertyMeta<bool> CANNOT_DIG = new("cannotDig");

    public static bool IsUpgradeBlueprint(this EntityDefinition definition) => definition.GetProperty(UPGRADE_BLUEPRINT);
    public static bool IsUpgradeBlueprint(this Entity entity) => entity.GetProperty(UPGRADE_BLUEPRINT);

    public static bool IsTriggerActive(this EntityDefinition definition) => definition.GetProperty(TRIGGER_ACTIVE);
    public static bool IsTriggerActive(this Entity entity) => entity.GetProperty(TRIGGER_ACTIVE);
    public static void SetTriggerActive(this Entity entity, bool value) => entity.SetProperty(TRIGGER_ACTIVE, value);

    public static bool CanInstantTrigger(this EntityDefinition definition) => definition.GetProperty(INSTANT_TRIGGER);

    public static bool CanInstantEvoke(this EntityDefinition definition) => definition.GetProperty(INSTANT_EVOKE);

    public static bool NoEvoke(this Entity entity) => entity.GetProperty(NO_EVOKE);

    public static bool IsNocturnal(this EntityDefinition definition) => definition.GetProperty(NOCTURNAL);
    public static bool IsNocturnal(this Entity entity) => entity.GetProperty(NOCTURNAL);

    public static NamespaceID[]? GetCounterTagsFor(this EntityDefinition definition) => definition.GetProperty(COUNTER_TAGS_FOR);

    public static bool IsEvoked(this Entity entity) => entity.GetProperty(PROP_EVOKED);
    public static void SetEvoked(this Entity entity, bool value) => entity.SetProperty(PROP_EVOKED, value);

    public static bool CannotDig(this Entity entity) => entity.GetProperty(CANNOT_DIG);

    /// <summary>Whether a contraption placed now would be evoked at once: the nocturnal ones sleep by day.</summary>
    public static bool WillInstantEvoke(this EntityDefinition? definition, LevelEngine level) =>
        definition is not null && definition.CanInstantEvoke() && !(level.IsDay() && definition.IsNocturnal());
}

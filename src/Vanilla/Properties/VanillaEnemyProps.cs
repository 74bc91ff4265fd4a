namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of enemies.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaEnemyProps
{
    /// <summary>Walking speed.</summary>
    public static readonly VanillaEntityPropertyMeta<float> SPEED = new("speed");
    /// <summary>For documents; no rule reads it.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> CAN_ARMOR = new("canArmor");
    /// <summary>A melee target whose height exceeds the enemy's own height by more than this is not attacked.</summary>
    public static readonly VanillaEntityPropertyMeta<float> MAX_ATTACK_HEIGHT = new("maxAttackHeight");
    /// <summary>The enemy drops no rewards.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> NO_REWARD = new("noReward");
    /// <summary>For documents; no rule reads it.</summary>
    public static readonly VanillaEntityPropertyMeta<string> DEATH_MESSAGE = new("deathMessage");
    /// <summary>The enemy has been neutralized.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> IS_NEUTRALIZED = new("isNeutralized");
    /// <summary>For documents; where waves send an enemy is said by its spawn.</summary>
    public static readonly VanillaEntityPropertyMeta<NamespaceID[]> EXCLUDED_AREA_TAGS = new("excludedAreaTags");
    /// <summary>Armor equipped into the main armor slot when the enemy is initialised (when the identifier is valid).</summary>
    public static readonly VanillaEntityPropertyMeta<NamespaceID> STARTING_ARMOR = new("starting_armor");
    /// <summary>Armor equipped into the shield slot at initialisation (when valid).</summary>
    public static readonly VanillaEntityPropertyMeta<NamespaceID> STARTING_SHIELD = new("starting_shield");
    /// <summary>Low enemy.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> LOW_ENEMY = new("low_enemy");
    /// <summary>Flying enemy.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> FLYING_ENEMY = new("flying_enemy");
    /// <summary>A grounded enemy is not pulled back to its lane's line (the common enemy update and the flying buff test it).</summary>
    public static readonly VanillaEntityPropertyMeta<bool> NO_ALIGN_TO_LANE = new("no_align_to_lane");
    /// <summary>
    /// While it is 0 or more, the enemy state rules do not derive the enemy's active state from its behaviour
    /// (the paratroop buff sets it to 0 while the enemy parachutes).
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<int> STATE_OVERRIDE = new("state_override", -1);
    /// <summary>The enemy is casting.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> CASTING = new("casting");
    /// <summary>The vortex hopper's spin does not drag the enemy.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> IMMUNE_VORTEX = new("immuneVortex");
    /// <summary>Slowing is not inflicted on the enemy and the stone eye does not target it.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> IMMUNE_SLOWING = new("immune_slowing");

    public static float GetSpeed(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(SPEED, ignoreBuffs);

    public static float GetMaxAttackHeight(this Entity entity) => entity.GetProperty(MAX_ATTACK_HEIGHT);

    public static bool HasNoReward(this Entity entity) => entity.GetProperty(NO_REWARD);

    public static bool IsNeutralized(this Entity entity) => entity.GetProperty(IS_NEUTRALIZED);
    public static void SetNeutralized(this Entity entity, bool value) => entity.SetProperty(IS_NEUTRALIZED, value);

    public static NamespaceID[]? GetExcludedAreaTags(this EntityDefinition definition) => definition.GetProperty(EXCLUDED_AREA_TAGS);

    public static NamespaceID? GetStartingArmor(this Entity entity) => entity.GetProperty(STARTING_ARMOR);
    public static NamespaceID? GetStartingArmor(this EntityDefinition definition) => definition.GetProperty(STARTING_ARMOR);

    public static NamespaceID? GetStartingShield(this Entity entity) => entity.GetProperty(STARTING_SHIELD);
    public static NamespaceID? GetStartingShield(this EntityDefinition definition) => definition.GetProperty(STARTING_SHIELD);

    public static bool IsLowEnemy(this EntityDefinition definition) => definition.GetProperty(LOW_ENEMY);

    public static bool IsFlyingEnemy(this EntityDefinition definition) => definition.GetProperty(FLYING_ENEMY);

    public static bool NoAlignToLane(this Entity entity) => entity.GetProperty(NO_ALIGN_TO_LANE);
    public static bool NoAlignToLane(this EntityDefinition definition) => definition.GetProperty(NO_ALIGN_TO_LANE);

    public static int GetStateOverride(this Entity entity) => entity.GetProperty(STATE_OVERRIDE);

    public static bool IsCasting(this Entity entity) => entity.GetProperty(CASTING);
    public static void SetCasting(this Entity entity, bool value) => entity.SetProperty(CASTING, value);

    public static bool ImmuneVortex(this Entity entity) => entity.GetProperty(IMMUNE_VORTEX);

    public static bool ImmuneSlowing(this Entity entity) => entity.GetProperty(IMMUNE_SLOWING);
    public static void SetImmuneSlowing(this Entity entity, bool value) => entity.SetProperty(IMMUNE_SLOWING, value);
}

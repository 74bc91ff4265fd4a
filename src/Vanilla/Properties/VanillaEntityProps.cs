namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of every entity.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaEntityProps
{
    /// <summary>The shot is centred on the point it leaves from.</summary>
    public static readonly Vector3 SHOT_PIVOT_DEFAULT = new(0.5f, 0.5f, 0.5f);
    /// <summary>The shot stands on that point.</summary>
    public static readonly Vector3 SHOT_PIVOT_BOTTOM = new(0.5f, 0, 0.5f);

    /// <summary>Weight class, normally a <see cref="VanillaMass"/> value.</summary>
    public static readonly PropertyMeta<float> MASS = new("mass");
    /// <summary>Added to "mass" when wind blows the entity.</summary>
    public static readonly PropertyMeta<float> BLOW_MASS_OFFSET = new("blow_mass_offset");
    /// <summary>Reach of detectors and attacks, radius of explosions and fields.</summary>
    public static readonly PropertyMeta<float> RANGE = new("range");
    /// <summary>Velocity of projectiles the entity shoots.</summary>
    public static readonly PropertyMeta<Vector3> SHOT_VELOCITY = new("shotVelocity");
    /// <summary>Offset of the shoot point from the entity.</summary>
    public static readonly PropertyMeta<Vector3> SHOT_OFFSET = new("shotOffset");
    /// <summary>Pivot given to shot projectiles.</summary>
    public static readonly PropertyMeta<Vector3> SHOT_PIVOT = new("shot_pivot", SHOT_PIVOT_DEFAULT);
    /// <summary>Sound played when the entity shoots.</summary>
    public static readonly PropertyMeta<NamespaceID> SHOOT_SOUND = new("shootSound");
    /// <summary>Entity identifier of the projectile the entity shoots.</summary>
    public static readonly PropertyMeta<NamespaceID> PROJECTILE_ID = new("projectileId");
    /// <summary>Damage of the entity's attacks, shots, explosions and fields.</summary>
    public static readonly PropertyMeta<float> DAMAGE = new("damage");
    /// <summary>Speed factor of attack, shooting and casting timers.</summary>
    public static readonly PropertyMeta<float> ATTACK_SPEED = new("attackSpeed");
    /// <summary>Downward landing speed that a vulnerable entity takes without fall damage.</summary>
    public static readonly PropertyMeta<float> FALL_RESISTANCE = new("fallResistance");
    /// <summary>How water treats the entity.</summary>
    public static readonly PropertyMeta<int> WATER_INTERACTION = new("waterInteraction");
    /// <summary>How clouds treat the entity.</summary>
    public static readonly PropertyMeta<int> AIR_INTERACTION = new("airInteraction");
    /// <summary>How a crushing vehicle (the hell chariot) treats the entity.</summary>
    public static readonly PropertyMeta<int> VEHICLE_INTERACTION = new("vehicleInteraction");
    /// <summary>Projectiles pass through the entity (the ghost buff sets it).</summary>
    public static readonly PropertyMeta<bool> ETHEREAL = new("ethereal");
    /// <summary>Speed factor of the production timers of producing contraptions.</summary>
    public static readonly PropertyMeta<float> PRODUCE_SPEED = new("produceSpeed");
    /// <summary>Detectors that may not detect invisible targets skip the entity.</summary>
    public static readonly PropertyMeta<bool> INVISIBLE = new("invisible");
    /// <summary>The AI part of the entity's update is skipped.</summary>
    public static readonly PropertyMeta<bool> AI_FROZEN = new("aiFrozen");
    /// <summary>Speed of a lane change started without an explicit speed.</summary>
    public static readonly PropertyMeta<float> CHANGE_LANE_SPEED = new("changeLaneSpeed");
    /// <summary>Life time in ticks of timed entities (effects, pickups, projectiles, floating texts).</summary>
    public static readonly PropertyMeta<int> MAX_TIMEOUT = new("maxTimeout");
    /// <summary>Undead creature.</summary>
    public static readonly PropertyMeta<bool> IS_UNDEAD = new("undead");
    /// <summary>Explosive entity.</summary>
    public static readonly PropertyMeta<bool> DYNAMITE = new("dynamite");
    /// <summary>Fire entity.</summary>
    public static readonly PropertyMeta<bool> IS_FIRE = new("isFire");
    /// <summary>Frost entity.</summary>
    public static readonly PropertyMeta<bool> IS_FROST = new("is_frost");
    /// <summary>Colour of blood effects when blood and gore are shown.</summary>
    public static readonly PropertyMeta<Color> BLOOD_COLOR = new("bloodColor");
    /// <summary>Colour of blood effects when blood and gore are off.</summary>
    public static readonly PropertyMeta<Color> BLOOD_COLOR_CENSORED = new("bloodColorCensored");
    /// <summary>Identifier of the contraption on which this contraption is planted as an upgrade.</summary>
    public static readonly PropertyMeta<NamespaceID> UPGRADE_FROM = new("upgradeFrom");
    /// <summary>While airborne the entity keeps friction factor 1 instead of 0.1.</summary>
    public static readonly PropertyMeta<bool> KEEP_GROUND_FRICTION = new("KeepGroundFriction");
    /// <summary>Cannot be charmed, mind-controlled or swapped to another side.</summary>
    public static readonly PropertyMeta<bool> LOYAL = new("loyal");
    /// <summary>In puzzle mode the enemy may be placed without the red-line limit.</summary>
    public static readonly PropertyMeta<bool> IGNORE_REDLINE_PLACEMENT = new("ignore_redline_placement");
    /// <summary>The entity can be deactivated (stunned, put to sleep, hacked, shackled, shocked, petrified).</summary>
    public static readonly PropertyMeta<bool> CAN_DEACTIVE = new("canDeactive");
    /// <summary>Held items (pickaxe, trigger, starshard, empty hand, digging) cannot be used on the entity.</summary>
    public static readonly PropertyMeta<bool> NO_HELD_TARGET = new("noHeldTarget");
    /// <summary>Damage the entity takes when crushed (landing and smashing bosses, vehicles, spikes).</summary>
    public static readonly PropertyMeta<float> TAKEN_CRUSH_DAMAGE = new("takenCrushDamage");
    /// <summary>Force pads do not target the entity.</summary>
    public static readonly PropertyMeta<bool> IGNORE_FORCE_PAD = new("ignore_force_pad");

    public static float GetMass(this Entity entity) => entity.GetProperty(MASS);
    public static float GetMass(this EntityDefinition definition) => definition.GetProperty(MASS);
    public static void SetMass(this Entity entity, float value) => entity.SetProperty(MASS, value);

    public static float GetBlowMassOffset(this Entity entity) => entity.GetProperty(BLOW_MASS_OFFSET);
    public static float GetBlowMassOffset(this EntityDefinition definition) => definition.GetProperty(BLOW_MASS_OFFSET);
    public static void SetBlowMassOffset(this Entity entity, float value) => entity.SetProperty(BLOW_MASS_OFFSET, value);

    public static float GetRange(this Entity entity) => entity.GetProperty(RANGE);
    public static void SetRange(this Entity entity, float value) => entity.SetProperty(RANGE, value);

    public static Vector3 GetShotVelocity(this Entity entity) => entity.GetProperty(SHOT_VELOCITY);

    public static Vector3 GetShotOffset(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(SHOT_OFFSET, ignoreBuffs);

    public static Vector3 GetShotPivot(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(SHOT_PIVOT, ignoreBuffs);

    public static NamespaceID? GetShootSound(this Entity entity) => entity.GetProperty(SHOOT_SOUND);

    public static NamespaceID? GetProjectileID(this Entity entity) => entity.GetProperty(PROJECTILE_ID);

    public static float GetDamage(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(DAMAGE, ignoreBuffs);
    public static float GetDamage(this EntityDefinition definition) => definition.GetProperty(DAMAGE);
    public static void SetDamage(this Entity entity, float value) => entity.SetProperty(DAMAGE, value);

    public static float GetAttackSpeed(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(ATTACK_SPEED, ignoreBuffs);

    public static float GetFallResistance(this Entity entity) => entity.GetProperty(FALL_RESISTANCE);
    public static void SetFallResistance(this Entity entity, float value) => entity.SetProperty(FALL_RESISTANCE, value);

    public static int GetWaterInteraction(this Entity entity) => entity.GetProperty(WATER_INTERACTION);
    public static int GetWaterInteraction(this EntityDefinition definition) => definition.GetProperty(WATER_INTERACTION);
    public static void SetWaterInteraction(this Entity entity, int value) => entity.SetProperty(WATER_INTERACTION, value);

    public static int GetAirInteraction(this Entity entity) => entity.GetProperty(AIR_INTERACTION);
    public static int GetAirInteraction(this EntityDefinition definition) => definition.GetProperty(AIR_INTERACTION);
    public static void SetAirInteraction(this Entity entity, int value) => entity.SetProperty(AIR_INTERACTION, value);

    public static int GetVehicleInteraction(this Entity entity) => entity.GetProperty(VEHICLE_INTERACTION);

    public static bool IsEthereal(this Entity entity) => entity.GetProperty(ETHEREAL);

    public static float GetProduceSpeed(this Entity entity) => entity.GetProperty(PRODUCE_SPEED);

    public static bool IsInvisible(this Entity entity) => entity.GetProperty(INVISIBLE);

    public static bool IsAIFrozen(this Entity entity) => entity.GetProperty(AI_FROZEN);

    public static float GetChangeLaneSpeed(this Entity entity) => entity.GetProperty(CHANGE_LANE_SPEED);

    public static int GetMaxTimeout(this Entity entity) => entity.GetProperty(MAX_TIMEOUT);

    public static bool IsUndead(this Entity entity) => entity.GetProperty(IS_UNDEAD);
    public static bool IsUndead(this EntityDefinition definition) => definition.GetProperty(IS_UNDEAD);
    public static void SetIsUndead(this Entity entity, bool value) => entity.SetProperty(IS_UNDEAD, value);

    public static bool IsDynamite(this Entity entity) => entity.GetProperty(DYNAMITE);
    public static bool IsDynamite(this EntityDefinition definition) => definition.GetProperty(DYNAMITE);

    public static bool IsFire(this Entity entity) => entity.GetProperty(IS_FIRE);
    public static bool IsFire(this EntityDefinition definition) => definition.GetProperty(IS_FIRE);
    public static void SetIsFire(this Entity entity, bool value) => entity.SetProperty(IS_FIRE, value);

    public static bool IsFrost(this Entity entity) => entity.GetProperty(IS_FROST);
    public static bool IsFrost(this EntityDefinition definition) => definition.GetProperty(IS_FROST);
    public static void SetIsFrost(this Entity entity, bool value) => entity.SetProperty(IS_FROST, value);

    public static Color GetBloodColorNormal(this Entity entity) => entity.GetProperty(BLOOD_COLOR);

    public static Color GetBloodColorCensored(this Entity entity) => entity.GetProperty(BLOOD_COLOR_CENSORED);

    public static NamespaceID? GetUpgradeFromEntity(this EntityDefinition definition) => definition.GetProperty(UPGRADE_FROM);

    public static bool KeepGroundFriction(this Entity entity) => entity.GetProperty(KEEP_GROUND_FRICTION);

    public static bool IsLoyal(this Entity entity) => entity.GetProperty(LOYAL);
    public static bool IsLoyal(this EntityDefinition definition) => definition.GetProperty(LOYAL);

    public static bool IgnoreRedlinePlacement(this Entity entity) => entity.GetProperty(IGNORE_REDLINE_PLACEMENT);
    public static bool IgnoreRedlinePlacement(this EntityDefinition definition) => definition.GetProperty(IGNORE_REDLINE_PLACEMENT);

    public static bool CanDeactive(this Entity entity) => entity.GetProperty(CAN_DEACTIVE);
    public static bool CanDeactive(this EntityDefinition definition) => definition.GetProperty(CAN_DEACTIVE);
    public static void SetCanDeactive(this Entity entity, bool value) => entity.SetProperty(CAN_DEACTIVE, value);

    public static bool NoHeldTarget(this Entity entity) => entity.GetProperty(NO_HELD_TARGET);

    public static float GetTakenCrushDamage(this Entity entity) => entity.GetProperty(TAKEN_CRUSH_DAMAGE);

    public static bool IgnoreForcePad(this Entity entity) => entity.GetProperty(IGNORE_FORCE_PAD);
    public static bool IgnoreForcePad(this EntityDefinition definition) => definition.GetProperty(IGNORE_FORCE_PAD);

    public static Color GetBloodColor(this Entity entity) =>
        Global.Options.HasBloodAndGore() ? entity.GetBloodColorNormal() : entity.GetBloodColorCensored();

    /// <summary>How far a blow of normal strength throws the entity: not at all from "heavy" on.</summary>
    public static float GetWeakKnockbackMultiplier(this Entity entity) => entity.GetKnockbackMultiplier(1);
    /// <summary>How far a strong blow throws the entity.</summary>
    public static float GetStrongKnockbackMultiplier(this Entity entity) => entity.GetKnockbackMultiplier(0.5f);
    public static float GetKnockbackMultiplier(this Entity entity, float massMultiplier) =>
        MathF.Max(0, 2 - MathF.Pow(2, entity.GetMass() * massMultiplier));
}

namespace Lumo.Vanilla.Callbacks;

/// <summary>The events of the base content. PRE and CAN callbacks carry an answer that starts as yes; a trigger that sets false refuses.</summary>
public static partial class VanillaLevelCallbacks
{
    /// <summary>Filtered by the entity's type.</summary>
    public static readonly CallbackType<PreTakeDamageParams> PRE_ENTITY_TAKE_DAMAGE = new();
    /// <summary>Filtered by the entity's type.</summary>
    public static readonly CallbackType<PostTakeDamageParams> POST_ENTITY_TAKE_DAMAGE = new();
    /// <summary>0 refuses, 2 keeps the result without applying it. Filtered by the entity definition identifier.</summary>
    public static readonly CallbackType<PreBodyTakeDamageParams> PRE_BODY_TAKE_DAMAGE = new();
    /// <summary>Filtered by the entity definition identifier.</summary>
    public static readonly CallbackType<PostBodyTakeDamageParams> POST_BODY_TAKE_DAMAGE = new();
    /// <summary>0 refuses, 2 keeps the result without applying it. Filtered by the armour definition identifier.</summary>
    public static readonly CallbackType<PreArmorTakeDamageParams> PRE_ARMOR_TAKE_DAMAGE = new();
    /// <summary>Filtered by the armour definition identifier.</summary>
    public static readonly CallbackType<PostArmorTakeDamageParams> POST_ARMOR_TAKE_DAMAGE = new();
    /// <summary>Filtered by the entity's type.</summary>
    public static readonly CallbackType<PostTakeDamageParams> APPLY_DAMAGE_SPECIAL_EFFECTS = new();
    public static readonly CallbackType<PreHealParams> PRE_ENTITY_HEAL = new();
    public static readonly CallbackType<PostHealParams> POST_ENTITY_HEAL = new();
    /// <summary>Filtered by the buff definition identifier.</summary>
    public static readonly CallbackType<PreApplyStatusEffectParams> PRE_APPLY_STATUS_EFFECT = new();
    /// <summary>Filtered by the buff definition identifier.</summary>
    public static readonly CallbackType<PostApplyStatusEffectParams> POST_APPLY_STATUS_EFFECT = new();
    /// <summary>Filtered by the buff definition identifier.</summary>
    public static readonly CallbackType<PreRemoveStatusEffectParams> PRE_REMOVE_STATUS_EFFECT = new();
    /// <summary>Filtered by the buff definition identifier.</summary>
    public static readonly CallbackType<PostRemoveStatusEffectParams> POST_REMOVE_STATUS_EFFECT = new();
    public static readonly CallbackType<EntityCallbackParams> POST_CONTRAPTION_TRIGGER = new();
    public static readonly CallbackType<EntityCallbackParams> POST_CONTRAPTION_EMPTY_HAND_CLICK = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_CONTRAPTION_EVOKE = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_CONTRAPTION_DESTROY = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_CONTRAPTION_DETONATE = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<ContraptionSacrificeValueParams> CAN_CONTRAPTION_SACRIFICE = new();
    /// <summary>The result is the fuel.</summary>
    public static readonly CallbackType<ContraptionSacrificeValueParams> GET_CONTRAPTION_SACRIFICE_FUEL = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<ContraptionSacrificeParams> PRE_CONTRAPTION_SACRIFICE = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<ContraptionSacrificeParams> POST_CONTRAPTION_SACRIFICE = new();
    /// <summary>Filtered by the action.</summary>
    public static readonly CallbackType<WaterInteractionParams> POST_WATER_INTERACTION = new();
    /// <summary>Filtered by the action.</summary>
    public static readonly CallbackType<WaterInteractionParams> POST_AIR_INTERACTION = new();
    public static readonly CallbackType<EntityCallbackParams> ENEMY_DROP_REWARDS = new();
    public static readonly CallbackType<EntityCallbackParams> PRE_ENEMY_NEUTRALIZE = new();
    public static readonly CallbackType<EntityCallbackParams> POST_ENEMY_NEUTRALIZE = new();
    /// <summary>Filtered by the enemy definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> PRE_ENEMY_FAINT = new();
    /// <summary>Filtered by the enemy definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_ENEMY_FAINT = new();
    /// <summary>Filtered by the contraption definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_OBSIDIAN_FIRST_AID = new();
    public static readonly CallbackType<EnemyMeleeAttackParams> POST_ENEMY_MELEE_ATTACK = new();
    public static readonly CallbackType<EntityCallbackParams> CAN_PICKUP_COLLECT = new();
    /// <summary>Filtered by the pickup definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_PICKUP_COLLECT = new();
    /// <summary>Filtered by the projectile definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_PROJECTILE_SHOT = new();
    /// <summary>Filtered by the projectile definition identifier.</summary>
    public static readonly CallbackType<PreProjectileHitParams> PRE_PROJECTILE_HIT = new();
    /// <summary>Filtered by the projectile definition identifier.</summary>
    public static readonly CallbackType<PostProjectileHitParams> POST_PROJECTILE_HIT = new();
    /// <summary>Filtered by the the entity's definition identifier.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_USE_STARSHARD = new();
}

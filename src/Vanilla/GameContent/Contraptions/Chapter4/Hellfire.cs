/*
 * Sets friendly projectiles alight while it burns, and searches for a flame to relight it while it
 * is out. The extinguished flag decides which of the two UpdateLogic does, and through two
 * modifiers also whether the entity counts as fire and as a light source. Fire damage relights it
 * too, by way of a level callback. Evocation drops a meteor from above, and Curse sets the flag
 * that is passed along with each ignition.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>A burning brazier: it sets fire to the shots of its own side. Put out, any flame that touches it lights it again.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.hellfire)]
public class Hellfire : ContraptionBehaviour
{
    public static readonly VanillaBuffPropertyMeta<bool> PROP_CURSED = new("cursed");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_EXTINGUISHED = new("extinguished");
    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_METEOR = new("meteor");

    private const float FLAME_HEIGHT = 32;
    private const float METEOR_HEIGHT = 1280;

    private readonly Detector detector = new HellfireIgniteDetector(FLAME_HEIGHT)
    {
        mask = EntityCollisionHelper.MASK_PROJECTILE,
        factionTarget = FactionTarget.Friendly,
    };
    /// <summary>
    /// Wider than the detector above: the flame may come from either side and need not be a
    /// projectile.
    /// </summary>
    private readonly Detector rekindleDetector = new HellfireIgniteDetector(FLAME_HEIGHT)
    {
        mask = EntityCollisionHelper.MASK_ALL,
        factionTarget = FactionTarget.Any,
    };

    public Hellfire(string nsp, string name) : base(nsp, name)
    {
        // SetNot turns the flag round: extinguished = true gives IS_FIRE = false. A brazier that
        // is out is therefore no flame for its neighbours, and two dead ones cannot relight each
        // other.
        AddModifier(new BooleanModifier(VanillaEntityProps.IS_FIRE, BooleanOperator.SetNot, PROP_EXTINGUISHED, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, BooleanOperator.SetNot, PROP_EXTINGUISHED, 0));
        AddTrigger(VanillaLevelCallbacks.APPLY_DAMAGE_SPECIAL_EFFECTS, ApplyDamageSpecialEffectsCallback, filter: EntityTypes.PLANT);
    }

    public static bool IsCursed(Entity entity) => entity.GetProperty(PROP_CURSED);
    public static void SetCursed(Entity entity, bool value) => entity.SetProperty(PROP_CURSED, value);
    public static bool IsExtinguished(Entity entity) => entity.GetProperty(PROP_EXTINGUISHED);
    public static void SetExtinguished(Entity entity, bool value) => entity.SetProperty(PROP_EXTINGUISHED, value);
    public static EntityID? GetMeteor(Entity entity) => entity.GetProperty(PROP_METEOR);
    public static void SetMeteor(Entity entity, EntityID? value) => entity.SetProperty(PROP_METEOR, value);

    public static void Extinguish(Entity entity)
    {
        if (IsExtinguished(entity))
            return;
        SetExtinguished(entity, true);
        entity.PlaySound(VanillaSoundID.fizz);
    }

    public static void Rekindle(Entity entity)
    {
        if (!IsExtinguished(entity))
            return;
        SetExtinguished(entity, false);
        entity.PlaySound(VanillaSoundID.fire);
    }

    public static void Curse(Entity entity)
    {
        SetCursed(entity, true);
        entity.AddBuff<HellfireCursedBuff>();
    }

    /// <summary>
    /// The stored meteor ID blocks a second evocation only while that meteor exists. If it vanishes
    /// without a curse having been set, or could not be spawned at all, the brazier can be evoked
    /// again.
    /// </summary>
    public override bool CanEvoke(Entity entity) =>
        !IsCursed(entity) && GetMeteor(entity)?.Exists(entity.Level) != true && base.CanEvoke(entity);

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // A brazier relit in this update ignites projectiles from the next one on, but the model
        // properties below already show it burning.
        if (IsExtinguished(entity))
            LookForFire(entity);
        else
            IgniteProjectiles(entity);
        entity.SetAnimationBool("Evoked", IsCursed(entity));
        entity.SetModelProperty("Extinguished", IsExtinguished(entity));
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        var meteor = entity.SpawnWithParams(VanillaEffectID.cursedMeteor, entity.Position + Vector3.Up * METEOR_HEIGHT);
        if (meteor is null)
            return;
        meteor.SetParent(entity);
        SetMeteor(entity, new EntityID(meteor));
        meteor.PlaySound(VanillaSoundID.bombFalling);
    }

    private void LookForFire(Entity entity)
    {
        // The list is rented from a pool and goes back when the method ends, by the early return
        // as well, so no reference to it may be kept.
        using var lease = ListPool<Entity>.Rent(out var igniteBuffer);
        rekindleDetector.DetectEntities(entity, igniteBuffer);
        foreach (var other in igniteBuffer)
        {
            if (other == entity || !other.IsFire())
                continue;
            Rekindle(entity);
            return;
        }
    }

    private void IgniteProjectiles(Entity entity)
    {
        var cursed = IsCursed(entity);
        using var lease = ListPool<Entity>.Rent(out var igniteBuffer);
        detector.DetectEntities(entity, igniteBuffer);
        foreach (var projectile in igniteBuffer)
            projectile.HellfireIgnite(entity, cursed);
    }

    /// <summary>
    /// The callback is filtered only to plants, so the behaviour check is needed to single out
    /// braziers. Only fire that reached the body counts; BodyResult may be null, and then nothing
    /// is relit.
    /// </summary>
    private void ApplyDamageSpecialEffectsCallback(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        var entity = param.output.Entity;
        if (entity.Definition.HasBehaviour(this) && param.output.BodyResult?.HasEffect(VanillaDamageEffects.FIRE) == true)
            Rekindle(entity);
    }
}

/*
 * While the parent exists, Update keeps the timeout full and Burn damages whatever touches the
 * flame at intervals. Once the parent is removed, the refills and damage stop, and the timeout
 * runs down as the light shrinks.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Burns while its parent breathes.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.fireBreath)]
public class FireBreath : EffectBehaviour
{
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_LIGHT_RANGE_MULTIPLIER = new("LightRangeMultiplier");
    public static readonly VanillaEntityPropertyMeta<int> PROP_DAMAGE_COOLDOWN = new("DamageCooldown");

    private const int FADE_TIME = 30;
    private const int DAMAGE_INTERVAL = 15;
    private static readonly DamageEffectList fireEffects = new(VanillaDamageEffects.FIRE);

    public FireBreath(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Multiply, PROP_LIGHT_RANGE_MULTIPLIER, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_VULNERABLE;
        entity.Level.AddLoopSoundEntity(VanillaSoundID.fireBreath, entity.ID);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Only removal ends the fire; a parent that is dead but still present keeps it burning.
        var burning = entity.Parent is { Removed: false };
        if (burning)
        {
            entity.Timeout = FADE_TIME;
            Burn(entity);
        }
        entity.SetAnimationBool("Burning", burning);
        // Light fades in the first third: timeout 30 gives 1, 25 gives 0.5, and 20 or less gives
        // 0.
        entity.SetBehaviourField(PROP_LIGHT_RANGE_MULTIPLIER, Vector3.One * MathF.Max(0, entity.Timeout / (float)FADE_TIME * 3 - 2));
    }

    private void Burn(Entity entity)
    {
        var cooldown = GetDamageCooldown(entity);
        // Set to 15, the counter falls to 1 over 14 ticks and the next one hits, so hits come 15
        // ticks apart. A counter at 0 hits at once.
        if (cooldown >= 2)
        {
            SetDamageCooldown(entity, cooldown - 1);
            return;
        }
        using var lease = ListPool<EntityCollision>.Rent(out var collisions);
        entity.GetCurrentCollisions(collisions);
        // The array collects every collider before the first hit, so damage cannot disturb the
        // collection halfway.
        foreach (var collider in collisions.Select(static collision => collision.OtherCollider).ToArray())
            collider.TakeDamage(entity.GetDamage(), fireEffects, entity);
        SetDamageCooldown(entity, DAMAGE_INTERVAL);
    }

    public static int GetDamageCooldown(Entity entity) => entity.GetBehaviourField(PROP_DAMAGE_COOLDOWN);
    public static void SetDamageCooldown(Entity entity, int value) => entity.SetBehaviourField(PROP_DAMAGE_COOLDOWN, value);
}

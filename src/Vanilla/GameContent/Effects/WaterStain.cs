/*
 * Keeps a puddle's life on one number, the entity's Timeout. Update turns the last half second of
 * it into fading and shrinking, Disappear cuts it down to that half second, and UpdateStain fills
 * it up again when another drop lands. Frost and fire act through PostCollision, which adds or
 * removes WaterStainFrozenBuff; the buff itself is the frozen state, read by the model and the wet
 * aura. A fading puddle no longer counts for FindStainAtPosition, so a drop on it spawns a new
 * one.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A puddle: it wets its cell and makes enemies slide, frozen or not.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.waterStain)]
public partial class WaterStain : EffectBehaviour
{
    public const float MAX_FADE_SECONDS = 0.5f;

    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_DISPLAY_SCALE_MULTIPLIER = new("scale_multiplier");
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("tint_multiplier");

    private const float DETECTION_HEIGHT = 400;
    private static readonly Vector3 defaultSize = new(32, 0, 32);

    public WaterStain(string nsp, string name) : base(nsp, name)
    {
        AddAura(new SlideAura());
        AddAura(new WetGridAura());
        // Update writes the two multipliers and these modifiers apply them, so fading never
        // overwrites the entity's own scale and tint.
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_DISPLAY_SCALE_MULTIPLIER, 0));
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Frost and fire of either side have to reach PostCollision, so both masks are opened.
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_ALL;
        entity.CollisionMaskFriendly = EntityCollisionHelper.MASK_ALL;
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsAboveLand())
        {
            entity.Remove();
            return;
        }
        // Stays 1 until the fade begins, then falls evenly: half of the fade ticks left gives 0.5.
        // The float cast keeps integer division from jumping straight to 0.
        var rest = Math.Clamp(entity.Timeout / (float)Ticks.FromSeconds(MAX_FADE_SECONDS), 0, 1);
        entity.SetBehaviourField(PROP_TINT_MULTIPLIER, Color.White with { A = rest });
        entity.SetBehaviourField(PROP_DISPLAY_SCALE_MULTIPLIER, Vector3.One * rest);
        entity.SetModelProperty("Frozen", IsStainFrozen(entity));
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (state == EntityCollisionHelper.STATE_EXIT)
            return;
        if (collision.Other.IsFrost())
        {
            FreezeStain(collision.Entity);
        }
        else if (collision.Other.IsFire())
        {
            MeltStain(collision.Entity);
            Disappear(collision.Entity);
        }
    }

    /// <summary>A drop on a puddle makes it last; elsewhere it makes a new one.</summary>
    public static Entity? UpdateStain(LevelEngine level, Vector3 position, Entity? spawner)
    {
        if (FindStainAtPosition(level, position) is not { } stain || !stain.ExistsAndAlive())
            return level.Spawn(VanillaEffectID.waterStain, position, spawner);
        stain.Timeout = stain.GetMaxTimeout();
        return stain;
    }

    public static Entity? FindStainAtPosition(LevelEngine level, Vector3 position)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var resultsBuffer);
        var bounds = GetDetectionBounds(level, position);
        level.OverlapBoxNonAlloc(bounds.Center, bounds.Extents * 2, OverlapParams.AnyFaction(EntityCollisionHelper.MASK_EFFECT), resultsBuffer);
        foreach (var collider in resultsBuffer)
        {
            if (collider.Entity.IsEntityOf(VanillaEffectID.waterStain) && !IsDisappearing(collider.Entity))
                return collider.Entity;
        }
        return null;
    }

    public static Bounds GetDetectionBounds(LevelEngine level, Vector3 position)
    {
        var size = level.Content.GetEntityDefinition(VanillaEffectID.waterStain)?.GetSize() ?? defaultSize;
        // The default width of 32 gives 8, so a drop must land close to the puddle to refresh it,
        // while the tall box makes its height matter little.
        return new Bounds(position, new Vector3(size.X / 4, DETECTION_HEIGHT, size.Z / 4));
    }

    public static bool IsStainFrozen(Entity stain) => stain.HasBuff<WaterStainFrozenBuff>();
    /// <summary>
    /// Reuses the present buff, so repeated frost restarts its time and doesn't stack.
    /// </summary>
    public static void FreezeStain(Entity stain) =>
        WaterStainFrozenBuff.ResetTimeout(stain.GetFirstBuff<WaterStainFrozenBuff>() ?? stain.AddBuff<WaterStainFrozenBuff>());
    public static void MeltStain(Entity stain) => stain.RemoveBuffs<WaterStainFrozenBuff>();
    /// <summary>
    /// Min keeps a puddle that is already fading from being lengthened.
    /// </summary>
    public static void Disappear(Entity stain) => stain.Timeout = Math.Min(stain.Timeout, Ticks.FromSeconds(MAX_FADE_SECONDS));
    /// <summary>
    /// The bound is inclusive, so this holds at once after Disappear.
    /// </summary>
    public static bool IsDisappearing(Entity stain) => stain.Timeout <= Ticks.FromSeconds(MAX_FADE_SECONDS);
}

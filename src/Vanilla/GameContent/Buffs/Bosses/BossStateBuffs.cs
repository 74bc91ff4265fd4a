/*
 * Defines buffs that hold a boss in a special condition, such as hidden, falling or out of reach,
 * for as long as they are on it. Most work by modifiers alone, set up in the constructor. Those
 * that must not collide derive from UntouchableBuff, which adds the collision flag and leaves the
 * rest to them. Two do more: the fall buff listens for the water callback to make a splash, and
 * the gap buff shrinks the shadow on each update.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

// Each belongs to one state of its boss, which adds and removes it.

/// <summary>Cannot be touched.</summary>
public abstract class UntouchableBuff : BuffDefinition
{
    /// <summary>
    /// BitOr adds the no-collision flag and keeps the other detection bits. It does not make the
    /// entity invincible, so subclasses that need this add it themselves.
    /// </summary>
    protected UntouchableBuff(string nsp, string name, int priority) : base(nsp, name) => AddModifier(new IntModifier(
        EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, priority));
}

[AutoBuffDefinition(VanillaBuffNames.Boss.frankensteinTransforming)]
public class FrankensteinTransformingBuff : UntouchableBuff
{
    /// <summary>
    /// Invisible and without collisions, but not invincible by this buff.
    /// </summary>
    public FrankensteinTransformingBuff(string nsp, string name) : base(nsp, name, 1000) =>
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Boss.nightmareaperEnraged)]
public class NightmareaperEnragedBuff : BuffDefinition
{
    /// <summary>
    /// Hidden and invincible, yet collisions stay on, as this does not derive from UntouchableBuff.
    /// </summary>
    public NightmareaperEnragedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}

/// <summary>Falls into the lake.</summary>
[AutoBuffDefinition(VanillaBuffNames.Boss.nightmareaperFall)]
public class NightmareaperFallBuff : BuffDefinition
{
    public NightmareaperFallBuff(string nsp, string name) : base(nsp, name)
    {
        // Water and air both have to remove the boss, so that the fall ends in either; the added
        // gravity of 1 pulls it down.
        AddModifier(new IntModifier(VanillaEntityProps.WATER_INTERACTION, IntegerOperator.Set, WaterInteraction.REMOVE, 0));
        AddModifier(new IntModifier(VanillaEntityProps.AIR_INTERACTION, IntegerOperator.Set, AirInteraction.REMOVE, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Add, 1, 0));
        // The filter lets through only removals by water, so the splash does not come from other
        // water interactions.
        AddTrigger(
            VanillaLevelCallbacks.POST_WATER_INTERACTION, static (param, _) => Splash(param.entity), 0, CallbackFilter.Of(WaterInteraction.ACTION_REMOVE));
    }

    private static void Splash(Entity entity)
    {
        // The callback is the level's and tells of other entities too, so those without the buff
        // are passed over.
        if (entity.HasBuff<NightmareaperFallBuff>())
            entity.Spawn(VanillaEffectID.nightmareaperSplash, entity.Position);
    }
}

[AutoBuffDefinition(VanillaBuffNames.Boss.dazizFabric)]
public class DazizFabricBuff : UntouchableBuff
{
    private const int LATE = 1000;

    public DazizFabricBuff(string nsp, string name) : base(nsp, name, LATE)
    {
        // Set replaces the damping on all three axes, and the late priority is there to put it
        // after modifiers at 0.
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, Vector3.One, LATE));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}

/// <summary>Slips away into a gap, and her shadow with her.</summary>
[AutoBuffDefinition(VanillaBuffNames.Boss.dazizGap)]
public class DazizGapBuff : UntouchableBuff
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SHADOW_SCALE = new("ShadowScale");

    /// <summary>
    /// The counter stops at 40, well after the shadow is gone at 20.
    /// </summary>
    private const int MAX_TIME = 40;
    private const float SHADOW_TIME = 20;

    public DazizGapBuff(string nsp, string name) : base(nsp, name, 1000)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // The factor is read from the buff's property, so what PostUpdate writes there changes the
        // shadow without a new modifier.
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SHADOW_SCALE, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Capped, so the counter does not grow for as long as the buff stays.
        var time = Math.Min(buff.GetProperty(PROP_TIME) + 1, MAX_TIME);
        buff.SetProperty(PROP_TIME, time);
        // SHADOW_TIME is a float, which keeps the division from rounding down: time 5 gives 0.75,
        // 10 gives 0.5 and 20 gives 0. From 21 to 40 the result would be negative, so it is
        // clamped.
        buff.SetProperty(PROP_SHADOW_SCALE, Vector3.One * Math.Clamp(1 - time / SHADOW_TIME, 0, 1));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantInactive)]
public class TheGiantInactiveBuff : UntouchableBuff
{
    public TheGiantInactiveBuff(string nsp, string name) : base(nsp, name, 0)
    {
        // A factor of 0 brings any scale to nothing, while Set would be needed to give a fixed
        // size.
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, Vector3.Zero, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.SHADOW_HIDDEN, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantBlipper)]
public class TheGiantBlipperBuff : BuffDefinition
{
    /// <summary>
    /// Set ignores the size the entity had and makes it 240 on each axis.
    /// </summary>
    public TheGiantBlipperBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Set, Vector3.One * 240, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantBlipperKilled)]
public class TheGiantBlipperKilledBuff : UntouchableBuff
{
    /// <summary>
    /// Gone from sight and reach, but this buff does not hide the shadow as TheGiantInactiveBuff
    /// does.
    /// </summary>
    public TheGiantBlipperKilledBuff(string nsp, string name) : base(nsp, name, 0)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, Vector3.Zero, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantPhase3)]
public class TheGiantPhase3Buff : BuffDefinition
{
    /// <summary>
    /// A maximum of 1000 becomes 400.
    /// </summary>
    public TheGiantPhase3Buff(string nsp, string name) : base(nsp, name) => AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.4f, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantSnake)]
public class TheGiantSnakeBuff : BuffDefinition
{
    public TheGiantSnakeBuff(string nsp, string name) : base(nsp, name)
    {
        // Size and shadow are set outright, so they do not depend on the values of the boss's
        // other forms.
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Set, Vector3.One * 80, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_OFFSET, NumberOperator.Set, Vector3.Zero, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Set, Vector3.One * 2, 0));
    }
}

[AutoBuffDefinition("locked_chest_invincible")]
public class LockedChestInvincibleBuff : UntouchableBuff
{
    /// <summary>
    /// Collisions, damage and sight are each switched off by a modifier of their own; none of them
    /// implies the others.
    /// </summary>
    public LockedChestInvincibleBuff(string nsp, string name) : base(nsp, name, 0)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
    }
}

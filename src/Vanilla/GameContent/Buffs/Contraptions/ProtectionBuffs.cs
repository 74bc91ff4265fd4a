/*
 * Guards contraptions in several ways: plain invincibility, a refusal of explosion damage,
 * loyalty, or more health. Most of the classes work through modifiers set up in the constructor
 * and keep no state. The iron curtain runs its own countdown in PostAdd and PostUpdate, and
 * StoneShieldProtected answers a damage callback instead of changing a property. BusyBuff is the
 * shared base for contraptions in the midst of an action.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamKeyShield)]
public class DreamKeyShieldBuff : BuffDefinition
{
    public DreamKeyShieldBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.dreamKeyShield, VanillaModelID.dreamKeyShield);
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamButterflyShield)]
public class DreamButterflyShieldBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    /// <summary>
    /// Handed to the base constructor as the starting time; DreamKeyShieldBuff above has the same
    /// effects but no time limit.
    /// </summary>
    private const int TIME = 90;

    public DreamButterflyShieldBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.dreamKeyShield, VanillaModelID.dreamKeyShield);
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}

/// <summary>Nobody talks it over in the light.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.glowstoneProtected)]
public class GlowstoneProtected : BuffDefinition
{
    public GlowstoneProtected(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(VanillaEntityProps.LOYAL, true, 0));
}

/// <summary>No explosion reaches behind the stone.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.stoneShieldProtected)]
public class StoneShieldProtected : BuffDefinition
{
    /// <summary>
    /// A low number, to put the refusal ahead of damage handlers with higher ones.
    /// </summary>
    private const int EARLY = -100;

    public StoneShieldProtected(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage, EARLY);

    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        // The callback comes for entities without the shield as well, so the bearer has to be
        // checked here. Damage without the explosion effect passes untouched, and false as the
        // final value calls the hit off.
        if (param.input.HasEffect(VanillaDamageEffects.EXPLOSION) && param.input.Entity.HasBuff<StoneShieldProtected>())
            result.SetFinalValue(false);
    }
}

/// <summary>Red iron: nothing hurts it for five seconds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.ironCurtain)]
public class IronCurtainBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_TINT = new("Tint");

    /// <summary>
    /// At the 30 frames a second that the five seconds above imply, this is 150 frames.
    /// </summary>
    internal const int TIME = 150;

    private const float PULSE_TIME = 15;

    public IronCurtainBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // The tint is read from the buff's property, so PostUpdate can change it without touching
        // the modifier.
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // The countdown must be filled before the first PostUpdate, which removes the buff as soon
        // as nothing remains.
        buff.SetProperty(PROP_TIMEOUT, TIME);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        // The float PULSE_TIME keeps the fraction, giving one pulse in 15 frames. Red is 0.75 when
        // the time left is a multiple of 15 and sinks towards 0.25 in between, while green and
        // blue stay at 0.
        buff.SetProperty(PROP_TINT, new Color(0.25f * MathF.Cos(remaining / PULSE_TIME * MathF.Tau) + 0.5f, 0, 0));
        if (remaining <= 0)
            buff.Remove();
    }
}

/// <summary>Cannot be hurt or put to sleep while it does its one trick.</summary>
public abstract class BusyBuff : BuffDefinition
{
    /// <summary>
    /// Subclasses inherit both modifiers through this constructor, so a change here reaches the
    /// magichest and the mine TNT alike.
    /// </summary>
    protected BusyBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // Invincibility concerns damage; being deactivated is a separate property and has to be
        // barred on its own.
        AddModifier(new BooleanModifier(VanillaEntityProps.CAN_DEACTIVE, false, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.magichestInvincible)]
public class MagichestInvincibleBuff(string nsp, string name) : BusyBuff(nsp, name);

[AutoBuffDefinition(VanillaBuffNames.Contraption.mineTNTInvincible)]
public class MineTNTInvincibleBuff(string nsp, string name) : BusyBuff(nsp, name);

[AutoBuffDefinition(VanillaBuffNames.Contraption.devourerInvincible)]
public class DevourerInvincibleBuff : BuffDefinition
{
    public DevourerInvincibleBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // Set with an empty array clears the layers instead of adding to them, so the bearer
        // occupies none while this lasts.
        AddModifier(new NamespaceIDArrayModifier(LogicEntityProps.GRID_LAYERS, SetOperator.Set, [], 0));
    }
}

/// <summary>A coat of netherite.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.obsidianArmor)]
public class ObsidianArmorBuff : BuffDefinition
{
    public ObsidianArmorBuff(string nsp, string name) : base(nsp, name)
    {
        // A factor on the bearer's own maximum: 300 becomes 750.
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 2.5f, 0));
        AddModifier(new NamespaceIDModifier(VanillaContraptionProps.FRAGMENT_ID, SetOperator.Set, VanillaFragmentID.obsidianArmor, 0));
    }
}

namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Looks and sounds like long ago.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.ancientEgypt)]
public class AncientEgyptBuff : TimerBuffDefinition
{
    public const int MAX_TIMEOUT = 900;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public AncientEgyptBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, MAX_TIMEOUT)
    {
        AddModifier(new BooleanModifier(LogicLevelProps.MUSIC_LOW_QUALITY, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.GRAPHICS_DOWNGRADE, true, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Level.superRecharge)]
public class SuperRechargeBuff : TimerBuffDefinition
{
    public const int MAX_TIMEOUT = 900;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public SuperRechargeBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, MAX_TIMEOUT) =>
        AddModifier(new FloatModifier(EngineLevelProps.RECHARGE_SPEED, NumberOperator.Multiply, 2, 0));
}

/// <summary>The sword slips from a numb hand.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.swordParalyzed)]
public class SwordParalyzedBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 45;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public SwordParalyzedBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT) =>
        AddModifier(new BooleanModifier(LogicLevelProps.KEEP_HELD_ITEM_IN_SCREEN, true, 0));
}

/// <summary>Old hands: neither pickaxe nor starshard for a minute.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.nightmareDecrepify)]
public class NightmareDecrepifyBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 1800;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public NightmareDecrepifyBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
    {
        AddModifier(new NamespaceIDModifier(LogicLevelProps.PICKAXE_DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.decrepify, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.PICKAXE_DISABLE_ICON, true, 0));
        AddModifier(new NamespaceIDModifier(LogicLevelProps.STARSHARD_DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.decrepify, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.STARSHARD_DISABLE_ICON, true, 0));
    }
}

namespace Lumo.Vanilla.GameContent.Buffs.Levels;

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

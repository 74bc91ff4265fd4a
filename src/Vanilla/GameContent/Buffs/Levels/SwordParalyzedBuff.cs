/*
 * Forces KEEP_HELD_ITEM_IN_SCREEN to true for a countdown of 45, which the base class keeps in the
 * property the constructor hands it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The sword slips from a numb hand.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.swordParalyzed)]
public class SwordParalyzedBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 45;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public SwordParalyzedBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT) =>
        AddModifier(new BooleanModifier(LogicLevelProps.KEEP_HELD_ITEM_IN_SCREEN, true, 0));
}

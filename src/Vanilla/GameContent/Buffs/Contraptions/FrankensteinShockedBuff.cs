/*
 * Freezes the bearer's AI and shows a short circuit with static particles until a countdown ends.
 * No default time is passed to the base class, so whoever adds the buff must set PROP_TIMEOUT.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Short-circuited.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.frankensteinShocked)]
public class FrankensteinShockedBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public FrankensteinShockedBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.shortCircuit, VanillaModelID.shortCircuit);
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.staticParticles, VanillaModelID.staticParticles);
    }

    protected override void Update(Buff buff, int remaining)
    {
        // Replaces the base Update without calling it, so removal rests on this test, which also
        // clears the effects early from a dead bearer.
        if (remaining <= 0 || !buff.GetEntity().ExistsAndAlive())
            buff.Remove();
    }
}

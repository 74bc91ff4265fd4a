/*
 * Makes a carrier invisible and invincible, and no target for what the player holds; each takes
 * its own flag, as hiding alone stops neither.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>A carrier hides under its passenger.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.carryingOther)]
public class CarryingOtherBuff : BuffDefinition
{
    public CarryingOtherBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.NO_HELD_TARGET, true, 0));
    }
}

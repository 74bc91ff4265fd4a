/*
 * Mirrors its bearer horizontally; WickedHermitWarpBuff adds it at the moment of the warp.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.wickedHermitWarpped)]
public class WickedHermitWarppedBuff : BuffDefinition
{
    public WickedHermitWarppedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(EngineEntityProps.FLIP_X, true, 0));
}

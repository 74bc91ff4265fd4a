/*
 * Sets the projectile's faction to neutral while the buff is on it; Set replaces the old faction
 * without changing it underneath.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Projectiles;

/// <summary>Has turned against both sides.</summary>
[AutoBuffDefinition(VanillaBuffNames.Projectile.invertedMirror)]
public class InvertedMirrorBuff : BuffDefinition
{
    public InvertedMirrorBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(EngineEntityProps.FACTION, IntegerOperator.Set, VanillaFactions.NEUTRAL, 0));
}

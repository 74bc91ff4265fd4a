/*
 * Weakens an enemy for a time by halving its attack speed and multiplying its damage by 0, with
 * particles at its centre to show it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Bites without teeth.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.enemyWeakness)]
public class EnemyWeaknessBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    /// <summary>
    /// The countdown is kept on the buff in PROP_TIMEOUT; no length is passed to the base here.
    /// </summary>
    public EnemyWeaknessBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 0, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.weaknessParticles, VanillaModelID.weaknessParticles);
    }
}

/*
 * Gives shells their shared base: the constructor stores sound and slice or fire flags as
 * properties, and EvaluateDamage applies the factors by damage effect.
 */
namespace Lumo.Vanilla.GameContent.Shells;

/// <summary>What a body or an armor is made of: how a hit sounds, and what hurts more or less.</summary>
public abstract class VanillaShell : ShellDefinition
{
    /// <summary>
    /// Empty for shells that pass no factors, and then the loop in EvaluateDamage does nothing.
    /// </summary>
    private readonly (NamespaceID Effect, float Factor)[] damageFactors;

    protected VanillaShell(
        string nsp,
        string name,
        NamespaceID hitSound,
        bool sliceCritical = false,
        bool blocksSlice = false,
        bool blocksFire = false,
        params (NamespaceID Effect, float Factor)[] damageFactors)
        : base(nsp, name)
    {
        this.damageFactors = damageFactors;
        SetProperty(VanillaShellProps.HIT_SOUND, hitSound);
        SetProperty(VanillaShellProps.SLICE_CRITICAL, sliceCritical);
        SetProperty(VanillaShellProps.BLOCKS_SLICE, blocksSlice);
        SetProperty(VanillaShellProps.BLOCKS_FIRE, blocksFire);
    }

    public override void EvaluateDamage(DamageInput damageInfo)
    {
        base.EvaluateDamage(damageInfo);
        foreach (var (effect, factor) in damageFactors)
        {
            // Factors multiply together when a hit has several listed effects: two factors of 2
            // make it four times as strong.
            if (damageInfo.HasEffect(effect))
                damageInfo.Multiply(factor);
        }
    }
}

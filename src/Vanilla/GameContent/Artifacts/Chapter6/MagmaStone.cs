/*
 * Raises fire damage against hostile entities by half for each copy in the level, before the
 * damage is taken.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter6;

/// <summary>Makes fire hotter.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.magmaStone)]
public class MagmaStone : GlowingArtifact
{
    private const float BONUS = 0.5f;

    public MagmaStone(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamageCallback, Priorities.LAST);

    private void PreEntityTakeDamageCallback(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        // The bonuses add up and do not compound: two copies give 1 + 0.5 * 2 = 2, and no copy
        // gives 1, which changes nothing.
        if (param.input.HasEffect(VanillaDamageEffects.FIRE) && param.input.Entity.IsHostileEntity())
            param.input.Multiply(1 + BONUS * param.input.Entity.Level.GetCopies(this).Count());
    }
}

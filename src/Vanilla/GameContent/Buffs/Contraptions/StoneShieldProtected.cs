namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>No explosion reaches behind the stone.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.stoneShieldProtected)]
public class StoneShieldProtected : BuffDefinition
{
    public StoneShieldProtected(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage, Priorities.EARLY);

    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        if (param.input.HasEffect(VanillaDamageEffects.EXPLOSION) && param.input.Entity.HasBuff<StoneShieldProtected>())
            result.SetFinalValue(false);
    }
}

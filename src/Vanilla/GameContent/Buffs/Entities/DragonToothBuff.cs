/*
 * Multiplies incoming damage by two for each of these buffs on the entity hit. The buffs hold no
 * state; the trigger counts them at the moment of the hit.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Each of them doubles what hurts.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.dragonTooth)]
public class DragonToothBuff : BuffDefinition
{
    public const float DAMAGE_MULTIPLIER = 2;

    public static readonly NamespaceID modelKey = VanillaModelKeys.vulnerable;

    public DragonToothBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, modelKey, VanillaModelID.vulnerable);
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage, Priorities.LAST);
    }

    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        var count = param.input.Entity.GetBuffCount<DragonToothBuff>();
        // The power covers all the buffs at once, so three of them turn 20 damage into 160.
        // Multiplying once per buff as well would count them twice.
        if (count > 0)
            param.input.Multiply(MathF.Pow(DAMAGE_MULTIPLIER, count));
    }
}

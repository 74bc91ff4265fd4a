/*
 * Takes an armor through a hit: TakeDamage asks the callbacks, lets the shell evaluate the input,
 * lowers the health and records the result, then destroys the armor if need be and tells the
 * callbacks. The answers and ApplyAmount are shared with the body's path in VanillaEntityExt.
 * Spikes ask the armor's behaviours instead.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaArmorExt
{
    public static ArmorDamageResult? TakeDamage(this Armor armor, DamageInput input)
    {
        if (!Armor.Exists(armor))
            return null;

        var shell = armor.GetShellDefinition();
        var result = new ArmorDamageResult(input, armor, shell);
        switch (armor.PreArmorTakeDamage(input, result))
        {
            // Cancelled gives no result at all, not applied gives one that ApplyAmount has not
            // filled. Both leave the health alone.
            case VanillaEntityExt.DAMAGE_CANCELLED:
                return null;
            case VanillaEntityExt.DAMAGE_NOT_APPLIED:
                return result;
        }

        // Must come before the amount is read, as the shell works on the input itself.
        shell?.EvaluateDamage(input);
        var healthBefore = armor.Health;
        if (input.Amount > 0)
            armor.Health -= input.Amount;
        result.ApplyAmount(input.Amount, healthBefore, armor.Health);
        // Fatal needs health above zero before the hit, so an armor already at zero is not
        // destroyed again here.
        if (result.Fatal)
            armor.Destroy(new ArmorDestroyInfo(armor.Owner, armor, armor.Slot, input.Effects, input.Source, result));
        if (result.HasDamageAmount())
            armor.PostArmorTakeDamage(result);
        return result;
    }

    public static int PreArmorTakeDamage(this Armor armor, DamageInput input, ArmorDamageResult result)
    {
        var answer = CallbackResult.Rent(VanillaEntityExt.DAMAGE_APPLIED);
        armor.Level.Triggers.RunCallbackWithResultFiltered(
            VanillaLevelCallbacks.PRE_ARMOR_TAKE_DAMAGE, new(input, armor, result), answer, armor.Definition.GetID());
        // Read before the rented result goes back, since it must not be used afterwards.
        var applied = answer.GetValue<int>();
        answer.GiveBack();
        return applied;
    }

    public static void PostArmorTakeDamage(this Armor armor, ArmorDamageResult result) =>
        armor.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_ARMOR_TAKE_DAMAGE, new(result), armor.Definition.GetID());

    /// <summary>
    /// Runs each behaviour that agrees, not only the first; one is enough for true.
    /// </summary>
    public static bool TryDestroyBySpikes(this Armor armor, Entity source)
    {
        var destroyed = false;
        foreach (var behaviour in armor.Definition.GetBehaviours<IDestroyBySpikesArmorBehaviour>())
        {
            if (!behaviour.CanBeDestroyedBySpikes(armor, source))
                continue;
            behaviour.DestroyBySpikes(armor, source);
            destroyed = true;
        }

        return destroyed;
    }
}

/*
 * Heals an entity's body or its armor and reports how much really arrived. The different entry
 * points end in Heal(HealInput), which asks the PRE_ENTITY_HEAL callbacks, raises the health up to
 * its maximum and then runs POST_ENTITY_HEAL. The HealEffects variants also add the result to the
 * entity's tick healing, from which FragmentExt feeds the particles.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaEntityExt
{
    public static HealOutput? Heal(this Entity entity, float amount, Entity? source) =>
        entity.HealSourced(amount, source is null ? null : new EntitySourceReference(source));
    public static HealOutput? HealSourced(this Entity entity, float amount, ILevelSourceReference? source) =>
        Heal(new HealInput(amount, entity, source));

    /// <summary>Heals, and shows it.</summary>
    public static HealOutput? HealEffects(this Entity entity, float amount, Entity? source) =>
        entity.HealEffectsSourced(amount, source is null ? null : new EntitySourceReference(source));
    public static HealOutput? HealEffectsSourced(this Entity entity, float amount, ILevelSourceReference? source)
    {
        var output = entity.HealSourced(amount, source);
        // A null output does not match, so a refused heal shows nothing. Armor healing counts here
        // too.
        if (output is { RealAmount: >= 0 })
            entity.AddTickHealing(output.RealAmount);
        return output;
    }

    /// <summary>Null when nothing was healed: the dead stay dead, and anybody may refuse.</summary>
    public static HealOutput? Heal(HealInput input)
    {
        // The callbacks are asked before the amount is checked, so they also run for a heal of
        // zero on a living entity.
        if (input.Entity is null || input.Entity.IsDead || !PreHeal(input) || input.Amount <= 0)
            return null;
        // A heal meant for armor goes to the body if there is no armor.
        var output = input is { ToArmor: true, Armor: { } armor } ? ArmorHeal(armor, input) : BodyHeal(input);
        PostHeal(output);
        return output;
    }

    public static bool PreHeal(HealInput input)
    {
        // Starts as true, so the heal goes ahead unless a callback sets it otherwise.
        var result = new CallbackResult(true);
        input.Entity.Level.Triggers.RunCallbackWithResult(VanillaLevelCallbacks.PRE_ENTITY_HEAL, new(input), result);
        return result.GetValue<bool>();
    }

    public static HealOutput BodyHeal(HealInput input)
    {
        var entity = input.Entity;
        var before = entity.Health;
        // RealAmount is measured from the health before and after. At 90 of 100, a heal of 30
        // gives an Amount of 30 but a RealAmount of 10; at 120 of 100 it gives 0.
        entity.Health = GetHealedHealth(before, entity.GetMaxHealth(), input.Amount);
        return new HealOutput(entity, input.Source)
        {
            OriginalAmount = input.OriginalAmount,
            Amount = input.Amount,
            RealAmount = entity.Health - before,
        };
    }

    public static HealOutput ArmorHeal(Armor armor, HealInput input)
    {
        var before = armor.Health;
        armor.Health = GetHealedHealth(before, armor.GetMaxHealth(), input.Amount);
        // The output names the armor's owner as the entity, and PostHeal reaches the level through
        // it.
        return new HealOutput(armor.Owner, input.Source)
        {
            OriginalAmount = input.OriginalAmount,
            Amount = input.Amount,
            RealAmount = armor.Health - before,
            Armor = armor,
            ToArmor = true,
        };
    }

    public static void PostHeal(HealOutput output) =>
        output.Entity.Level.Triggers.RunCallback(VanillaLevelCallbacks.POST_ENTITY_HEAL, new(output));

    // Health above the maximum is left as it is.
    private static float GetHealedHealth(float health, float maxHealth, float amount) =>
        maxHealth > health ? MathF.Min(health + amount, maxHealth) : health;
}

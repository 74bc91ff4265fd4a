/*
 * Limits damage by a running total kept in the entity's properties. PreTakeDamage cuts a blow to
 * the room left under the maximum, PostTakeDamage adds what was dealt, and Update lets the total
 * sink, which makes room again.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Nobody beats a boss in one blow: what it takes in a short time is limited.</summary>
[AutoEntityBehaviourDefinition("boss_resistance")]
public class BossResistance(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    [EntityPropertyRegistry("boss_resistance")]
    public static readonly VanillaEntityPropertyMeta<float> PROP_CURRENT_DAMAGE_AMOUNT = new("current_damage_amount");
    [EntityPropertyRegistry("boss_resistance")]
    public static readonly VanillaEntityPropertyMeta<float> PROP_MAX_DAMAGE_AMOUNT = new("max_damage_amount", 600f);
    /// <summary>
    /// Taken off the total per update: at 40, a full total of 600 needs 15 updates to reach zero.
    /// </summary>
    [EntityPropertyRegistry("boss_resistance")]
    public static readonly VanillaEntityPropertyMeta<float> PROP_DECAY = new("decay", 40f);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Stops at zero, so a quiet spell cannot save up room beyond the maximum.
        SetCurrentDamageAmount(entity, MathF.Max(GetCurrentDamageAmount(entity) - GetDecay(entity), 0));
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        if (input.HasEffect(VanillaDamageEffects.BYPASS_BOSS_ARMOR))
            return;
        var max = GetMaxDamageAmount(input.Entity);
        // The total is held between 0 and max before subtracting. With max 600 and a total of 450,
        // 150 is allowed: a blow of 200 is cut to 150, one of 100 passes whole. A full total
        // allows 0.
        var allowed = MathF.Max(max - MathF.Min(MathF.Max(GetCurrentDamageAmount(input.Entity), 0), max), 0);
        if (input.Amount > allowed)
            input.SetAmount(allowed);
    }

    public override void PostTakeDamage(DamageOutput output)
    {
        base.PostTakeDamage(output);
        foreach (var result in output.GetAllResults())
        {
            if (result.HasEffect(VanillaDamageEffects.BYPASS_BOSS_ARMOR))
                break;
            // Counts the amounts in the results, not the amount that came in: results of 100 and
            // 50 add 150.
            SetCurrentDamageAmount(result.Entity, GetCurrentDamageAmount(result.Entity) + result.Amount);
        }
    }

    public static float GetCurrentDamageAmount(Entity entity) => entity.GetProperty(PROP_CURRENT_DAMAGE_AMOUNT);
    public static void SetCurrentDamageAmount(Entity entity, float value) => entity.SetProperty(PROP_CURRENT_DAMAGE_AMOUNT, value);
    public static float GetMaxDamageAmount(Entity entity) => entity.GetProperty(PROP_MAX_DAMAGE_AMOUNT);
    public static void SetMaxDamageAmount(Entity entity, float value) => entity.SetProperty(PROP_MAX_DAMAGE_AMOUNT, value);
    public static float GetDecay(Entity entity) => entity.GetProperty(PROP_DECAY);
    public static void SetDecay(Entity entity, float value) => entity.SetProperty(PROP_DECAY, value);
}

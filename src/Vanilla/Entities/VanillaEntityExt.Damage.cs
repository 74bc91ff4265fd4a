/*
 * Turns a DamageInput into a DamageOutput, which holds separate results for shield, armor and
 * body. The short overloads only build the input and end in TakeDamage(DamageInput). Body and
 * armor are hurt by the same pattern: callbacks may stop the hit, the shell evaluates the input,
 * the health falls, ApplyAmount records it and further callbacks follow. A null result means that
 * this part was not hit or that its hit was cancelled.
 */
namespace Lumo.Vanilla.Entities;

// The road of every hit: refusals first, then the shield it was aimed at, or the main armor, or the body.
public static partial class VanillaEntityExt
{
    public static DamageOutput TakeDamage(
        this Entity entity, float amount, DamageEffectList effects, Entity source, NamespaceID? armorSlot = null) =>
        entity.TakeDamageSourced(amount, effects, new EntitySourceReference(source), armorSlot);

    public static DamageOutput TakeDamageNoSource(
        this Entity entity, float amount, DamageEffectList effects, NamespaceID? armorSlot = null) =>
        entity.TakeDamageSourced(amount, effects, null, armorSlot);

    public static DamageOutput TakeDamageSourced(
        this Entity entity, float amount, DamageEffectList effects, ILevelSourceReference? source, NamespaceID? armorSlot = null) =>
        TakeDamage(new DamageInput(amount, effects, entity, source, armorSlot));

    public static DamageOutput TakeDamage(DamageInput input)
    {
        var entity = input.Entity;
        var output = new DamageOutput(entity);
        // PreTakeDamage comes last because it runs callbacks, which an invincible or dead entity
        // must not set off.
        if (entity.IsInvincible() || entity.IsDead || !PreTakeDamage(input, output))
            return output;

        if (input.ShieldTarget is { } slot && NamespaceID.IsValid(slot))
        {
            // A blow at a shield never falls through to the body.
            var shield = entity.GetArmorAtSlot(slot);
            if (Armor.Exists(shield) && !shield.IsIgnored())
            {
                output.ShieldResult = shield.TakeDamage(input);
                output.ShieldTarget = slot;
            }
        }
        else
        {
            var armor = entity.GetMainArmor();
            // Without usable armor, or with IGNORE_ARMOR, the whole hit goes to the body and
            // ArmorResult is left unset.
            if (!Armor.Exists(armor) || armor.IsIgnored() || input.HasEffect(VanillaDamageEffects.IGNORE_ARMOR))
                output.BodyResult = BodyTakeDamage(input);
            else
                ArmoredTakeDamage(armor, input, output);
        }

        // Runs even if nothing was hurt, for instance when the shield aimed at is gone.
        // PostTakeDamage needs a damage amount.
        ApplyDamageSpecialEffects(output);
        if (output.HasDamageAmount())
            PostTakeDamage(output);
        return output;
    }

    /// <summary>Lights up the body that was hurt.</summary>
    public static void BlinkBody(this DamageOutput output)
    {
        if (output.BodyResult is { Amount: > 0 } body && !body.HasEffect(VanillaDamageEffects.NO_DAMAGE_BLINK))
            body.Entity.DamageBlink();
    }

    public static bool PreTakeDamage(DamageInput input, DamageOutput output)
    {
        if (input.Entity is not { } entity)
            return false;
        var result = CallbackResult.Rent(true);
        entity.Definition.PreTakeDamage(input, result);
        // The definition is asked first. If it requests a break, the level's callbacks are skipped
        // and its answer stands.
        if (!result.IsBreakRequested)
        {
            entity.Level.Triggers.RunCallbackWithResultFiltered(
                VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, new(input, output), result, CallbackFilter.Of(entity.Type));
        }

        var isAllowed = result.GetValue<bool>();
        result.GiveBack();
        return isAllowed;
    }

    /// <summary>
    /// The body is hurt along with the armor, or takes what a broken armor left over, or is spared,
    /// depending on the effects. When both are hurt, the body gets the same input that the armor's
    /// shell has already evaluated.
    /// </summary>
    public static void ArmoredTakeDamage(Armor armor, DamageInput input, DamageOutput output)
    {
        output.ArmorResult = armor.TakeDamage(input);
        if (input.HasEffect(VanillaDamageEffects.DAMAGE_BOTH_ARMOR_AND_BODY))
        {
            output.BodyResult = BodyTakeDamage(input);
            return;
        }

        // The armor is looked up again, since the hit may just have destroyed it. While one
        // stands, the body is spared.
        if (!input.HasEffect(VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN) || Armor.Exists(input.Entity.GetMainArmor()))
            return;
        // A hit of 100 on an armor with 30 health spends 30, so 70 go on to the body. They travel
        // in a new input, and the first one keeps its amount.
        var rest = input.Amount - (output.ArmorResult?.SpendAmount ?? 0);
        if (rest > 0)
            output.BodyResult = BodyTakeDamage(new DamageInput(rest, input.Effects, input.Entity, input.Source, null));
    }

    /// <summary>
    /// Null means cancelled. A result alone does not prove a wound, since a hit that was not
    /// applied returns one too.
    /// </summary>
    public static BodyDamageResult? BodyTakeDamage(DamageInput input)
    {
        var entity = input.Entity;
        var shell = entity.GetShellDefinition();
        var result = new BodyDamageResult(input, shell);
        switch (PreBodyTakeDamage(entity, input, result))
        {
            case DAMAGE_CANCELLED:
                return null;
            case DAMAGE_NOT_APPLIED:
                return result;
        }

        // Must come before the amount is used, as the shell works on the input itself.
        shell?.EvaluateDamage(input);
        var healthBefore = entity.Health;
        // Zero or less leaves the health alone, so a negative amount cannot heal.
        if (input.Amount > 0)
            entity.Health -= input.Amount;
        result.ApplyAmount(input.Amount, healthBefore, entity.Health);
        // Looks at the health and not at Fatal, so a body that came in with none left dies even
        // from an amount of zero. The callbacks of PostBodyTakeDamage run after the death.
        if (entity.Health <= 0)
            entity.Die(input.Effects ?? new DamageEffectList(), input.Source, result.GetValues());
        if (result.HasDamageAmount())
            PostBodyTakeDamage(entity, result);
        return result;
    }

    public static int PreBodyTakeDamage(Entity entity, DamageInput input, BodyDamageResult result)
    {
        // Applied is the answer if no callback gives another. The value is read before the rented
        // result goes back.
        var answer = CallbackResult.Rent(DAMAGE_APPLIED);
        entity.Level.Triggers.RunCallbackWithResultFiltered(
            VanillaLevelCallbacks.PRE_BODY_TAKE_DAMAGE, new(input, result), answer, entity.GetDefinitionID());
        var applied = answer.GetValue<int>();
        answer.GiveBack();
        return applied;
    }

    /// <summary>
    /// Filtered by definition ID, while the callbacks for the whole hit are filtered by entity
    /// type.
    /// </summary>
    public static void PostBodyTakeDamage(Entity entity, BodyDamageResult result) =>
        entity.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_BODY_TAKE_DAMAGE, new(result), entity.GetDefinitionID());

    public static void ApplyDamageSpecialEffects(DamageOutput output) => output.Entity.Level.Triggers.RunCallbackFiltered(
        VanillaLevelCallbacks.APPLY_DAMAGE_SPECIAL_EFFECTS, new(output), CallbackFilter.Of(output.Entity.Type));

    public static void PostTakeDamage(DamageOutput output)
    {
        var entity = output.Entity;
        // The definition hears of the hit before the level's callbacks do.
        entity.Definition.PostTakeDamage(output);
        entity.Level.Triggers.RunCallbackFiltered(
            VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, new(output), CallbackFilter.Of(entity.Type));
    }

    public static Armor? GetMainArmor(this Entity entity) => entity.GetArmorAtSlot(LogicArmorSlots.main);
    public static Armor EquipMainArmor(this Entity entity, NamespaceID armorID) => entity.EquipArmorTo(LogicArmorSlots.main, armorID);

    /// <summary>Whether what was hit keeps fire out.</summary>
    public static bool WillDamageBlockFire(this DamageOutput? output) =>
        output is not null && output.GetAllResults().Any(static result => result.ShellDefinition?.BlocksFire() == true);

    // The answers of the callbacks before armor and body are hurt.
    internal const int DAMAGE_CANCELLED = 0;
    internal const int DAMAGE_APPLIED = 1;
    /// <summary>
    /// Leaves the health alone like a cancelled hit, but the caller still gets the result object.
    /// </summary>
    internal const int DAMAGE_NOT_APPLIED = 2;

    /// <summary>Records what the hit took from a body or an armor.</summary>
    internal static void ApplyAmount(this DamageResult result, float amount, float healthBefore, float healthAfter)
    {
        result.Amount = amount;
        // Never more than the health that was there: 100 on 30 health spends 30. Amounts of zero
        // or less are recorded as they are.
        result.SpendAmount = amount > 0 ? MathF.Min(healthBefore, amount) : amount;
        // Only the hit that brings the health from above zero to zero or below is fatal; later
        // ones are not.
        result.Fatal = amount > 0 && healthBefore > 0 && healthAfter <= 0;
    }
}

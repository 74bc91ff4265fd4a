/*
 * Cancels one damaging hit to the body, breaks, and leaves a cooldown buff behind.
 * PreEntityTakeDamage does this before the damage is dealt; PostEntityDeath breaks shields still
 * on a dead entity. Both remove the buff, and PostRemove then adds the cooldown, so neither has to
 * do so itself.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Swallows the next hit.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.divineShield)]
public class DivineShieldBuff : BuffDefinition
{
    private const float BREAK_EMIT_SPEED = 50;

    public DivineShieldBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_ROOT, VanillaModelKeys.divineShield, VanillaModelID.divineShield);
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage, Priorities.EARLY);
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostEntityDeath);
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.GetEntity()?.PlaySound(VanillaSoundID.divineShield);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Size is passed on in each update so that the bubble follows an entity that grows or
        // shrinks.
        if (buff.GetEntity() is { } entity)
            buff.GetInsertedModel(VanillaModelKeys.divineShield)?.SetModelProperty("Size", entity.GetSize());
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        // Runs for every removal, not just for a broken shield.
        buff.Target?.AddBuff(VanillaBuffID.Entity.divineShieldCooldown);
    }

    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        var input = param.input;
        var entity = input.Entity;
        // Hits aimed at a shield and hits of zero or less don't use up the buff.
        if (NamespaceID.IsValid(input.ShieldTarget) || input.Amount <= 0 || entity.GetFirstBuff<DivineShieldBuff>() is not { } shield)
            return;
        // The body loses nothing, yet the full original amount is reported as spent, and the hit
        // is treated as striking stone.
        param.output.BodyResult = new BodyDamageResult(input, entity.Level.Content.GetShellDefinition(VanillaShellID.stone))
        {
            Amount = 0,
            SpendAmount = input.OriginalAmount,
        };
        // Only the first shield goes, so a second one would be left for the next hit.
        shield.Remove();
        result.SetFinalValue(false);
        PlayBreakEffect(entity);
    }

    private static void PostEntityDeath(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        var entity = param.entity;
        // A body that is about to be removed shows no break effect.
        if (!entity.HasBuff<DivineShieldBuff>() || entity.WillRemoveOnDeath(param.deathInfo))
            return;
        foreach (var buff in entity.GetBuffs<DivineShieldBuff>())
        {
            PlayBreakEffect(entity);
            buff.Remove();
        }
    }

    public static void PlayBreakEffect(Entity entity)
    {
        entity.PlaySound(VanillaSoundID.crystalBreak, 1, 0.5f);
        entity.CreateFragmentAndPlay(entity.GetCenter(), VanillaFragmentID.divineShield, BREAK_EMIT_SPEED);
    }
}

/*
 * Saves a fainting enemy by paying with the health of the staff stored as the buff's source.
 * PreEnemyFaint looks for the first buff whose staff still lives, revives the enemy, uses up that
 * buff and cancels the faint. Damage marked NO_REVIVAL rules this out.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Gets up again with the life of a staff.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.shikaisenRevive)]
public class ShikaisenReviveBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_SOURCE = new("source");

    private static readonly DamageEffectList payEffects = new(VanillaDamageEffects.SELF_DAMAGE);

    public ShikaisenReviveBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEnemyProps.ASSUME_ALIVE, true, 0));
        AddTrigger(VanillaLevelCallbacks.PRE_ENEMY_FAINT, PreEnemyFaint);
    }

    private static void PreEnemyFaint(EntityCallbackParams param, CallbackResult result)
    {
        var enemy = param.entity;
        if (!enemy.HasBuff<ShikaisenReviveBuff>() || enemy.GetLethalDeathInfo()?.HasEffect(VanillaDamageEffects.NO_REVIVAL) == true)
            return;
        foreach (var buff in enemy.GetBuffs<ShikaisenReviveBuff>())
        {
            // Buffs whose staff is gone are passed over but not removed.
            if (GetSource(buff)?.GetEntity(buff.Level) is not { } staff || !staff.ExistsAndAlive())
                continue;
            Revive(enemy, staff);
            buff.Remove();
            result.SetFinalValue(false);
            // Leaving at once keeps it to one revival per faint and ends the loop after the buff
            // was removed.
            return;
        }
    }

    private static void Revive(Entity enemy, Entity staff)
    {
        enemy.Revive();
        // With 120 health left in the staff and a maximum of 200, the enemy gets 120 and the staff
        // drops to 0. The amount is fixed before either changes.
        var amount = MathF.Min(staff.Health, enemy.GetMaxHealth());
        // Lifts negative health to 0, or the overkill would eat into the healing.
        enemy.Health = MathF.Max(enemy.Health, 0);
        enemy.HealEffects(amount, staff);
        staff.TakeDamage(amount, payEffects, staff);
        if (staff.Health <= 0 && !staff.IsDead)
            staff.Die();
        enemy.PlaySound(VanillaSoundID.revived);
    }

    public static EntityID? GetSource(Buff buff) => buff.GetProperty(PROP_SOURCE);
    public static void SetSource(Buff buff, EntityID? value) => buff.SetProperty(PROP_SOURCE, value);
}

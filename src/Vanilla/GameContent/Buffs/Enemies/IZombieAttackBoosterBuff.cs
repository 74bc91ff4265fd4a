/*
 * Speeds up an enemy's attacks the longer it bites without a break. PostUpdate counts the updates
 * spent in melee and turns the count into a multiplier, which the modifier reads from the buff.
 * The damage callback sets the count back to 0, and so does a pause in the attack.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Bites faster and faster while nobody hits it, so that a puzzle never stands still.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.iZombieAttackBooster)]
public class IZombieAttackBoosterBuff : BuffDefinition
{
    public const int ATTACK_UP_TIME_START = 150;
    public const int ATTACK_UP_TIME_END = 300;
    public const float ATTACK_UP_MULTIPLIER_START = 1;
    public const float ATTACK_UP_MULTIPLIER_END = 5;

    public static readonly VanillaBuffPropertyMeta<int> PROP_ATTACK_TIME = new("attackTime");
    public static readonly VanillaBuffPropertyMeta<float> PROP_ATTACK_SPEED_MULTIPLIER = new("attackSpeedMultiplier");

    public IZombieAttackBoosterBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, PROP_ATTACK_SPEED_MULTIPLIER, 0));
        AddTrigger(
            VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, static (param, _) => CalmDown(param.output.Entity), 0, CallbackFilter.Of(EntityTypes.ENEMY));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var attacking = buff.GetEntity() is { } entity && EnemyMeleeBehaviour.IsMeleeAttacking(entity);
        var time = attacking ? GetAttackTime(buff) + 1 : 0;
        // Nothing happens up to 150 updates, then the multiplier climbs evenly until 300: at 225
        // progress is 75 / 150 = 0.5 and the multiplier 1 + 4 * 0.5 = 3. The clamp holds it at 5
        // while the count goes on. The float cast is needed, as whole-number division would leave
        // no steps between.
        var progress = Math.Clamp((time - ATTACK_UP_TIME_START) / (float)(ATTACK_UP_TIME_END - ATTACK_UP_TIME_START), 0, 1);
        SetAttackTime(buff, time);
        SetAttackSpeedMultiplier(buff, ATTACK_UP_MULTIPLIER_START + (ATTACK_UP_MULTIPLIER_END - ATTACK_UP_MULTIPLIER_START) * progress);
    }

    private static void CalmDown(Entity entity)
    {
        if (!entity.HasBuff<IZombieAttackBoosterBuff>())
            return;
        // Resets the count alone; the multiplier falls back to 1 at the next PostUpdate, which
        // works it out from the count.
        foreach (var buff in entity.GetBuffs<IZombieAttackBoosterBuff>())
            SetAttackTime(buff, 0);
    }

    public static int GetAttackTime(Buff buff) => buff.GetProperty(PROP_ATTACK_TIME);
    public static void SetAttackTime(Buff buff, int value) => buff.SetProperty(PROP_ATTACK_TIME, value);
    public static float GetAttackSpeedMultiplier(Buff buff) => buff.GetProperty(PROP_ATTACK_SPEED_MULTIPLIER);
    public static void SetAttackSpeedMultiplier(Buff buff, float value) => buff.SetProperty(PROP_ATTACK_SPEED_MULTIPLIER, value);
}

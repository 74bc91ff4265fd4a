namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Who eats it burns, and goes off among friends.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.cursedCandle)]
public class CursedCandle : ContraptionBehaviour
{
    // The almanac reckons with it, too.
    public const float EXPLOSION_DAMAGE_MULTIPLIER = 45;
    private const float EVOKED_MULTIPLIER = 2;

    public CursedCandle(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_ENEMY_MELEE_ATTACK, PostEnemyMeleeAttackCallback);

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("Evoked", entity.IsEvoked());
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        entity.PlaySound(VanillaSoundID.happyBirthday);
    }

    private void PostEnemyMeleeAttackCallback(VanillaLevelCallbacks.EnemyMeleeAttackParams param, CallbackResult result)
    {
        var (enemy, candle) = (param.enemy, param.target);
        if (!candle.HasBehaviour(this) || !candle.IsHostile(enemy) || candle.IsAIFrozen())
            return;

        var evoked = candle.IsEvoked();
        var multiplier = evoked ? EVOKED_MULTIPLIER : 1;
        var curse = enemy.NewBuff<CursedCandleBuff>();
        CursedCandleBuff.SetFireDamage(curse, candle.GetDamage());
        CursedCandleBuff.SetExplosionDamage(curse, multiplier * EXPLOSION_DAMAGE_MULTIPLIER * candle.GetDamage());
        CursedCandleBuff.SetExplosionRange(curse, multiplier * candle.GetRange());
        CursedCandleBuff.SetEvoked(curse, evoked);
        enemy.AddBuff(curse);

        enemy.Spawn(VanillaEffectID.cursedFireParticles, enemy.GetCenter());
        candle.PlaySound(VanillaSoundID.odd);
        candle.PlaySound(VanillaSoundID.biohazard);
        if (evoked && enemy.IsEntityOf(VanillaEnemyID.emperorZombie))
            Global.Saves.Unlock(VanillaUnlockID.letThemEatCake);
        candle.Remove();
    }
}

/*
 * Keeps the pot's states and counters. OnEvoke hands out the cards and enters the evoked state,
 * and UpdateAI runs the timer and returns to idle, with a white flash at both ends.
 * DuplicateStarshard is a separate way to use the pot, which wears it out. Timer and use count
 * belong to the pot, the fatigue to the level.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Evoked, it copies two blueprints. Who has none to copy gets tired, more each time.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.desirePot)]
public partial class DesirePot(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const int STATE_IDLE = 0;
    public const int STATE_EVOKED = 10001;
    public const int EVOCATION_COOLDOWN = 90;
    public const int EVOCATION_CARD_COUNT = 2;
    public const float FATIGUE_INCREAMENT = 25;
    public const int MAX_DUPLICATED_COUNT = 3;

    public static readonly NamespaceID ID = VanillaContraptionID.desirePot;
    /// <summary>
    /// Kept on the level, so pots share it and planting a new one doesn't bring the cost down.
    /// </summary>
    public static readonly VanillaLevelPropertyMeta<float> PROP_FATIGUE_DAMAGE = new("FatigueDamage");
    public static readonly VanillaEntityPropertyMeta<int> PROP_DUPLICATED_COUNT = new("duplicated_count");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");

    private const int FLASH_TIME = 30;

    private static readonly DamageEffectList breakEffects = new(VanillaDamageEffects.SELF_DAMAGE);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_COOLDOWN));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // The timer runs only in the evoked state. A missing timer counts as expired, so the pot
        // can't get stuck there.
        if (entity.State != STATE_EVOKED || !GetEvocationTimer(entity).RunToExpiredOrNull())
            return;
        WhiteFlashBuff.AddToEntity(entity, FLASH_TIME);
        entity.State = STATE_IDLE;
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("Evoked", entity.State == STATE_EVOKED);
        entity.SetModelProperty("DuplicatedCount", GetDuplicatedCount(entity));
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        SpawnBlueprintPickups(entity, GetBlueprintsToCopy(entity.Level));
        // The timer is left expired by the last evocation; without the reset the evoked state
        // would end almost at once.
        GetEvocationTimer(entity)?.Reset();
        entity.State = STATE_EVOKED;
        WhiteFlashBuff.AddToEntity(entity, FLASH_TIME);
        entity.PlaySound(VanillaSoundID.arcaneIntellect);
        entity.PlaySound(VanillaSoundID.desirePotEvocation);
    }

    /// <summary>A lump of desire becomes a starshard. The third is too much.</summary>
    public static void DuplicateStarshard(Entity pot)
    {
        // The starshard comes before the count is checked, so the use that breaks the pot still
        // pays out.
        pot.Spawn(VanillaPickupID.starshard, pot.GetCenter());
        var count = GetDuplicatedCount(pot) + 1;
        SetDuplicatedCount(pot, count);
        // Counts 1 and 2 leave the pot standing; 3 reaches the limit, and it dies by its own hand.
        if (count >= MAX_DUPLICATED_COUNT)
            pot.Die(breakEffects, pot);
    }

    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
    /// <summary>
    /// Init sets no count, so the first use relies on an unset field reading as zero.
    /// </summary>
    public static int GetDuplicatedCount(Entity entity) => entity.GetBehaviourField(ID, PROP_DUPLICATED_COUNT);
    public static void SetDuplicatedCount(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_DUPLICATED_COUNT, value);
    public static float GetFatigueDamage(LevelEngine level) => level.GetProperty(PROP_FATIGUE_DAMAGE);
    public static void SetFatigueDamage(LevelEngine level, float value) => level.SetProperty(PROP_FATIGUE_DAMAGE, value);
}

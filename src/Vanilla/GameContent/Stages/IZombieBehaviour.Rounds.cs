using System.Globalization;

namespace Lumo.Vanilla.GameContent.Stages;

// When a round is won, and when nothing can win it any more.
public abstract partial class IZombieBehaviour
{
    private const int ROUNDS_PER_REWARD = 3;
    private const int DEFAULT_REWARD = 250;
    private const int GEM_TIME = 20;
    private const int TICKS_PER_HINT = 60;

    // Longer than anybody needs to walk from one end to the other.
    private const int STALL_TIME = 180 * 30;

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_STALL_TIMER = new("StallTimer");
    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<float> PROP_REMAINING_HEALTH = new("RemainingHealth");

    private void CheckRoundWon(LevelEngine level)
    {
        if (level.EntityExists(static entity => entity.IsEntityOf(VanillaEffectID.izObserver) && !IZObserver.IsPass(entity)))
            return;
        level.CurrentFlag++;
        EndlessStageBehaviour.UpdateRecord(level);
        var rounds = GetMaxRounds();
        if (rounds >= 1 && level.CurrentFlag >= rounds)
        {
            level.WaveState = STATE_FINISHED;
            var position = level.GetEntityGridPosition(level.GetMaxColumnCount() / 2, level.GetMaxLaneCount() / 2);
            ClearPickup.Produce(level, position, null);
            return;
        }

        level.WaveState = STATE_NEXT_ROUND;
        if (rounds < 1)
            ShowPraise(level, LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_PUZZLE_STREAK, level.CurrentFlag);
        else
            ShowPraise(level, LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_PUZZLE_ROUNDS_LEFT, rounds - level.CurrentFlag);
        GetRoundTimer(level)?.Reset();
        level.UpdateLevelName();
        if (level.CurrentFlag % ROUNDS_PER_REWARD == 0)
            Reward(level);
    }

    private static void ShowPraise(LevelEngine level, string context, string text, int count) =>
        level.ShowAdvicePlural(context, text, text, count, 0, ROUND_COOLDOWN, count.ToString(CultureInfo.InvariantCulture));

    private static void Reward(LevelEngine level)
    {
        var money = level.Content.GetDifficultyDefinition(level.Difficulty)?.GetPuzzleMoney() ?? DEFAULT_REWARD;
        var (x, z) = (level.GetLawnCenterX(), level.GetLawnCenterZ());
        GemEffect.SpawnGemEffects(level, money, new Vector3(x, level.GetGroundY(x, z), z), null, false, GEM_TIME);
    }

    public void CheckGameOver(LevelEngine level)
    {
        if (CanBuyEnemy(level) || level.IsGodMode())
        {
            SetStallTimer(level, null);
            return;
        }
        if (level.EntityExists(static entity => entity.Type == EntityTypes.PICKUP && entity.GetEnergyValue() > 0)
            || (level.EntityExists(IsUnderWay) && !IsStalled(level)))
            return;
        // A furnace gives back its energy when it is dug up.
        if (level.CanUsePickaxe() && level.EntityExists(VanillaContraptionID.furnace))
        {
            if (level.IsTimeInterval(TICKS_PER_HINT))
                level.ShowTip(VanillaStrings.ADVICE_PUZZLE_DIG);
            return;
        }
        level.GameOver(GameOverTypes.INSTANT, null, VanillaStrings.DEATH_MESSAGE_NO_ENERGY_LEFT);
    }

    private static bool CanBuyEnemy(LevelEngine level)
    {
        for (var i = 0; i < level.GetSeedSlotCount(); i++)
        {
            if (level.GetSeedPackAt(i) is { } pack && level.Energy >= pack.GetCost())
                return true;
        }

        return false;
    }

    private static bool IsUnderWay(Entity entity) => entity.Type == EntityTypes.ENEMY && entity.IsHostileEntity() && !entity.IsNotActiveEnemy();

    // Some neither get through nor die: a statue that is pushed out each time gets up again and again.
    private static bool IsStalled(LevelEngine level)
    {
        var health = 0f;
        foreach (var contraption in level.EnumerateEntities(EntityTypes.PLANT))
            health += contraption.Health;
        if (GetStallTimer(level) is not { } timer)
            SetStallTimer(level, timer = new FrameTimer(STALL_TIME));
        else if (health >= level.GetProperty(PROP_REMAINING_HEALTH))
            return timer.RunToExpired();
        timer.Reset();
        level.SetProperty(PROP_REMAINING_HEALTH, health);
        return false;
    }

    private static FrameTimer? GetStallTimer(LevelEngine level) => level.GetProperty(PROP_STALL_TIMER);
    private static void SetStallTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_STALL_TIMER, value);
}

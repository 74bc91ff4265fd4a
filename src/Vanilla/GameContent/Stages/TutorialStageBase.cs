/*
 * Runs a lesson as a row of steps, with the index of the present step and its timer kept as level
 * properties, not in the stage. Each tick, OnUpdate drives that step: a timed one counts down,
 * another waits for its goal or takes a detour. Both ways lead to StartState, which stores the
 * index, shows the advice and rearms the timer, or to End once no step follows. A timer has to be
 * set with SetTutorialTimer before a timed step starts, since StartTimer only resets one that
 * exists.
 */
namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A stage that teaches step by step, each with its advice, and then becomes a stage of the story.</summary>
public abstract class TutorialStageBase(
    string nsp, string name, PropertyMeta<int> state, PropertyMeta<FrameTimer> timer, string adviceContext, TutorialStep[] steps)
    : StageDefinition(nsp, name)
{
    protected const int SHORT_WAIT = 90;
    protected const int LONG_WAIT = 150;

    private const int ADVICE_PRIORITY = 1000;
    private const float TALK_DELAY = 2;

    public override void OnUpdate(LevelEngine level)
    {
        base.OnUpdate(level);
        UpdateState(level);
        // Read again after the update, so a step that has just begun already decides the advice
        // for a loss in this tick.
        level.CheckGameOver(GetStep(level)?.LostAdvice ?? LostAdvice);
    }

    public void StartState(LevelEngine level, int number)
    {
        // Unlike GetStep, this indexes directly: a detour to a number outside the array throws.
        var step = steps[number];
        // Stored before Start is invoked, so that callback already reads the new index.
        SetTutorialState(level, number);
        level.ShowAdvice(string.Format(adviceContext, number), step.Advice, ADVICE_PRIORITY, -1);
        step.Start?.Invoke(level);
        if (step.Time > 0)
            StartTimer(level, step.Time);
    }

    public void UpdateState(LevelEngine level)
    {
        // An index outside the array gives no step, and then nothing is updated.
        if (GetStep(level) is not { } step)
            return;
        step.Update?.Invoke(level);
        // Time wins over the other two: a timed step never asks its Goal or Detour. Without a
        // time, a goal reached in the same tick as a detour goes first.
        if (step.Time > 0)
            RunTimer(level);
        else if (step.Goal?.Invoke(level) == true)
            GoOn(level);
        else if (step.Detour?.Invoke(level) is { } other)
            StartState(level, other);
    }

    /// <summary>A step that only waits is over.</summary>
    public void OnTimerStop(LevelEngine level) => GoOn(level);

    /// <summary>The lesson is over.</summary>
    protected abstract void End(LevelEngine level);

    /// <summary>What whoever loses the lesson has to know before the next try.</summary>
    protected virtual string? LostAdvice => null;

    public void StartTimer(LevelEngine level, int time) => GetTutorialTimer(level)?.ResetTime(time);

    public void RunTimer(LevelEngine level)
    {
        if (GetTutorialTimer(level).RunToExpiredAndNotNull())
            OnTimerStop(level);
    }

    private void GoOn(LevelEngine level)
    {
        // With 5 steps, index 3 leads to 4, and index 4 gives 5, which is past the end and calls
        // End.
        var next = GetTutorialState(level) + 1;
        if (next < steps.Length)
            StartState(level, next);
        else
            End(level);
    }

    private TutorialStep? GetStep(LevelEngine level) => steps.ElementAtOrDefault(GetTutorialState(level));
    private int GetTutorialState(LevelEngine level) => level.GetProperty(state);
    private void SetTutorialState(LevelEngine level, int value) => level.SetProperty(state, value);
    private FrameTimer? GetTutorialTimer(LevelEngine level) => level.GetProperty(timer);
    protected void SetTutorialTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(timer, value);

    /// <summary>The story goes on in the same level.</summary>
    protected static void BecomeStage(LevelEngine level, NamespaceID stageID, Action beforeTalk, NamespaceID talkID, int section)
    {
        RemoveFlying(level);
        level.StopLevel();
        level.PlayMusic(VanillaMusicID.mainmenu);
        level.HideAdvice();
        level.SetEnergy(level.GetStartEnergy());
        level.ResetAllRechargeProgress();
        level.ClearSeedPacks();
        level.SetNoEnergy(false);
        // The callback below runs after this change, so it works on the new stage with energy,
        // recharge and seed packs already reset. The level begins only when the talk ends.
        level.ChangeStage(stageID);
        level.UpdateLevelName();
        beforeTalk();
        level.SimpleStartTalk(talkID, section, TALK_DELAY, onEnd: level.BeginLevel);
    }

    protected static void LockBlueprint(LevelEngine level, NamespaceID id) => level.GetSeedPack(id)?.AddBuff<TutorialDisableBuff>();
    protected static void UnlockBlueprint(LevelEngine level, NamespaceID id) => level.GetSeedPack(id)?.RemoveBuffs<TutorialDisableBuff>();
    protected static void StopTwinkling(LevelEngine level, NamespaceID id) => level.GetSeedPack(id)?.SetTwinkling(false);

    protected static void PointToBlueprint(LevelEngine level, NamespaceID id)
    {
        if (level.GetSeedPack(id) is { } pack)
            level.SetHintArrowPointToBlueprint(pack.GetIndex());
    }

    /// <summary>Whoever puts it away again is shown once more where it is.</summary>
    protected static void PointToBlueprintUntilHeld(LevelEngine level, NamespaceID id)
    {
        // The arrow goes away while the blueprint is held, and also once an entity of that kind
        // stands in the level.
        if (level.GetHeldSeedEntityID() == id || level.EntityExists(id))
            level.HideHintArrow();
        else
            PointToBlueprint(level, id);
    }

    protected static void Introduce(LevelEngine level, NamespaceID id)
    {
        UnlockBlueprint(level, id);
        level.GetSeedPack(id)?.SetTwinkling(true);
        PointToBlueprint(level, id);
    }

    /// <summary>
    /// Stops at the first enemy found and doesn't ask whether it is alive, so a dead one still in
    /// the level counts as left.
    /// </summary>
    protected static bool HasNoEnemyLeft(LevelEngine level) => !level.EnumerateEntities(EntityTypes.ENEMY).GetEnumerator().MoveNext();

    // Time stands still during the talk, and what flew would hang in the air.
    private static void RemoveFlying(LevelEngine level)
    {
        RemoveEffects(level, VanillaEffectID.brokenArmor);
        foreach (var projectile in level.FindEntities(static entity => entity.Type == EntityTypes.PROJECTILE))
            projectile.Remove();
    }

    protected static void RemoveEffects(LevelEngine level, NamespaceID id)
    {
        foreach (var effect in level.FindEntities(id))
            effect.Remove();
    }
}

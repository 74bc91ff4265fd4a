/*
 * Runs a boss that remembers where enemies died and shares one countdown and one pair of walls
 * with the others of its kind. Init gives it three random generators and the flying buff, starts
 * the state machine and sees to it that timer and walls exist; the AI and logic updates then pass
 * control to that state machine. PostDeath starts the death state and removes timer and walls once
 * no other living reaper is left. What belongs to a single boss is stored on its entity, in
 * behaviour fields under the shared id, while the darkness is a buff on the level.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Reaps between walls that close in. When the time is up, they shut.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.nightmareaper)]
public partial class Nightmareaper : BossBehaviour
{
    public const float FLY_HEIGHT = 20;
    public const int MAX_REVIVE_COUNT = 10;

    public static readonly Vector3 CENTER_POSITION = new(620, 0, 300);
    public static readonly Vector3 APPEAR_POSITION = new(620, 300, 0);

    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_MOVE_DIRECTION = new("MoveDirection");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_MOVE_RNG = new("MoveRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_STATE_RNG = new("StateRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_SPARK_RNG = new("SparkRNG");
    public static readonly VanillaEntityPropertyMeta<List<Vector3>> PROP_CORPSE_POSITIONS = new("CorpsePositions");

    private static readonly NamespaceID id = VanillaBossID.nightmareaper;
    private static readonly Vector3 timerPosition = new(620, 0, 500);
    private static readonly NightmareaperStateMachine stateMachine = new();

    /// <summary>
    /// The trigger listens to enemy deaths in general, not to those near one boss, so
    /// PostEnemyDeath has to look up the reapers itself.
    /// </summary>
    public Nightmareaper(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => PostEnemyDeath(param.entity), 0, filter: EntityTypes.ENEMY);

    public override void Init(Entity boss)
    {
        base.Init(boss);
        // Three separate generators, so that an extra draw for movement does not shift the results
        // for states or sparks.
        SetMoveRNG(boss, NewRNG(boss));
        SetStateRNG(boss, NewRNG(boss));
        SetSparkRNG(boss, NewRNG(boss));
        SetMoveDirection(boss, Vector3.Back);
        FlyBuff.AddToEntity(boss, FLY_HEIGHT);
        stateMachine.Init(boss);
        // Runs for each reaper that is set up. A second one finds timer and walls in place and
        // adds nothing.
        CheckTimerAndWallsCreation(boss);
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        if (!boss.IsDead)
            stateMachine.UpdateAI(boss);
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        // Unlike the AI update this is not held back by IsDead, so the state started in PostDeath
        // still advances on a dead boss.
        stateMachine.UpdateLogic(boss);
    }

    public override void PostDeath(Entity boss, DeathInfo deathInfo)
    {
        base.PostDeath(boss, deathInfo);
        boss.PlaySound(VanillaSoundID.nightmareaperDeath);
        boss.Spawn(VanillaEffectID.darkMatterParticles, boss.Position)?.SetParent(boss);
        // The darkness belongs to the level, so the death of any one reaper ends it, while timer
        // and walls wait for the last.
        CancelDarkness(boss.Level);
        stateMachine.StartState(boss, STATE_DEATH);
        CheckTimerAndWallsDestruction(boss);
    }

    public static void Appear(Entity boss) => stateMachine.StartState(boss, STATE_APPEAR);

    public static void Enrage(Entity boss)
    {
        // Without this check a late call would pull a dead boss out of its death state.
        if (!boss.IsDead)
            stateMachine.StartState(boss, STATE_ENRAGE);
    }

    /// <summary>All reapers share one countdown and one pair of walls.</summary>
    public static void CheckTimerAndWallsCreation(Entity boss)
    {
        if (!boss.Level.EntityExists(VanillaEffectID.nightmareaperTimer))
            boss.Spawn(VanillaEffectID.nightmareaperTimer, timerPosition);
        if (!boss.Level.EntityExists(VanillaEffectID.crushingWalls))
            boss.Spawn(VanillaEffectID.crushingWalls, CENTER_POSITION);
    }

    public static void CheckTimerAndWallsDestruction(Entity boss)
    {
        // The calling boss is left out, so the answer does not depend on its own state. With two
        // reapers, the first death returns here and the second goes on to remove timer and walls.
        if (boss.Level.EntityExists(other => other != boss && other.IsEntityOf(id) && !other.IsDead))
            return;
        foreach (var effect in boss.Level.FindEntities(
            static other => other.IsEntityOf(VanillaEffectID.nightmareaperTimer) || other.IsEntityOf(VanillaEffectID.crushingWalls)))
            effect.Remove();
    }

    /// <summary>
    /// Adds the buff only if the level has none, then sets the timeout on what is there. Calling it
    /// again restarts the time instead of stacking a second darkness.
    /// </summary>
    public static void SetDarknessTimeout(LevelEngine level, int timeout)
    {
        if (!level.HasBuff<NightmareaperDarknessBuff>())
            level.AddBuff<NightmareaperDarknessBuff>();
        foreach (var buff in level.GetBuffs<NightmareaperDarknessBuff>())
            buff.SetProperty(NightmareaperDarknessBuff.PROP_TIMEOUT, timeout);
    }

    public static void CancelDarkness(LevelEngine level)
    {
        foreach (var buff in level.GetBuffs<NightmareaperDarknessBuff>())
            NightmareaperDarknessBuff.CancelDarkness(buff);
    }

    public static Entity? FindJabTarget(Entity boss)
    {
        // The list is borrowed and goes back to the pool when the method ends, so only the chosen
        // entity may leave it.
        using var lease = ListPool<Entity>.Rent(out var targetBuffer);
        boss.Level.FindEntitiesNonAlloc(other => other.IsVulnerableEntity() && boss.IsHostile(other), targetBuffer);
        if (targetBuffer.Count == 0)
            return null;
        // Draws from the state generator. A boss without one gets the first target found instead
        // of a failure.
        return GetStateRNG(boss) is { } rng ? targetBuffer.Random(rng) : targetBuffer[0];
    }

    /// <summary>
    /// Keeps the newest positions, oldest first. The list is made on first use; when an eleventh
    /// position comes in, the count is 11, so 11 - 10 = 1 entry is dropped from the front.
    /// </summary>
    public static void AddCorpsePosition(Entity boss, Vector3 position)
    {
        var positions = GetCorpsePositions(boss);
        if (positions is null)
            SetCorpsePositions(boss, positions = []);
        positions.Add(position);
        if (positions.Count > MAX_REVIVE_COUNT)
            positions.RemoveRange(0, positions.Count - MAX_REVIVE_COUNT);
    }

    public static void StopSpinSound(Entity boss) => boss.Level.RemoveLoopSoundEntity(VanillaSoundID.wheelOfDeathLoop, boss.ID);

    private static void PostEnemyDeath(Entity enemy)
    {
        // An enemy that did not die above land leaves no position behind.
        if (!enemy.IsAboveLand())
            return;
        foreach (var reaper in enemy.Level.EnumerateEntities(EntityTypes.BOSS))
        {
            if (reaper.IsEntityOf(id))
                AddCorpsePosition(reaper, enemy.Position);
        }
    }

    public static Vector3 GetMoveDirection(Entity boss) => boss.GetBehaviourField(id, PROP_MOVE_DIRECTION);
    public static void SetMoveDirection(Entity boss, Vector3 value) => boss.SetBehaviourField(id, PROP_MOVE_DIRECTION, value);
    public static RandomGenerator? GetMoveRNG(Entity boss) => boss.GetBehaviourField(id, PROP_MOVE_RNG);
    public static void SetMoveRNG(Entity boss, RandomGenerator? value) => boss.SetBehaviourField(id, PROP_MOVE_RNG, value);
    public static RandomGenerator? GetStateRNG(Entity boss) => boss.GetBehaviourField(id, PROP_STATE_RNG);
    public static void SetStateRNG(Entity boss, RandomGenerator? value) => boss.SetBehaviourField(id, PROP_STATE_RNG, value);
    public static RandomGenerator? GetSparkRNG(Entity boss) => boss.GetBehaviourField(id, PROP_SPARK_RNG);
    public static void SetSparkRNG(Entity boss, RandomGenerator? value) => boss.SetBehaviourField(id, PROP_SPARK_RNG, value);
    /// <summary>
    /// Init does not fill this field and AddCorpsePosition makes the list when needed, so a reader
    /// has to expect null.
    /// </summary>
    public static List<Vector3>? GetCorpsePositions(Entity boss) => boss.GetBehaviourField(id, PROP_CORPSE_POSITIONS);
    public static void SetCorpsePositions(Entity boss, List<Vector3>? value) => boss.SetBehaviourField(id, PROP_CORPSE_POSITIONS, value);
}

namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Sits down in front of the contraptions and switches one off after the other.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.hacker)]
public class Hacker(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_HACK = VanillaEnemyStates.HACKER_HACK;
    public const float HACK_DURATION_SECONDS = 8;
    public const float HACK_EFFECT_DURATION_SECONDS = 32;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_HACK_TIMER = new("hack_timer");

    private const float COLUMN_SCORE = 100;

    private static readonly Color particleColor = new(0, 1, 0);
    private static readonly Detector detector = new HackerDetector();

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State == STATE_HACK)
            UpdateHack(entity);
        else
            UpdateNotHack(entity);
    }

    public static void UpdateHack(Entity entity)
    {
        var timer = GetHackTimer(entity);
        if (timer is null)
            SetHackTimer(entity, timer = TimerHelper.NewSecondTimer(HACK_DURATION_SECONDS));
        if (!timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        FindAndHack(entity);
        timer.Reset();
    }

    public static void UpdateNotHack(Entity entity) => GetHackTimer(entity)?.Reset();

    /// <summary>Goes for the contraption at the very back.</summary>
    public static void FindAndHack(Entity enemy)
    {
        if (detector.DetectEntityWithTheMost(enemy, target => GetScore(enemy, target)) is { } target)
            Hack(enemy, target);
    }

    public static void Hack(Entity enemy, Entity target)
    {
        enemy.PlaySound(VanillaSoundID.dataStream);
        target.PlaySound(VanillaSoundID.powerOff);
        target.ShortCircuit(Ticks.FromSeconds(HACK_EFFECT_DURATION_SECONDS), new EntitySourceReference(enemy));
        var param = target.GetSpawnParams();
        param.SetProperty(EngineEntityProps.TINT, particleColor);
        target.Spawn(VanillaEffectID.binaryParticles, target.GetCenter(), param);
    }

    public static bool CanHack(Entity enemy) =>
        enemy.Position.X <= enemy.Level.GetEntityColumnX(enemy.Level.GetMaxColumnCount() - 1) && detector.DetectExists(enemy);

    private static float GetScore(Entity enemy, Entity target) =>
        COLUMN_SCORE * enemy.GetFacingX() * (target.GetColumn() - enemy.GetColumn()) + GetLayerScore(target);

    // In one cell the protector goes first, what carries the others last.
    private static int GetLayerScore(Entity target)
    {
        if (target.GetGrid() is not { } grid)
            return 0;
        if (target.IsTakingGridLayer(grid, VanillaGridLayers.protector))
            return 1;
        return !target.IsTakingGridLayer(grid, VanillaGridLayers.main) && target.IsTakingGridLayer(grid, VanillaGridLayers.carrier) ? -1 : 0;
    }

    public static FrameTimer? GetHackTimer(Entity entity) => entity.GetBehaviourField(PROP_HACK_TIMER);
    public static void SetHackTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_HACK_TIMER, value);
}

[AutoEntityBehaviourDefinition("hacker/state")]
public class Hacker_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) => Hacker.CanHack(enemy) ? Hacker.STATE_HACK : base.GetActiveState(enemy);
}

[AutoEntityBehaviourDefinition("hacker/animation")]
public class Hacker_AnimationBehaviour(string nsp, string name) : HumanoidAnimationBehaviour(nsp, name)
{
    public const int STATE_HACK = Hacker.STATE_HACK;
    public const int ARM_STATE_SPECIAL_1 = 10000;

    public override void UpdateAnimationParameters(Entity entity, int state)
    {
        base.UpdateAnimationParameters(entity, state);
        entity.SetAnimationFloat("HackProgress", Hacker.GetHackTimer(entity)?.GetPassedPercentage() ?? 0);
    }

    protected override void ModifyAnimationParameters(Entity entity, int state, ref AnimationParameters parameters)
    {
        base.ModifyAnimationParameters(entity, state, ref parameters);
        if (state != STATE_HACK)
            return;
        parameters.walkState = 0;
        parameters.armState = ARM_STATE_SPECIAL_1;
    }
}

/*
 * A fan that is used up by one blow. Its state goes from idle to ready to blow, with one timer for
 * both launched phases, and when the blow ends the entity removes itself. Triggering and evoking
 * both go through StartOver, and the evoked flag alone widens the effect from one lane to all.
 * Blow hands the wind to WoodenFanBlowBuff and adds a speedline effect for the eye.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Blows once, along its lane or, evoked, over all of them.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.woodenFan)]
public class WoodenFan(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const int FAN_STATE_IDLE = 0;
    public const int FAN_STATE_READY = 1;
    public const int FAN_STATE_BLOW = 2;
    public const float READY_TIME_SECONDS = 1 / 3f;
    public const float BLOW_SECONDS = 3;
    public const float AFFECT_HEIGHT = 400;

    public static readonly NamespaceID ID = VanillaContraptionID.woodenFan;
    public static readonly VanillaEntityPropertyMeta<int> PROP_FAN_STATE = new("fan_state");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("state_timer");

    private const int START_TIME = 30;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // This timer does not run while the fan is idle, and Launch gives it the ready time before
        // it is first used.
        SetStateTimer(entity, new FrameTimer(START_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // IsLaunched is tested first, so an idle fan never advances its timer. A missing timer
        // counts as expired and does not hold the fan up.
        if (!IsLaunched(entity) || !GetStateTimer(entity).RunToExpiredOrNull())
            return;
        // The only other launched state is the blow, so the else branch means that the blow is
        // over.
        if (GetFanState(entity) == FAN_STATE_READY)
            Blow(entity);
        else
            entity.Remove();
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationInt("FanState", GetFanState(entity));
        entity.SetAnimationFloat("IdleSpeed", GetIdleSpeed(entity));
    }

    /// <summary>
    /// Keeps a click from restarting a fan that is already getting ready or blowing.
    /// </summary>
    public override bool CanTrigger(Entity entity) => !IsLaunched(entity) && base.CanTrigger(entity);

    protected override void OnTrigger(Entity entity)
    {
        base.OnTrigger(entity);
        StartOver(entity);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        // Must be set before the blow begins, because Blow and SpawnSpeedline read it to choose
        // between one lane and all of them.
        entity.SetEvoked(true);
        StartOver(entity);
    }

    /// <summary>
    /// Sets only state and timer. The animation and the removal of an old blow are left to
    /// StartOver.
    /// </summary>
    public static void Launch(Entity entity)
    {
        SetFanState(entity, FAN_STATE_READY);
        ResetStateTimer(entity, READY_TIME_SECONDS);
    }

    private static void StartOver(Entity entity)
    {
        Launch(entity);
        entity.TriggerAnimation("Launch");
        // A fan evoked in mid-blow goes back to ready, so the old wind has to stop until Blow
        // starts it again.
        entity.RemoveBuffs<WoodenFanBlowBuff>();
    }

    private static void Blow(Entity entity)
    {
        ResetStateTimer(entity, BLOW_SECONDS);
        SetFanState(entity, FAN_STATE_BLOW);
        // Reuses a buff that is still there, so this method does not stack a second one.
        var blow = entity.GetFirstBuff<WoodenFanBlowBuff>() ?? entity.AddBuff<WoodenFanBlowBuff>();
        WoodenFanBlowBuff.SetEvoked(blow, entity.IsEvoked());
        entity.PlaySound(VanillaSoundID.blow);
        SpawnSpeedline(entity);
    }

    private static void SpawnSpeedline(Entity entity)
    {
        var level = entity.Level;
        // Lane count for the depth of the effect: an evoked fan on a five-lane level gets five
        // grid heights, any other fan one.
        var lanes = entity.IsEvoked() ? level.GetMaxLaneCount() : 1;
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.SIZE, new Vector3(level.GetGridWidth() * level.GetMaxColumnCount(), AFFECT_HEIGHT, level.GetGridHeight() * lanes));
        param.SetProperty(EngineEntityProps.FLIP_X, entity.IsFlipX());
        // The effect spans the full width of the grid, so it is centred on the grid and not on the
        // fan.
        var x = (level.GetGridLeftX() + level.GetGridRightX()) / 2;
        // Evoked, the middle of all lanes; otherwise the fan's own depth.
        var z = entity.IsEvoked() ? (level.GetGridBottomZ() + level.GetGridTopZ()) / 2 : entity.Position.Z;
        // Without the effect the blow still goes on, as the buff was added before.
        if (entity.Spawn(VanillaEffectID.windSpeedline, new Vector3(x, entity.Position.Y, z), param) is not { } speedline)
            return;
        speedline.SetParent(entity);
        // The same length as the blow, so the lines stop when the wind does.
        speedline.Timeout = Ticks.FromSeconds(BLOW_SECONDS);
    }

    /// <summary>
    /// Restarts the existing timer with a new length, or creates one if the entity has none.
    /// </summary>
    private static void ResetStateTimer(Entity entity, float seconds)
    {
        var time = Ticks.FromSeconds(seconds);
        if (GetStateTimer(entity) is { } timer)
            timer.ResetTime(time);
        else
            SetStateTimer(entity, new FrameTimer(time));
    }

    public static bool IsLaunched(Entity entity) => GetFanState(entity) is FAN_STATE_READY or FAN_STATE_BLOW;

    /// <summary>On the ship there is always a breeze.</summary>
    public static float GetIdleSpeed(Entity entity) => entity.Level.AreaID == VanillaAreaID.ship ? 1 : 0;

    public static int GetFanState(Entity entity) => entity.GetBehaviourField(ID, PROP_FAN_STATE);
    public static void SetFanState(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_FAN_STATE, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_STATE_TIMER, timer);
}

/*
 * Progress runs from 0, open, to 1, shut, and is kept in a behaviour field that both Update and
 * the pointer trigger change. State picks how it moves: idle walls creep in, enraged ones draw
 * back and closed ones slam. StateUpdate sends the value to the model, stores it, and ends the
 * game once it reaches 1. Shaking is handled separately and only shifts the model.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>They close in, and each press of the player pushes them back a little.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.crushingWalls)]
public class CrushingWalls : EffectBehaviour
{
    public const int STATE_IDLE = 0;
    public const int STATE_ENRAGED = 10000;
    public const int STATE_CLOSED = 10001;

    public static readonly NamespaceID ID = VanillaEffectID.crushingWalls;
    public static readonly VanillaEntityPropertyMeta<float> PROP_PROGRESS = new("Progress");
    public static readonly VanillaEntityPropertyMeta<ShakeInt> PROP_SHAKE = new("Shake");

    private const float PRESS_PROGRESS = 0.01f;
    private const float CLOSING_SPEED = 0.01f;
    private const float SLAMMING_SPEED = 1 / 15f;
    private const string CRUSHED_MESSAGE = "<color=red>来到我们之中吧</color>";

    /// <summary>
    /// The filter limits the trigger to the press phase, so holding or releasing does not push the
    /// walls.
    /// </summary>
    public CrushingWalls(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LogicCallbacks.POST_POINTER_ACTION, PostPointerAction, filter: PointerPhase.Press);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        StateUpdate(entity);
        ShakeUpdate(entity);
    }

    public static void Enrage(Entity walls) => walls.State = STATE_ENRAGED;
    public static void Close(Entity walls) => walls.State = STATE_CLOSED;

    /// <summary>
    /// A new shake replaces one that is still running.
    /// </summary>
    public static void Shake(Entity walls, float startAmplitude, float endAmplitude, int duration) =>
        SetShake(walls, new ShakeInt(startAmplitude, endAmplitude, duration));

    private static void StateUpdate(Entity entity)
    {
        var progress = GetProgress(entity);
        switch (entity.State)
        {
            case STATE_IDLE:
                // The clamp also repairs a press that took progress below 0: 0.005 becomes -0.005,
                // and the next idle tick brings it back to at least 0.
                progress = Math.Clamp(progress + Ticks.FromPerSecond(entity.Level.GetCrushingWallsSpeed() * CLOSING_SPEED), 0, 1);
                entity.SetModelProperty("Progress", progress);
                break;
            case STATE_ENRAGED:
                // Each tick keeps four fifths of the progress: 0.5 becomes 0.4, then 0.32.
                progress *= 0.8f;
                entity.SetModelProperty("Progress", progress);
                break;
            case STATE_CLOSED:
                progress += SLAMMING_SPEED;
                // Only the model gets the eased value; the stored progress stays linear, so
                // closing from 0 takes about 15 ticks.
                entity.SetModelProperty("Progress", Transitions.EaseIn(progress));
                if (progress < 1)
                    break;
                entity.Level.ShakeScreen(10, 0, 15);
                entity.PlaySound(VanillaSoundID.smash);
                break;
        }

        // God mode resets progress before the game-over test below, so the walls start closing
        // again instead of ending the game.
        if (progress >= 1 && entity.Level.IsGodMode())
            progress = 0;
        SetProgress(entity, progress);
        if (progress >= 1)
            entity.Level.GameOver(GameOverTypes.NO_ENEMY, entity, CRUSHED_MESSAGE);
    }

    private static void ShakeUpdate(Entity entity)
    {
        var offset = Vector3.Zero;
        if (GetShake(entity) is { } shake)
        {
            // The offset is read before the shake advances, so the tick that clears an expired
            // shake still shows its last offset.
            offset = shake.GetShake3D();
            shake.Run();
            if (shake.Expired)
                SetShake(entity, null);
        }
        if (entity.State == STATE_IDLE)
            offset += new Vector3(3, 3, 0);
        entity.SetModelProperty("Shake", offset);
    }

    private static void PostPointerAction(LogicCallbacks.PostPointerActionParams param, CallbackResult result)
    {
        if (Global.Level.GetLevel() is not { } level || !level.IsGameRunning())
            return;
        // Only idle walls yield to presses; once enraged or closed they ignore the player.
        foreach (var walls in level.FindEntities(static entity => entity.IsEntityOf(ID) && entity.State == STATE_IDLE))
            SetProgress(walls, GetProgress(walls) - PRESS_PROGRESS);
    }

    public static float GetProgress(Entity entity) => entity.GetBehaviourField(ID, PROP_PROGRESS);
    public static void SetProgress(Entity entity, float value) => entity.SetBehaviourField(ID, PROP_PROGRESS, value);
    public static ShakeInt? GetShake(Entity entity) => entity.GetBehaviourField(ID, PROP_SHAKE);
    public static void SetShake(Entity entity, ShakeInt? value) => entity.SetBehaviourField(ID, PROP_SHAKE, value);
}

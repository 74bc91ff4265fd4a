/*
 * Switches a bullet between two target speeds on a timer, and eases its real speed towards the
 * current one. The entity state counts the switches, and the dark flag picks the speed.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Twice it changes between a slow light form and a quick dark one.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.dazizBullet)]
public class DazizBullet(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const float LIGHT_SPEED = 3;
    public const float DARK_SPEED = 10;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_DARK = new("Dark");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_CHANGE_TIMER = new("StateChangeTimer");

    private const int STATE_CHANGE_TIME = 15;
    private const float EASING = 0.1f;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateChangeTimer(entity, new FrameTimer(STATE_CHANGE_TIME));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // States 0 and 1 each allow one switch. From state 2 on the timer no longer runs and the
        // form is final: a bullet that starts light turns dark, then light again.
        if (entity.State <= 1 && GetStateChangeTimer(entity) is { } timer && timer.RunToExpired())
        {
            timer.Reset();
            entity.State++;
            SetDark(entity, !IsDark(entity));
        }
        var speed = entity.Velocity.Magnitude;
        // Closes a tenth of the gap per update: on turning dark at speed 3 it goes to 3.7, then
        // 4.33, without jumping to 10.
        speed += ((IsDark(entity) ? DARK_SPEED : LIGHT_SPEED) - speed) * EASING;
        entity.Velocity = entity.Velocity.Normalized * speed;
    }

    public static FrameTimer? GetStateChangeTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_CHANGE_TIMER);
    public static void SetStateChangeTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_STATE_CHANGE_TIMER, timer);
    public static bool IsDark(Entity entity) => entity.GetBehaviourField(PROP_DARK);

    /// <summary>
    /// Writes both the field that drives the speed and the model property, so the two stay in step.
    /// </summary>
    public static void SetDark(Entity entity, bool value)
    {
        entity.SetBehaviourField(PROP_DARK, value);
        entity.SetModelProperty("Dark", value);
    }
}

/*
 * Takes a gem through three phases chosen by its timeout alone: above 30 it drifts and slows, from
 * 30 to 11 it is drawn to the money panel, and from 10 down it shrinks and fades. Init sets 30, so
 * a gem given no longer timeout sets off for the panel at once.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Money that flies into the money panel.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.gemEffect)]
public partial class GemEffect(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public const int MOVE_TICKS = 20;
    public const int VANISH_TICKS = 10;
    public const int MIN_TIMEOUT = MOVE_TICKS + VANISH_TICKS;
    public const float COLLECTED_Z = -100;

    private const float SLOWING = 0.9f;
    private const float STEERING = 0.2f;
    private const float PANEL_Y_OFFSET = 85;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Timeout = MIN_TIMEOUT;
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var alpha = 1f;
        if (entity.Timeout > MIN_TIMEOUT)
        {
            entity.Velocity *= SLOWING;
        }
        else if (entity.Timeout > VANISH_TICKS)
        {
            // The velocity is a fifth of the way left, so the gem starts fast and slows as it
            // nears the panel.
            entity.Velocity = (GetMoveTargetPosition(entity) - entity.Position) * STEERING;
        }
        else
        {
            // Only the update at exactly 10 ends the delay that SpawnGemEffect registered for this
            // gem.
            if (entity.Timeout == VANISH_TICKS)
                entity.Level.RemoveDelayedMoney(entity);
            // At a timeout of 5 vanished is 0.5, which gives scale 0.75 and alpha 0.5; at 0 the
            // gem has half its size and is invisible.
            var vanished = Math.Clamp(1 - entity.Timeout / (float)VANISH_TICKS, 0, 1);
            entity.SetDisplayScale(Vector3.One * (1 - 0.5f * vanished));
            alpha = 1 - vanished;
        }

        entity.SetTint(entity.GetTint(true) with { A = alpha });
    }

    public static Vector3 GetMoveTargetPosition(Entity entity)
    {
        var panel = entity.Level.GetMoneyPanelEntityPosition();
        return new Vector3(panel.X, panel.Y + PANEL_Y_OFFSET, COLLECTED_Z);
    }
}

/*
 * Makes a boss float away: while alive it cries at a fixed interval and is pushed upwards on each
 * AI update, until it is removed above a set height.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Not the wither anybody was afraid of.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.pinkWither)]
public class PinkWither(string nsp, string name) : BossBehaviour(nsp, name)
{
    public const int CRY_INTERVAL = 100;

    private const float CRY_PITCH = 2;
    private const float GONE_HEIGHT = 800;

    private static readonly Vector3 lift = new(0, 0.1f, 0);

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsDead)
            return;
        if (entity.IsTimeInterval(CRY_INTERVAL))
            entity.PlaySound(VanillaSoundID.witherCry, CRY_PITCH);
        // Added to the velocity, not put in its place, so the pushes pile up.
        entity.Velocity += lift;
        if (entity.Position.Y > GONE_HEIGHT)
            entity.Remove();
    }
}

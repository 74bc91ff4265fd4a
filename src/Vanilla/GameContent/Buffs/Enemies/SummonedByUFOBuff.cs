/*
 * Lowers a summoned enemy at a fixed speed while it grows from nothing to full size over 30
 * frames, then removes itself. PROP_SCALE goes to the UFOBeamBuff constructor, and PostUpdate
 * rewrites its value as the timer runs.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Sinks down the beam and grows on the way.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.summonedByUFO)]
public class SummonedByUFOBuff(string nsp, string name) : UFOBeamBuff(nsp, name, SummonedByUFOBuff.PROP_SCALE)
{
    public const int TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE = new("scale");

    private const float SINK_SPEED = -5;

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Only Y is overwritten, so sideways movement stays as it was.
        if (buff.GetEntity() is { } entity)
            entity.Velocity = entity.Velocity with { Y = SINK_SPEED };
        var timer = buff.GetProperty(PROP_TIMER);
        // Only a timer that exists and is still running passes this test. A missing timer gives
        // null, which takes the path to full size and removal.
        if (timer?.RunToExpired() == false)
        {
            buff.SetProperty(PROP_SCALE, Vector3.One * timer.GetPassedPercentage());
            return;
        }

        buff.SetProperty(PROP_SCALE, Vector3.One);
        buff.Remove();
    }
}

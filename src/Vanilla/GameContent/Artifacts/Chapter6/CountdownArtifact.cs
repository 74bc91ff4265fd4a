/*
 * Base for artifacts that act once per period. PostAdd sets the number to the period and starts a
 * one-second timer; PostUpdate lowers the number whenever the timer expires, calls Act at zero and
 * starts over. The countdown pauses while no enemies are left or the level is cleared.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter6;

/// <summary>Counts seconds while there are enemies, acts, and counts again.</summary>
public abstract class CountdownArtifact(string nsp, string name, int period) : ArtifactDefinition(nsp, name)
{
    public override void PostAdd(Artifact artifact)
    {
        base.PostAdd(artifact);
        artifact.SetNumber(period);
        artifact.SetSecondTimer(TimerHelper.NewSecondTimer(1));
    }

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        if (artifact.Level.IsAllEnemiesCleared() || artifact.Level.IsCleared)
            return;
        var timer = artifact.GetSecondTimer();
        // Lets the countdown go on for an artifact that holds no timer.
        if (timer is null)
        {
            timer = TimerHelper.NewSecondTimer(1);
            artifact.SetSecondTimer(timer);
        }

        if (!timer.RunToExpired())
            return;
        timer.Reset();
        artifact.SetNumber(artifact.GetNumber() - 1);
        // With a period of 60, the sixtieth expiry brings 1 down to 0, acts, and sets 60 again
        // within the same update.
        if (artifact.GetNumber() > 0)
            return;
        Act(artifact.Level);
        artifact.Highlight();
        artifact.SetNumber(period);
    }

    protected abstract void Act(LevelEngine level);
}

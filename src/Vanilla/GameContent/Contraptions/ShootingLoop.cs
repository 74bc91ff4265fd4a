namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>What all shooters do: wait, look whether somebody is there, fire, and wait again.</summary>
internal sealed class ShootingLoop(Detector detector, Action<Entity> fire, Func<Entity, int> getInterval)
{
    public void Tick(Entity entity, FrameTimer? timer)
    {
        if (timer is null || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        if (detector.DetectExists(entity))
            fire(entity);
        // Whoever saw nobody looks again only after a whole interval.
        timer.ResetTime(getInterval(entity));
    }

    /// <summary>Those of a puzzle are as slow as can be, so that it goes the same way each time.</summary>
    public static int GetInterval(Entity entity, int min, int max) => entity.Level.IsIZombie() ? max : entity.RNG.Next(min, max + 1);
}

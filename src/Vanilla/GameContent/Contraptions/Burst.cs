namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Shots that follow one another quickly, the first at once. What is left of them is kept on the shooter.</summary>
internal sealed class Burst(VanillaEntityPropertyMeta<FrameTimer> timerProperty, VanillaEntityPropertyMeta<int> countProperty)
{
    public void Start(Entity entity, int shots, int interval)
    {
        entity.SetBehaviourField(countProperty, shots);
        if (entity.GetBehaviourField(timerProperty) is not { } timer)
            return;
        timer.ResetTime(interval);
        timer.Frame = 0;
    }

    /// <summary>One tick; true when it is time for the next shot.</summary>
    public bool Tick(Entity entity)
    {
        var count = entity.GetBehaviourField(countProperty);
        if (count < 1 || entity.GetBehaviourField(timerProperty) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return false;
        entity.SetBehaviourField(countProperty, count - 1);
        timer.Reset();
        return true;
    }
}

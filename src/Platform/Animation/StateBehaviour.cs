namespace Lumo.Platform.Animation;

/// <summary>What happens when an animator has left a state by itself. One serves all animators.</summary>
public abstract class StateBehaviour
{
    public abstract void OnExit(Animator animator);
}

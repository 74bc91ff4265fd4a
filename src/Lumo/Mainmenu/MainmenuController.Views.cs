namespace Lumo.Mainmenu;

// The eye moves between the room, the cellar below it, and what hangs on the cellar's walls.
public sealed partial class MainmenuController
{
    /// <summary>How long the eye takes, in seconds.</summary>
    public float transitionTime = 1;

    public Vector2 mainmenuBlend = new(0, 0);
    public Vector2 basementBlend = new(0, -1);
    public Vector2 statsBlend = new(-1, -1);
    public Vector2 achievementsBlend = new(1, -1);

    private Vector2 animatorBlendStart;
    private Vector2 animatorBlendEnd;
    private float animatorBlendTimeout;

    public Vector2 GetCurrentAnimatorBlend() => Vector2.Lerp(
        animatorBlendStart, animatorBlendEnd, Transitions.EaseInAndOut((transitionTime - animatorBlendTimeout) / transitionTime));

    public void StartAnimatorTransition(Vector2 target)
    {
        (animatorBlendStart, animatorBlendEnd) = (GetCurrentAnimatorBlend(), target);
        animatorBlendTimeout = transitionTime;
        ui.SetRayblockerActive(true);
    }

    /// <summary>At once, for those who come back from there.</summary>
    public void SetViewToBasement()
    {
        animator.SetTrigger("Instant");
        (animatorBlendStart, animatorBlendEnd, animatorBlendTimeout) = (basementBlend, basementBlend, 0);
        UpdateAnimatorBlend();
        ui.SetRayblockerActive(false);
    }

    protected override void OnFrame(float deltaTime)
    {
        if (animatorBlendTimeout <= 0)
            return;
        animatorBlendTimeout = Math.Max(0, animatorBlendTimeout - deltaTime);
        if (animatorBlendTimeout == 0)
            ui.SetRayblockerActive(false);
        UpdateAnimatorBlend();
    }

    private void UpdateAnimatorBlend()
    {
        var blend = GetCurrentAnimatorBlend();
        animator.SetFloat("BlendX", blend.X);
        animator.SetFloat("BlendY", blend.Y);
    }
}

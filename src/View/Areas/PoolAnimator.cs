using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Areas;

/// <summary>Lets the water of a pool sway and glitter as the scenery's clips say.</summary>
public sealed class PoolAnimator : Component
{
    public Animator? animator;
    public RendererElement? poolElement;

    /// <summary>Moved by clips, like the two below.</summary>
    public float warpTime;
    public float warpSpeed;
    public float causticTime;

    protected override void OnLateFrame(float deltaTime)
    {
        if (poolElement.Exists())
        {
            poolElement.SetFloat("_WarpTime", warpTime);
            poolElement.SetFloat("_CausticTime", causticTime);
            poolElement.ApplyShaderProperties();
        }
        if (animator.Exists())
            animator.SetFloat("WarpSpeed", warpSpeed);
    }
}

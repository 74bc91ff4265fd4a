/*
 * Enlarges the collider beside it while touch is the active pointer, and shrinks it back otherwise
 * or when the component is disabled.
 */
using Lumo.Platform.Pointers;

namespace Lumo.Models.Components;

/// <summary>Makes small things easier to touch with a finger.</summary>
public sealed class MobileColliderExpander : ModelComponent
{
    public float scale = 2.5f;

    private bool active;

    public override void UpdateFrame(float deltaTime)
    {
        if (Main.InputManager.GetActivePointerType() == PointerTypes.TOUCH)
            Enable();
        else
            Disable();
    }

    public void Enable()
    {
        // The flag keeps the factor from piling up frame after frame.
        if (active)
            return;
        active = true;
        Scale(scale);
    }

    public void Disable()
    {
        if (!active)
            return;
        active = false;
        // Undoes the growth by division, 0.4 to 1 and back to 0.4, so scale must not change while
        // active.
        Scale(1 / scale);
    }

    protected override void OnDisable() => Disable();

    private void Scale(float factor)
    {
        switch (Object.Get<SceneCollider>())
        {
            case CircleCollider circle:
                circle.Radius *= factor;
                break;
            case BoxCollider box:
                box.Size *= factor;
                break;
        }
    }
}

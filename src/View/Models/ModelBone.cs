/*
 * Passes light settings on to one LightController and does nothing without one; visibility
 * switches the controller's whole object, not just its light.
 */
using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

/// <summary>Carries the lamp of an entity that shines.</summary>
public sealed class ModelBone : Component
{
    public LightController? lightController;

    public void SetLightVisible(bool visible) => lightController?.Object.Active = visible;
    public void SetLightColor(Color color) => lightController?.SetColor(color);
    public void SetLightRange(Vector2 range) => lightController?.SetRange(range);
}

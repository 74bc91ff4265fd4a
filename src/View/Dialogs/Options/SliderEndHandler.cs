using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Dialogs.Options;

/// <summary>Tells when the player lets go of a slider.</summary>
public sealed class SliderEndHandler : Component, IPointerUpHandler
{
    public event Action<PointerEvent>? OnEnd;

    void IPointerUpHandler.OnPointerUp(PointerEvent pointer) => OnEnd?.Invoke(pointer);
}

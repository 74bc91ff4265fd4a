using Lumo.Platform.Scenes;

namespace Lumo.Platform.Pointers;

public sealed partial class PointerSystem
{
    /// <summary>The nearest object, from a thing upwards, with an active component that handles something.</summary>
    public static SceneObject? FindHandler<T>(SceneObject? thing) where T : class
    {
        for (var above = thing; above is not null; above = above.Parent)
        {
            foreach (var component in above.ComponentSpan)
            {
                if (component is T && component.IsActiveAndEnabled)
                    return above;
            }
        }
        return null;
    }

    /// <summary>Tells all components of an object that handle something. What ends is told to sleeping ones too.</summary>
    public static void Send<T>(SceneObject? target, PointerEvent pointer, Action<T, PointerEvent> tell, bool evenAsleep = false) where T : class
    {
        if (target is null || target.IsDestroyed)
            return;
        for (var i = 0; i < target.Components.Count; i++)
        {
            var component = target.Components[i];
            if (component is T && (evenAsleep || component.IsActiveAndEnabled))
                CallList.Guard(component, static (c, call) => call.Tell((T)(object)c, call.Pointer), (Tell: tell, Pointer: pointer));
        }
    }
}

using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Fades, disables or lets through a whole tree of widgets.</summary>
public sealed class WidgetGroup : Component
{
    public float Opacity { get; set; } = 1;

    /// <summary>Whether the controls in it can be used.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether pointers are stopped by what it holds, rather than reaching what lies behind.</summary>
    public bool BlocksPointers { get; set; } = true;

    /// <summary>Whether all groups round a thing let it be used.</summary>
    public static bool Allow(SceneObject thing)
    {
        for (var above = thing; above is not null; above = above.Parent)
        {
            foreach (var component in above.ComponentSpan)
            {
                if (component is WidgetGroup { Enabled: true, Interactable: false })
                    return false;
            }
        }
        return true;
    }
}

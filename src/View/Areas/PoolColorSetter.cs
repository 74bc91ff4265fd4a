using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Areas;

/// <summary>Fills a pool with what the player can bear to see.</summary>
public sealed class PoolColorSetter : Component
{
    public SpriteRenderer? poolRenderer;
    public Color normalColor = Color.White;
    public Color censoredColor = Color.White;

    protected override void OnEnable()
    {
        if (poolRenderer.Exists())
            poolRenderer.Color = Global.Options.HasBloodAndGore() ? normalColor : censoredColor;
    }
}

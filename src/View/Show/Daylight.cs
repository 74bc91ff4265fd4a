using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>The light that lies on everything; an animation lets night fall.</summary>
public sealed class Daylight : Component
{
    public Color Scene { get; set; } = Color.White;
    public Color Background { get; set; } = Color.White;

    protected override void OnLateFrame(float deltaTime)
    {
        ShaderValues.Global.SetColor("_LightGlobal", Scene);
        ShaderValues.Global.SetColor("_LightBackground", Background);
    }

    protected override void OnDisable() => (Scene, Background) = (Color.White, Color.White);
}

using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Rendering;

/// <summary>Cuts out renderers of its group that ask for masks: its shape is where the picture is more than half opaque.</summary>
public sealed class SpriteMask : Component
{
    public Sprite? Sprite { get; set; }

    internal void Draw(RenderContext context)
    {
        if (Sprite is not null)
            context.Batch.Draw(Sprite, Object.WorldMatrix, SpriteStyle.Plain);
    }
}

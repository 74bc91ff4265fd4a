using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.View.Lists;

namespace Lumo.View.Talks;

/// <summary>Puts a portrait together where nobody looks, and takes a picture of it.</summary>
public sealed class CharacterPortraitComponent : Component
{
    public Camera renderCamera = null!;
    public ElementList layers = null!;

    public void ChangeVariant(CharacterPortraitViewData data)
    {
        layers.updateList(data.layers.Length, (i, layer) =>
        {
            layer.Get<CharacterPortraitComponentLayer>()!.UpdateLayer(data.layers[i]);
            layer.Get<SpriteRenderer>()!.SortingOrder = i;
        });
        var (width, height) = (data.width / Sprite.PIXELS_PER_UNIT, data.height / Sprite.PIXELS_PER_UNIT);
        renderCamera.OrthographicSize = height / 2;
        renderCamera.Object.LocalPosition = new Vector3(width / 2, height / 2, 0);
    }

    /// <summary>Draws it once, as large as the target is.</summary>
    public void Render(SceneRenderer renderer, RenderTarget target)
    {
        Object.Active = true;
        renderCamera.Target = target;
        renderer.Draw(renderCamera, [Object]);
        renderCamera.Target = null;
        Object.Active = false;
    }
}

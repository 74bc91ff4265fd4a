using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models;

/// <summary>Photographs models, for cards and the almanac.</summary>
public sealed class ModelManager : GameComponent
{
    private SceneObject? modelShotRoot;
    private SceneObject? modelShotPosition;
    private Camera? modelShotCamera;

    /// <summary>A picture of a model; null when there is none, or nothing to draw with.</summary>
    /// <param name="offset">Where the model stands from the middle of the picture, in pixels.</param>
    public Sprite? ShotIcon(NamespaceID id, int width, int height, Vector2 offset, string? name = null)
    {
        if (Main.Program.Renderer is not { } renderer)
            return null;
        SetUp();
        modelShotPosition!.LocalPosition = new Vector3(offset.X, offset.Y, 0) / Sprite.PIXELS_PER_UNIT;
        if (new ModelBuilder(Main.ResourceManager, id, modelShotCamera, 0).Build(modelShotPosition) is not { } model)
        {
            Log.LogWarning($"The model asset of {id} is missing.");
            return null;
        }
        model.Object.LocalPosition = Vector3.Zero;
        AlignAllChildrenSprites(model);
        if (Main.ResourceManager.GetModelMeta(id)!.UpdateAnimatorOnShot)
            model.UpdateAnimators(0);
        model.UpdateFrame(0);

        // As sharp as the drawings that it shows.
        var density = GetDensity(model);
        using var target = renderer.Context.Device.CreateTarget((int)MathF.Round(width * density), (int)MathF.Round(height * density));
        modelShotCamera!.Target = target;
        modelShotCamera.OrthographicSize = height / Sprite.PIXELS_PER_UNIT / 2;
        renderer.Draw(modelShotCamera, [modelShotRoot!]);
        var picture = target.Read();
        modelShotCamera.Target = null;
        model.Object.DestroyNow();
        return Main.ResourceManager.CreateSprite(picture, new Rect(0, 0, picture.Width, picture.Height), new Vector2(0.5f, 0.5f), name ?? "ModelIcon", density);
    }

    /// <summary>Puts every picture of a model on whole pixels, so that nothing is blurred.</summary>
    public static void AlignAllChildrenSprites(Model model)
    {
        foreach (var part in model.Object.GetAllInChildren<SpriteRenderer>())
        {
            if (part.Sprite is not { } sprite)
                continue;
            var corner = part.Object.Position.XY - Vector2.Scale(sprite.Pivot / Sprite.PIXELS_PER_UNIT, part.Object.Scale.XY);
            part.Object.Position += new Vector3(Round(corner.X) - corner.X, Round(corner.Y) - corner.Y, 0);
        }

        static float Round(float place) => MathF.Round(place * Sprite.PIXELS_PER_UNIT) / Sprite.PIXELS_PER_UNIT;
    }

    private void SetUp()
    {
        if (modelShotRoot is not null)
            return;
        modelShotRoot = new SceneObject("model shots", Object);
        modelShotPosition = new SceneObject("position", modelShotRoot);
        // Disabled: it only looks when it is asked to.
        modelShotCamera = new SceneObject("camera", modelShotRoot) { LocalPosition = new Vector3(0, 0, -10) }
            .Add(new Camera { Background = Color.Clear, Enabled = false });
    }

    private static float GetDensity(Model model) =>
        model.Object.GetAllInChildren<SpriteRenderer>().Find(static part => part.Sprite is not null)?.Sprite is { } sprite
            ? sprite.Area.Width / sprite.Size.X : 1;
}

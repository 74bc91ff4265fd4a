using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Rendering;

/// <summary>Draws trees of objects through their cameras.</summary>
public sealed class SceneRenderer(GraphicsDevice device) : IDisposable
{
    private readonly RenderContext context = new(device);
    private readonly RenderQueue queue = new();
    private readonly SceneLight light = new();
    private readonly List<SpriteRenderer> lamps = [];
    private readonly List<Camera> cameras = [];
    private RenderTarget? coarse;

    public RenderContext Context => context;

    /// <summary>Draws everything that the trees' cameras see, in the order of their depth. What none of them covers is black.</summary>
    public void Draw(IReadOnlyList<SceneObject> roots)
    {
        cameras.Clear();
        foreach (var root in roots)
            FindCameras(root);
        if (cameras.Count == 0 || cameras.Exists(static c => c.Target is null))
        {
            device.Target = null;
            device.Clear(Color.Black);
        }
        cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        foreach (var camera in cameras)
            Draw(camera, roots);
    }

    /// <summary>Draws through one camera on request, whether it is enabled or not.</summary>
    public void Draw(Camera camera, IReadOnlyList<SceneObject> roots)
    {
        var view = camera.View;
        context.View = view;
        queue.Begin();
        lamps.Clear();
        var bounds = view.Bounds;
        foreach (var root in roots)
            Collect(root, RenderQueue.ROOT, bounds, camera, camera.DrawsScene);

        // Figures in the interface stand in no scene's night.
        var seen = camera.DrawsScene ? Light(view) : null;
        var surface = camera.Target;
        if (camera.CoarseHeight > 0)
            DrawCoarse(camera, view, seen, surface);
        else
        {
            device.Target = surface;
            device.SetViewport(view.Pixels);
            DrawQueue(camera, view, seen);
            device.SetViewport(null);
        }
        device.Target = null;
    }

    public void Dispose()
    {
        coarse?.Dispose();
        context.Batch.Dispose();
        context.Glyphs.Dispose();
    }

    private void DrawQueue(Camera camera, in CameraView view, SceneLight? seen)
    {
        if (camera.Background is { } background)
        {
            device.SetScissor(device.Viewport.Size == device.Size ? null : device.Viewport);
            device.Clear(background);
            device.SetScissor(null);
        }
        context.Batch.Begin(view.ToClip, seen);
        queue.Draw(context);
        context.Batch.Flush();
    }

    private void DrawCoarse(Camera camera, in CameraView view, SceneLight? seen, RenderTarget? surface)
    {
        var width = Math.Max(1, (int)MathF.Round(camera.CoarseHeight * view.Aspect));
        if (coarse?.Width != width || coarse.Height != camera.CoarseHeight)
        {
            coarse?.Dispose();
            coarse = device.CreateTarget(width, camera.CoarseHeight, false);
        }
        device.Target = coarse;
        device.Clear(Color.Clear);
        DrawQueue(camera, view, seen);
        device.Target = surface;
        device.SetViewport(view.Pixels);
        Cover(coarse.Texture);
        device.SetViewport(null);
    }

    private SceneLight? Light(in CameraView view)
    {
        light.Begin(view.Bounds, Colour(ShaderName.LightGlobal), Colour(ShaderName.LightBackground) * Colour(ShaderName.BackgroundTint));
        // By day lamps are not seen.
        if (light.IsDay)
            return null;
        // Lamps come and go with the night: the darker it is, the more they outshine the day.
        var darkness = 1 - Math.Min(light.Global.R, Math.Min(light.Global.G, light.Global.B));
        light.Brightest = ShaderValues.Global.TryGet(ShaderName.HdrDisabled, out var v) && v.X != 0 ? 1 : Math.Min(1.25f, 1 + darkness * 2);
        foreach (var lamp in lamps)
            lamp.Shine(light);
        return light;

        static Color Colour(int name) => ShaderValues.Global.TryGet(name, out var c) ? new(c.X, c.Y, c.Z, c.W) : Color.White;
    }

    private void Cover(Texture texture)
    {
        var picture = new Sprite("", texture, new(0, 0, texture.Width, texture.Height), Vector2.Zero);
        context.Batch.Begin(Matrix3x2.Identity);
        context.Batch.Draw(picture, Matrix3x2.Identity, SpriteStyle.Plain, new(-1, -1, 2, 2));
        context.Batch.Flush();
    }

    private void FindCameras(SceneObject thing)
    {
        if (!thing.IsActive)
            return;
        foreach (var component in thing.ComponentSpan)
        {
            if (component is Camera { Enabled: true } camera)
                cameras.Add(camera);
        }
        foreach (var child in thing.ChildSpan)
            FindCameras(child);
    }

    private void Collect(SceneObject thing, int group, in Rect view, Camera camera, bool isSeen)
    {
        if (!thing.IsActive)
            return;
        foreach (var component in thing.ComponentSpan)
        {
            if (component is ICameraSpace { Camera: { } own })
            {
                if (own != camera)
                    return;
                isSeen = true;
            }
            if (component.Enabled && component is SortingGroup sorting)
                group = queue.Open(sorting.SortAtRoot ? RenderQueue.ROOT : group, sorting.SortingLayerID, sorting.SortingOrder, thing.Depth);
        }
        foreach (var component in thing.ComponentSpan)
        {
            if (!isSeen || !component.Enabled)
                continue;
            if (component is Renderer renderer)
            {
                if (!renderer.IsVisible(view))
                    continue;
                if (renderer is SpriteRenderer { IsLamp: true } lamp)
                    lamps.Add(lamp);
                else
                    queue.Add(group, renderer.SortingLayerID, renderer.SortingOrder, thing.Depth, renderer);
            }
            else if (component is SpriteMask mask)
                queue.AddMask(group, mask);
        }
        foreach (var child in thing.ChildSpan)
            Collect(child, group, view, camera, isSeen);
    }
}

using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Tests.Graphics;
using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Rendering;

public class SceneRendererTests
{
    private readonly SceneObject root = new SceneTree().AddRoot("scene");
    private readonly Camera camera;

    public SceneRendererTests()
    {
        // One unit is ten pixels; the camera looks at (0, 0) to (4, 4).
        var eye = new SceneObject("camera", root);
        eye.LocalPosition = new(2, 2, -10);
        camera = eye.Add<Camera>();
        camera.OrthographicSize = 2;
        camera.Background = Color.Black;
    }

    [Fact]
    public void Layer_then_order_then_distance_then_place_decide()
    {
        Box(root, Color.Red, 0, 0, 1, 1).SortingLayerName = "Foreground";
        Box(root, Color.Green, 0, 0, 1, 1).SortingOrder = 5;
        Box(root, Color.Green, 1, 0, 1, 1).SortingOrder = 5;
        Box(root, Color.Blue, 1, 0, 1, 1);
        Box(root, Color.Green, 2, 0, 1, 1);
        Box(root, Color.Blue, 2, 0, 1, 1, z: 1);
        Box(root, Color.Blue, 3, 0, 1, 1);
        Box(root, Color.Green, 3, 0, 1, 1);
        Assert.Equal([Color.Red, Color.Green, Color.Green, Color.Green], Row(Draw(), 0));
    }

    [Fact]
    public void Groups_do_not_mix()
    {
        // The nearer figure covers the other one whole, whatever orders its parts have.
        foreach (var (color, z) in new[] { (Color.Red, 0f), (Color.Blue, 1f) })
        {
            var figure = new SceneObject("figure", root);
            figure.LocalPosition = new(0, 0, z);
            figure.Add<SortingGroup>();
            Box(figure, color, 0, 0, 2, 1).SortingOrder = z > 0 ? 50 : 0;
            var hat = new SceneObject("hat", figure);
            hat.Add<SortingGroup>().SortAtRoot = true;
            hat.Get<SortingGroup>()!.SortingOrder = z > 0 ? 1 : 0;
            Box(hat, color, 2, 0, 1, 1);
        }
        Assert.Equal([Color.Red, Color.Red, Color.Blue, Color.Black], Row(Draw(), 0));
    }

    [Fact]
    public void Masks_reach_their_group_only()
    {
        var group = new SceneObject("group", root);
        group.Add<SortingGroup>();
        group.Add<SpriteMask>();
        foreach (var owner in new[] { group, root })
        {
            var y = owner == group ? 0 : 1;
            Box(owner, Color.Red, 0, y, 4, 1).MaskInteraction = MaskInteraction.VisibleInsideMask;
            Box(owner, Color.Green, 0, y + 2, 4, 1).MaskInteraction = MaskInteraction.VisibleOutsideMask;
        }
        var picture = Draw(device =>
        {
            group.Get<SpriteMask>()!.Sprite = Square(device, 2, 4);
        });
        Assert.Equal([Color.Red, Color.Red, Color.Black, Color.Black], Row(picture, 0));
        Assert.Equal([Color.Black, Color.Black, Color.Black, Color.Black], Row(picture, 1));
        Assert.Equal([Color.Black, Color.Black, Color.Green, Color.Green], Row(picture, 2));
        Assert.Equal([Color.Green, Color.Green, Color.Green, Color.Green], Row(picture, 3));
    }

    [Fact]
    public void Cameras_share_the_surface_by_depth_and_viewport()
    {
        Box(root, Color.Green, 0, 0, 4, 4);
        var other = new SceneObject("other", root) { LocalPosition = new(100, 2, 0) };
        var second = other.Add(new Camera { OrthographicSize = 2, Viewport = new(0.5f, 0, 0.5f, 1), Depth = 1 });
        Box(root, Color.Red, 99.5f, 0, 0.5f, 4);
        var picture = Draw(_ => second.Target = camera.Target);
        // The second one is half as wide: one unit on each side of its centre.
        Assert.Equal([Color.Green, Color.Green, Color.Red, Color.Green], Row(picture, 0));
    }

    [Fact]
    public void The_interface_is_seen_by_its_own_camera_only()
    {
        Box(root, Color.Green, 0, 0, 2, 4);
        var eye = new SceneObject("eye", root) { LocalPosition = new(2, 2, 0) };
        var own = eye.Add(new Camera { OrthographicSize = 2, Depth = 1, DrawsScene = false, Viewport = new(0, 0, 1, 0.5f) });
        var canvas = new SceneObject("canvas", root);
        canvas.Add(new Space(own));
        Box(canvas, Color.Red, 2, 0, 1, 4);
        // The second camera shows twice as wide a piece, on the lower half.
        var picture = Draw(_ => own.Target = camera.Target);
        Assert.Equal([Color.Green, Color.Green, Color.Black, Color.Black], Row(picture, 3));
        Assert.Equal((Color.Red, Color.Black), (picture[22, 35], picture[28, 35]));
    }

    private sealed class Space(Camera camera) : Component, ICameraSpace
    {
        public Camera? Camera => camera;
    }

    [Fact]
    public void A_coarse_picture_has_large_pixels()
    {
        Box(root, Color.Red, 0, 0, 1.1f, 4);
        camera.CoarseHeight = 4;
        Assert.Equal([Color.Red, Color.Black, Color.Black, Color.Black], Row(Draw(), 0));
        Assert.Equal((Color.Red, Color.Black), (Draw()[9, 9], Draw()[10, 9]));
    }

    [Fact]
    public void Particles_follow_their_object_or_stay_behind()
    {
        foreach (var (local, y) in new[] { (true, 0), (false, 1) })
        {
            var sparks = new SceneObject("sparks", root) { LocalPosition = new(1, 0, 0) };
            sparks.Add(new Sparks(local, new(new(0.5f, y + 0.5f), 0, new(1, 1), Color.Red, 0), new(new(1.5f, y + 0.5f), 90, new(1, 1), Color.Blue, 0)));
            sparks.Add<ParticleRenderer>();
        }
        var picture = Draw();
        Assert.Equal([Color.Black, Color.Red, Color.Blue, Color.Black], Row(picture, 0));
        Assert.Equal([Color.Red, Color.Blue, Color.Black, Color.Black], Row(picture, 1));
    }

    [Fact]
    public void Thin_lines_stay_in_pictures_that_are_shown_small()
    {
        // Every fourth column is white, and four columns make one pixel.
        var stripes = new Picture(160, 160);
        for (var i = 0; i < stripes.Pixels.Length; i++)
            stripes.Pixels[i] = (byte)(i % 4 == 3 || i / 4 % 4 == 0 ? 255 : 0);
        var page = new SceneObject("page", root);
        page.Add<Canvas>().Mode = CanvasMode.Scene;
        var place = new SceneObject("place", page);
        place.LocalPosition = new(2, 2, 0);
        place.Add<Box>().Size = new(4, 4);
        var image = place.Add<Image>();
        var picture = Draw(device =>
        {
            image.Sprite = new Sprite("stripes", device.CreateTexture(stripes), new(0, 0, 160, 160), new(0.5f, 0.5f));
            page.Get<Canvas>()!.Arrange();
        });
        Assert.All(Row(picture, 1), static color => Assert.InRange(color.R, 0.15f, 0.35f));
    }

    [Fact]
    public void A_camera_on_its_head_sees_what_a_mask_leaves()
    {
        var page = new SceneObject("page", root);
        page.Add<Canvas>().Mode = CanvasMode.Scene;
        var window = new SceneObject("window", page) { LocalPosition = new(1, 2, 0) };
        window.Add<Box>().Size = new(2, 4);
        window.Add<BoxMask>();
        var inside = new SceneObject("inside", window);
        inside.Add<Box>().Size = new(8, 4);
        var image = inside.Add<Image>();
        image.Color = Color.Red;
        camera.Object.LocalAngles = new(0, 0, 180);
        var picture = Draw(device =>
        {
            image.Sprite = Square(device);
            page.Get<Canvas>()!.Arrange();
        });
        Assert.Equal([Color.Black, Color.Black, Color.Red, Color.Red], Row(picture, 0));
    }

    private sealed class Sparks(bool isLocal, params DrawnParticle[] particles) : Component, IParticleSource
    {
        public ReadOnlySpan<DrawnParticle> Particles => particles;
        public bool IsLocal => isLocal;
    }

    private static SpriteRenderer Box(SceneObject owner, Color color, float x, float y, float width, float height, float z = 0)
    {
        var thing = new SceneObject("box", owner);
        thing.LocalPosition = new(x, y, z);
        thing.LocalScale = new(width, height, 1);
        var renderer = thing.Add<SpriteRenderer>();
        renderer.Color = color;
        return renderer;
    }

    private static Sprite Square(GraphicsDevice device, float width = 1, float height = 1) =>
        new("square", device.White.Texture, new(0, 0, 100 * width, 100 * height), Vector2.Zero);

    private Picture Draw(Action<GraphicsDevice>? prepare = null) => Screen.Run(device =>
    {
        using var scene = new SceneRenderer(device);
        using var target = device.CreateTarget(40, 40);
        camera.Target = target;
        prepare?.Invoke(device);
        var renderers = new List<SpriteRenderer>();
        root.GetAllInChildren(renderers);
        foreach (var renderer in renderers)
            renderer.Sprite = Square(device);
        scene.Draw([root]);
        return target.Read();
    });

    private static Color[] Row(Picture picture, int row) => [.. Enumerable.Range(0, 4).Select(x => picture[x * 10 + 5, 35 - row * 10])];
}

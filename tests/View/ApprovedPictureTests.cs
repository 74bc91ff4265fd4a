using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Particles;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Tests;

/// <summary>
/// Frames that somebody has looked at and found good. After a change that is meant, look at the new ones and keep them:
/// LUMO_APPROVE=1 ./test View Approved
/// </summary>
[Collection(nameof(GameContent))]
public sealed class ApprovedPictureTests(GameContent content)
{
    private const int WIDTH = 640, HEIGHT = 360;

    // Other drivers and fonts shift edges by a little; what is kept is half as large, which smooths most of that.
    private const int SHRINK = 2;
    private const int BLOCK = 10;
    private const float MOST_IN_BLOCK = 24;

    private static readonly (string Name, string Template, Color Light)[] frames =
    [
        ("figures", "scenes/cast", Color.White),
        ("figures-at-night", "scenes/cast", new(0.5f, 0.5f, 0.8f)),
        ("widgets", "pages/widgets", Color.White),
    ];

    // One test, since all are drawn on one surface, which stays on its thread.
    [Fact]
    public void Looks_as_approved()
    {
        GameFonts.Need();
        using var context = SdlGraphicsContext.CreateOffscreen(WIDTH, HEIGHT);
        using var device = new GraphicsDevice(context);
        using var renderer = new SceneRenderer(device);
        content.Art.Upload(device);
        Camera.ScreenSize = new(WIDTH, HEIGHT);
        var differences = frames.Select(frame => Compare(frame.Name, Shrunk(Draw(renderer, frame.Template, frame.Light)))).ToList();
        Assert.Equal([], differences.OfType<string>());
    }

    private string? Compare(string name, Picture shown)
    {
        var file = Path.Combine(content.Top, "tests/View/Approved", name + ".png");
        if (Environment.GetEnvironmentVariable("LUMO_APPROVE") is "1")
            shown.SavePng(file);
        if (FindDifference(shown, Picture.Decode(File.ReadAllBytes(file))!) is not { } difference)
            return null;
        var seen = Path.Combine(Path.GetTempPath(), $"lumo-{name}.png");
        shown.SavePng(seen);
        return $"{name} looks different {difference}; what is drawn now lies in {seen}";
    }

    private Picture Draw(SceneRenderer renderer, string template, Color light)
    {
        var tree = new SceneTree();
        Still(tree, content.Library.Templates.Create(template));
        tree.Update(0);
        ShaderValues.Global.SetColor("_LightGlobal", light);
        ShaderValues.Global.SetColor("_LightBackground", light);
        renderer.Draw(tree.Roots);
        ShaderValues.Global.SetColor("_LightGlobal", Color.White);
        ShaderValues.Global.SetColor("_LightBackground", Color.White);
        return renderer.Context.Device.Read();
    }

    /// <summary>Takes all chance out of it: every figure begins at the same moment, and moves no further than this.</summary>
    private static void Still(SceneTree tree, SceneObject root)
    {
        var animators = root.GetAllInChildren<Animator>(true);
        foreach (var animator in animators)
            (animator.Scatter, animator.Enabled) = (false, false);
        tree.AddRoot(root);
        foreach (var animator in animators)
            animator.Update(0.4f);
        foreach (var particles in root.GetAllInChildren<ParticleSystem>(true))
            particles.Stop(false, true);
    }

    private static Picture Shrunk(Picture picture)
    {
        var small = new Picture(picture.Width / SHRINK, picture.Height / SHRINK);
        for (var i = 0; i < small.Pixels.Length; i++)
        {
            var (channel, x, y) = (i % 4, i / 4 % small.Width * SHRINK, i / 4 / small.Width * SHRINK);
            var sum = 0;
            for (var part = 0; part < SHRINK * SHRINK; part++)
                sum += picture.Pixels[((y + part / SHRINK) * picture.Width + x + part % SHRINK) * 4 + channel];
            small.Pixels[i] = (byte)(sum / (SHRINK * SHRINK));
        }
        return small;
    }

    /// <summary>Where a whole block looks different, rather than an edge here and there.</summary>
    private static string? FindDifference(Picture shown, Picture approved)
    {
        Assert.Equal((approved.Width, approved.Height), (shown.Width, shown.Height));
        for (var top = 0; top < shown.Height; top += BLOCK)
        {
            for (var left = 0; left < shown.Width; left += BLOCK)
            {
                var difference = 0;
                for (var i = 0; i < BLOCK * BLOCK * 4; i++)
                {
                    var place = ((top + i / 4 / BLOCK) * shown.Width + left + i / 4 % BLOCK) * 4 + i % 4;
                    difference += Math.Abs(shown.Pixels[place] - approved.Pixels[place]);
                }
                if (difference > MOST_IN_BLOCK * BLOCK * BLOCK * 3)
                    return $"round ({left * SHRINK}, {top * SHRINK}) of {WIDTH} x {HEIGHT}";
            }
        }
        return null;
    }
}

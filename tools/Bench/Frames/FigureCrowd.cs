using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Bench.Frames;

/// <summary>The game's garden with 45 contraptions, 150 undead and 305 shots, all of them moving.</summary>
internal sealed class FigureCrowd
{
    private static readonly string[] machines = ["dispenser", "furnace", "wall", "dispenser-frost", "thunder-drum"];
    private static readonly string[] dead = ["undead", "undead-helmet", "undead-robe", "undead-cap", "skeleton"];

    private readonly TemplateLibrary templates;
    private readonly SceneObject level;

    public FigureCrowd(ArtLibrary art, RenderTarget target)
    {
        templates = GameContent.LoadTemplates(art);
        level = Tree.AddRoot("level");
        new SceneObject("camera", level) { LocalPosition = new(6.17f, 3, -10) }.Add(new Camera { Target = target, Background = Color.Black });
        templates.Create("areas/garden").SetParent(level, false);
        var random = new Random(2);
        for (var lane = 0; lane < 5; lane++)
        {
            var z = 0.4f + lane * 0.8f;
            for (var i = 0; i < 9; i++)
                Put(machines[(lane + i) % machines.Length], 3 + i * 0.8f, z);
            for (var i = 0; i < 30; i++)
                Put(dead[i % dead.Length], 4 + random.NextSingle() * 6.5f, z);
            for (var i = 0; i < 61; i++)
            {
                var shot = new SceneObject("shot", level) { LocalPosition = new(3 + random.NextSingle() * 7.5f, z + 0.3f, z) };
                shot.Add(new SpriteRenderer { Sprite = art.Get(i % 2 == 0 ? "shot/energy" : "shot/hit") });
            }
        }
    }

    public SceneTree Tree { get; } = new();

    private void Put(string model, float x, float z)
    {
        var figure = templates.Create("models/" + model);
        figure.SetParent(level, false);
        figure.LocalPosition = new(x, z, z);
    }
}

using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Bench.Frames;

/// <summary>The garden with 45 contraptions, 150 undead and 305 shots, each figure a group of parts that turn.</summary>
internal sealed class FigureCrowd
{
    private static readonly (string Part, float X, float Y, float Angle)[] Dispenser =
    [
        ("common/shadow", 0, 0, 0), ("common/key", -19, 14, -8), ("dispenser/body", 0, 0, 0), ("dispenser/spout", 11, 16, 6),
        ("dispenser/globe", -4, 45, 0), ("dispenser/eyes", -4, 45, 0), ("dispenser/glass", -4, 45, 0), ("dispenser/cap", -4, 65, 0),
    ];

    private static readonly (string Part, float X, float Y, float Angle)[] Undead =
    [
        ("common/shadow", -7, 0, 0), ("undead/forearm", -14, 37, -46), ("undead/arm", -10, 51, -20), ("undead/shin", 0, 18, 34),
        ("undead/foot-bare", 8, 7, 31), ("undead/thigh", -4, 30, 20), ("undead/shin", -1, 19, -4), ("undead/foot", -2, 5, 0),
        ("undead/thigh", 4, 30, -26), ("undead/torso", 0, 30, 10), ("undead/throat", -4, 55, 6), ("undead/jaw", -5, 56, 6),
        ("undead/head", -4, 55, 6), ("undead/ear", -4, 55, 6), ("undead/forearm", -10, 40, -78), ("undead/arm", 1, 49, -50),
    ];

    private readonly ArtLibrary art;
    private readonly List<SceneObject> parts = [];
    private float time;

    public FigureCrowd(ArtLibrary art, RenderTarget target, bool lamps)
    {
        this.art = art;
        var level = Tree.AddRoot("level");
        var eye = new SceneObject("camera", level) { LocalPosition = new(5.3f, 3, -10) };
        eye.Add(new Camera { Target = target, Background = Color.Black });
        Garden(level);
        var random = new Random(2);
        for (var lane = 0; lane < 5; lane++)
        {
            var z = 0.4f + lane * 0.8f;
            for (var i = 0; i < 9; i++)
                Figure(level, Dispenser, 3 + i * 0.8f, z);
            for (var i = 0; i < 30; i++)
                Figure(level, Undead, 4 + random.NextSingle() * 6.5f, z);
            for (var i = 0; i < 61; i++)
                Part(new("shot", level) { LocalPosition = new(3 + random.NextSingle() * 7.5f, z + 0.3f, z) }, i % 2 == 0 ? "shot/sweet" : "shot/hit");
            for (var i = 0; lamps && i < 4; i++)
                Part(new("lamp", level) { LocalPosition = new(3 + i * 2, z, 0), LocalScale = new(3, 3, 1) }, "furnace/halo").IsLamp = true;
        }
    }

    public SceneTree Tree { get; } = new();

    /// <summary>Turns every part a little, as animations do.</summary>
    public void Move()
    {
        time += 1 / 60f;
        var swing = MathF.Cos(time * 3) * 0.5f;
        foreach (var part in parts)
            part.LocalAngles += new Vector3(0, 0, swing);
    }

    private void Garden(SceneObject level)
    {
        var garden = new SceneObject("garden", level);
        garden.Add(new SortingGroup { SortingLayerName = "Background" });
        foreach (var layer in new[] { "sky", "hills", "lawn", "street", "fence", "deck", "wall", "roof" })
            Part(new(layer, garden), "garden/" + layer);
        for (var cell = 0; cell < 45; cell++)
        {
            var place = new Vector3(3 + cell % 9 * 0.8f, 0.72f + cell / 9 * 0.8f, 0);
            Part(new("patch", garden) { LocalPosition = place }, cell % 2 == 0 ? "garden/patch-light-1" : "garden/patch-dark-1");
        }
    }

    private void Figure(SceneObject level, (string Part, float X, float Y, float Angle)[] rig, float x, float z)
    {
        var figure = new SceneObject("figure", level) { LocalPosition = new(x, z, z) };
        figure.Add<SortingGroup>();
        foreach (var (name, partX, partY, angle) in rig)
        {
            var part = new SceneObject(name, figure) { LocalPosition = new(partX / 100, partY / 100, 0), LocalAngles = new(0, 0, angle) };
            Part(part, name);
            parts.Add(part);
        }
    }

    private SpriteRenderer Part(SceneObject owner, string picture) => owner.Add(new SpriteRenderer { Sprite = art.Get(picture) });
}

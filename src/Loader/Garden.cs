using Lumo.Platform.Art;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Loader;

/// <summary>The first scene: the garden by day, with one dispenser that fires where the player clicks.</summary>
internal static class Garden
{
    private static readonly (string Part, float X, float Y)[] Dispenser =
    [
        ("common/shadow", 0, 0), ("common/key", -0.19f, 0.14f), ("dispenser/body", 0, 0), ("dispenser/spout", 0.11f, 0.16f),
        ("dispenser/globe", -0.04f, 0.45f), ("dispenser/eyes", -0.04f, 0.45f), ("dispenser/glass", -0.04f, 0.45f), ("dispenser/cap", -0.04f, 0.65f),
    ];

    public static SceneObject Build(ArtLibrary art, AudioLibrary sounds)
    {
        var level = new SceneObject("garden");
        var eye = new SceneObject("camera", level) { LocalPosition = new(6.4f, 3, -10) };
        eye.Add(new Camera { Background = Color.Black });
        eye.Add<AudioListener>();

        var ground = new SceneObject("ground", level);
        ground.Add(new SortingGroup { SortingLayerName = "Background" });
        foreach (var layer in new[] { "sky", "hills", "lawn", "street", "fence", "deck", "wall", "roof" })
            Show(ground, art, "garden/" + layer, 0, 0);

        var figure = new SceneObject("dispenser", level) { LocalPosition = new(4.6f, 2, 2) };
        figure.Add<SortingGroup>();
        foreach (var (part, x, y) in Dispenser)
            Show(figure, art, part, x, y);
        figure.Add(new Shooter(art.Get("shot/sweet"), sounds.Find("sounds/shot")));
        Play(level, sounds);
        return level;
    }

    private static void Show(SceneObject owner, ArtLibrary art, string picture, float x, float y) =>
        new SceneObject(picture, owner) { LocalPosition = new(x, y, 0) }.Add(new SpriteRenderer { Sprite = art.Get(picture) });

    private static void Play(SceneObject level, AudioLibrary sounds)
    {
        AudioMixer.Main.SubTrack.Level = MixerGroup.Silence;
        var main = new SceneObject("music", level).Add(new AudioSource { Clip = sounds.Find("musics/day/main"), Group = "MainWeight", Loop = true });
        new SceneObject("battle music", level).Add(new AudioSource { Clip = sounds.Find("musics/day/sub"), Group = "SubWeight", Loop = true, Leader = main });
    }
}

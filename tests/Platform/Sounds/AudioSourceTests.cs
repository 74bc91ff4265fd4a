using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Platform.Tests.Sounds;

/// <summary>Sources play through the game's own mixer, which nothing else in the tests does.</summary>
public class AudioSourceTests
{
    private readonly SceneTree tree = new();

    [Fact]
    public void A_source_sounds_from_its_place_while_its_object_is_active()
    {
        var clip = new AudioClip("flat", 1, Enumerable.Repeat((short)8192, 44100).ToArray());
        var scene = tree.AddRoot("scene");
        new SceneObject("ear", scene) { LocalPosition = new(20, 0, 0) }.Add<AudioListener>();
        var thing = new SceneObject("thing") { LocalPosition = new(14, 0, 0) };
        var source = thing.Add(new AudioSource { Clip = clip, SpatialBlend = 1 });
        Assert.False(source.IsPlaying);

        thing.SetParent(scene);
        Assert.True(source.IsPlaying);
        var heard = Pull();
        Assert.True(heard[^2] > heard[^1] && heard[^1] > 0, "it lies to the left");

        thing.LocalPosition = new(26, 0, 0);
        tree.Update(0.01f);
        Pull();
        heard = Pull();
        Assert.True(heard[^2] < heard[^1], "it lies to the right");

        scene.Active = false;
        Pull();
        Assert.False(source.IsPlaying);
        Assert.Equal(0, Pull()[^1]);
    }

    [Fact]
    public void However_loud_a_source_is_played_it_leaves_room_for_the_others()
    {
        var clip = new AudioClip("flat", 1, Enumerable.Repeat((short)1024, 44100).ToArray());
        var source = tree.AddRoot("thing").Add(new AudioSource { Clip = clip });
        Pull();
        var usual = Pull()[^1];
        source.Volume = 5;
        Pull();
        Assert.Equal(2 * usual, Pull()[^1], 0.001f);
        source.Object.Active = false;
        Pull();
    }

    private static float[] Pull()
    {
        var samples = new float[1024];
        AudioMixer.Main.Render(samples);
        return samples;
    }
}

using Lumo.Platform.Sounds;

namespace Lumo.Platform.Tests.Sounds;

public sealed class AudioLibraryTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lumo-sounds").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void A_description_sounds_as_it_says()
    {
        var clip = Load("sounds/beep", """<sound><tone pitch="a4" time="0.5"/></sound>""").Find("sounds/beep")!;
        Assert.InRange(clip.Length, 0.5f, 0.53f);
        // 440 hertz cross zero 880 times a second.
        var crossings = 0;
        for (var i = 4410; i < 13230; i++)
            crossings += clip.Data[i] >= 0 != clip.Data[i - 1] >= 0 ? 1 : 0;
        Assert.InRange(crossings, 175, 177);
        Assert.Equal(0, clip.Data[^1]);
    }

    [Fact]
    public void Both_tracks_of_a_piece_are_equally_long_and_share_what_both_play()
    {
        var library = Load("musics/tune", """
            <music tempo="120" steps="2" beats="4">
              <instrument name="horn"><tone/></instrument>
              <bars name="a">c4 - e4 - g4+c5 - . . |</bars>
              <part play="horn">{a} ( {a} )x3</part>
              <part play="horn" track="sub" tune="-12">x x x x . . . .</part>
            </music>
            """);
        var (main, sub) = (library.Find("musics/tune/main")!, library.Find("musics/tune/sub")!);
        Assert.Equal(8 * AudioClip.RATE, main.Samples);
        Assert.Equal(main.Samples, sub.Samples);
        // The last beat of a bar is empty in both; the second is not alike.
        Assert.NotEqual(main.Data[22050..44100], sub.Data[22050..44100]);
        Assert.Contains("musics/tune", library.Names());
        Assert.Null(library.Find("musics/tune/other"));
    }

    [Theory]
    [InlineData("""<sound><tone wave="round"/></sound>""", "sounds/bad.xml:1: <tone>: wave=\"round\" should be one of sine, triangle, saw, square, pulse")]
    [InlineData("""<sound><tone pich="a4"/></sound>""", "sounds/bad.xml:1: <tone>: it has no \"pich\"")]
    [InlineData("""<sound><tone volume="1 0.2:0 0.1:1"/></sound>""", "sounds/bad.xml:1: <tone>: volume=\"1 0.2:0 0.1:1\" should be like \"1 0.1:0.5 0.4:0\"")]
    [InlineData("<sound><tone></sound>", "sounds/bad.xml:1: ")]
    public void A_mistake_is_named_once_and_silent(string TEXT, string message)
    {
        var errors = new List<string>();
        void Write(LogType type, string line, Exception? exception)
        {
            if (line.StartsWith("sounds/bad", StringComparison.Ordinal))
                errors.Add(line);
        }
        Log.Written += Write;
        var library = Load("sounds/bad", TEXT);
        Assert.All(library.Find("sounds/bad")!.Data, s => Assert.Equal(0, s));
        library.Find("sounds/bad");
        Log.Written -= Write;
        Assert.StartsWith(message, Assert.Single(errors));
        Assert.Null(library.Find("sounds/none"));
    }

    [Fact]
    public void Finished_sounds_are_kept_until_their_text_changes()
    {
        var cache = Path.Combine(folder, "cache");
        const string TEXT = """<sound><noise time="0.1"/></sound>""";
        var first = Load("sounds/hiss", TEXT, cache).Find("sounds/hiss")!.Data;
        var file = Assert.Single(Directory.GetFiles(cache));
        Assert.Equal(first, new AudioLibrary(folder, cache).Find("sounds/hiss")!.Data);
        var bytes = File.ReadAllBytes(file);
        File.WriteAllBytes(file, new byte[bytes.Length]);
        Assert.Equal(first, new AudioLibrary(folder, cache).Find("sounds/hiss")!.Data);
        Assert.Equal(bytes, File.ReadAllBytes(file));
        Load("sounds/hiss", TEXT.Replace("0.1", "0.2"), cache).Find("sounds/hiss");
        Assert.NotEqual(file, Assert.Single(Directory.GetFiles(cache)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.3f)]
    [InlineData(5.7f)]
    public void What_is_read_while_playing_sounds_like_what_lies_in_memory(float pitch)
    {
        var kept = Load("musics/tune", """
            <music tempo="120" steps="2" beats="1">
              <instrument name="horn"><tone/></instrument>
              <part play="horn">c4 e4</part>
            </music>
            """, Path.Combine(folder, "cache")).Find("musics/tune/main")!;
        var heard = Play(kept);
        Assert.Contains(heard, static sample => sample != 0);
        Assert.Equal(Play(new AudioClip(kept.Name, kept.Channels, kept.Data)), heard);

        float[] Play(AudioClip clip)
        {
            var mixer = new AudioMixer();
            // Twice over its end.
            new AudioVoice(mixer) { Clip = clip, Pitch = pitch, Loop = true }.Play();
            var samples = new float[(int)(clip.Samples * 2.5f / pitch) * 2];
            mixer.Render(samples);
            return samples;
        }
    }

    private AudioLibrary Load(string name, string TEXT, string? cache = null)
    {
        var path = Path.Combine(folder, name + ".xml");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, TEXT);
        return new(folder, cache);
    }
}

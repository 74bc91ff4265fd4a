using Lumo.Platform.Input;

namespace Lumo.Tests.Options;

[Collection("options")]
public sealed class OptionsTests : IDisposable
{
    private const string V1 =
        "{ \"version\" : 1 }\n{ \"floatOptions\" : { \"lumo:music_volume\" : 0.25 }, \"idOptions\" : { \"lumo:difficulty\" : null }, \"later\" : 1 }\n";

    private readonly TemporaryFolder folder = new();
    private readonly Documents documents = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Come_back_as_they_were_set()
    {
        var options = Start();
        Assert.Equal((0.8f, true, 0, "easy"), (options.GetMusicVolume(), options.HasBloodAndGore(), options.GetFPSMode(), options.GetDifficulty().Path));
        options.SetMusicVolume(0.1f);
        options.SetBloodAndGore(false);
        options.SetFPSMode(3);
        options.SetLanguage("en-US");
        options.SetOptionID(LogicOptionItemID.difficulty, null);
        Assert.False(File.Exists(options.GetOptionsFilePath()));
        options.SaveOptions();

        var again = Start();
        Assert.Equal((0.1f, false, 3, "en-US"), (again.GetMusicVolume(), again.HasBloodAndGore(), again.GetFPSMode(), again.GetLanguage()));
        Assert.Null(again.GetOptionID(LogicOptionItemID.difficulty));
        Assert.Equal(2, new FileManager().ReadStringFile(again.GetOptionsFilePath()).Split('\n', StringSplitOptions.RemoveEmptyEntries).Length);
    }

    [Fact]
    public void Tell_once_that_they_are_not_saved()
    {
        var options = Start();
        var told = 0;
        options.OnSavingFailed += _ => told++;
        Directory.CreateDirectory(options.GetOptionsFilePath());
        options.SaveOptions();
        options.SaveOptions();
        Assert.Equal(1, told);
    }

    [Fact]
    public void Know_their_defaults_only_from_the_documents()
    {
        documents.AreRead = false;
        var options = Start();
        Assert.Equal(0, options.GetMusicVolume());
        documents.AreRead = true;
        Assert.Equal(0.8f, options.GetMusicVolume());
        Assert.Equal(0, options.GetOptionInt(LogicOptionItemID.musicVolume));
    }

    [Fact]
    public void Tell_every_value_at_the_start()
    {
        File.WriteAllText(folder.File("options.json"), V1);
        var told = new List<string>();
        Action<NamespaceID, float> listener = (id, value) => told.Add(FormattableString.Invariant($"{id.Path} {value}"));
        OptionsManager.OnOptionChangedFloat += listener;
        try
        {
            Start().SetMusicVolume(0.25f);
        }
        finally
        {
            OptionsManager.OnOptionChangedFloat -= listener;
        }
        Assert.Equal(["music_volume 0.25", "music_volume 0.25"], told);
    }

    [Theory]
    [InlineData("{ \"version\" : 2 }\n{ }\n", 0.8f)]
    [InlineData("{ \"version\" : 1 }\n{ \"floatOptions\" : { \"lumo:music", 0.8f)]
    [InlineData("{ \"version\" : 1 }\n{ \"floatOptions\" : { \"lumo:music_volume\" : 0.25, \"sound_volume\" : 1.0 } }\n", 0.25f)]
    [InlineData("", 0.8f)]
    public void Are_kept_aside_when_they_cannot_be_read(string content, float expectedVolume)
    {
        File.WriteAllText(folder.File("options.json"), content);
        using var log = new LogEntries();
        var options = Start();

        Assert.Equal(expectedVolume, options.GetMusicVolume());
        Assert.Equal(content, File.ReadAllText(folder.File("options.json")));
        Assert.Single(log.All, entry => entry.StartsWith("读取设置文件失败", StringComparison.Ordinal));
        options.SaveOptions();
        Assert.Equal(content, File.ReadAllText(Assert.Single(Directory.GetFiles(folder.File("unreadable")))));
        Assert.Equal(expectedVolume, Start().GetMusicVolume());
    }

    [Theory]
    [InlineData("")]
    [InlineData("\"_t\" : \"SerializableOptions\", ")]
    public void Of_the_first_versions_are_taken_over(string tag)
    {
        File.WriteAllText(folder.File("options.json"),
            $$"""{ {{tag}}"skipAllTalks" : true, "hdrLightingDisabled" : true, "fpsMode" : 2, "keyBindings" : { "bindings" : { "pickaxe" : 112 } } }""");
        var preferences = new Preferences { ["Difficulty"] = "hard", ["SkipAllTalks"] = 0, ["MusicVolume"] = 0.5f };

        var options = Start(preferences);
        Assert.Equal(["SkipAllTalks"], preferences.Keys);

        foreach (var current in new[] { options, Start() })
        {
            Assert.Equal((true, true, false), (current.SkipAllTalks(), current.HDRLightingDisabled(), current.AreBlueprintChooseWarningsDisabled()));
            Assert.Equal((2, 0.5f, "hard"), (current.GetFPSMode(), current.GetMusicVolume(), current.GetDifficulty().Path));
            Assert.False(current.TryGetOptionBool(LogicOptionItemID.hpBarEnabled, out _));
            Assert.Equal(KeyCode.P, current.GetKeyBinding(HotKeys.pickaxe));
        }
    }

    [Fact]
    public void Keep_legacy_values_until_they_are_safe()
    {
        File.WriteAllText(folder.File("options.json"), "{ \"fpsMode\" : 2 }");
        var preferences = new Preferences { ["MusicVolume"] = 0.5f };
        // Somebody stands where the new file is written aside.
        Directory.CreateDirectory(folder.File("options.json.writing"));

        Assert.Equal(0.5f, Start(preferences).GetMusicVolume());
        Assert.Equal(["MusicVolume"], preferences.Keys);
    }

    [Fact]
    public void Bind_keys()
    {
        var options = Start();
        Assert.Equal(16, options.GetAllKeyBindings().Length);
        Assert.Equal((KeyCode.Q, KeyCode.Alpha0, KeyCode.None),
            (options.GetKeyBinding(HotKeys.pickaxe), options.GetBlueprintKeyBinding(9), options.GetBlueprintKeyBinding(10)));

        options.SetKeyBinding(HotKeys.pickaxe, KeyCode.None);
        options.SetKeyBinding(HotKeys.trigger, KeyCode.F);
        options = Start();
        Assert.Equal((KeyCode.None, KeyCode.F, KeyCode.F),
            (options.GetKeyBinding(HotKeys.pickaxe), options.GetKeyBinding(HotKeys.trigger), options.GetKeyBinding(HotKeys.fastForward)));

        options.ResetKeyBindings();
        Assert.Equal(KeyCode.Q, Start().GetKeyBinding(HotKeys.pickaxe));
    }

    private OptionsManager Start(ILegacyPreferences? preferences = null)
    {
        var options = new OptionsManager(folder.Path, new FileManager(), documents, preferences);
        options.InitOptions();
        options.LoadOptions();
        return options;
    }

    private sealed class Documents : IOptionContent
    {
        private readonly OptionItemMeta[] items =
        [
            new(OptionItemType.Float, "music_volume", 0.8f),
            new(OptionItemType.Boolean, "blood_and_gore", true),
            new(OptionItemType.ID, "difficulty", new NamespaceID("lumo", "easy")),
        ];

        public bool AreRead { get; set; } = true;

        public NamespaceID[] GetAllOptionItemsID() => AreRead ? [.. items.Select(item => new NamespaceID("lumo", item.ID))] : [];
        public OptionItemMeta? GetOptionItemMeta(NamespaceID? id) => AreRead ? Array.Find(items, item => item.ID == id?.Path) : null;
    }

    private sealed class Preferences : Dictionary<string, object>, ILegacyPreferences
    {
        public bool HasKey(string key) => ContainsKey(key);
        public int GetInt(string key) => (int)this[key];
        public float GetFloat(string key) => (float)this[key];
        public string GetString(string key) => (string)this[key];
        public void SetInt(string key, int value) => this[key] = value;
        public void SetFloat(string key, float value) => this[key] = value;
        public void SetString(string key, string value) => this[key] = value;
        public void DeleteKey(string key) => Remove(key);
    }
}

using System.Diagnostics;
using System.IO.Compression;
using Lumo.Catalogue;
using Lumo.Localization;
using Lumo.Logic.Sprites;

namespace Lumo.Tests.Localization;

public sealed class LanguagePackTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lumo").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public async Task The_games_own_pack_is_used_from_the_start()
    {
        using var languages = await Start();

        Assert.Equal("""{"enabled":["builtin*"]}""", File.ReadAllText(Path.Combine(folder, "language_packs.json")));
        Assert.Equal("Yes", languages.GetLocalizedString("是", "en-US"));
    }

    [Fact]
    public async Task A_pack_of_the_player_counts_before_the_games_own_once_it_is_chosen()
    {
        WritePack("mine.zip", "Yep");
        using (var languages = await Start())
        {
            var mine = Assert.Single(languages.GetAllLanguagePackReferences(), pack => !pack.IsBuiltin);
            Assert.Equal(("mine.zip", "Mine"), (mine.GetKey(), languages.GetLanguagePackMetadata(mine)?.name));
            Assert.Equal("Yes", languages.GetLocalizedString("是", "en-US"));

            await languages.ReloadLanguagePacks([mine, .. languages.GetEnabledLanguagePackList()]);
            Assert.Equal("Yep", languages.GetLocalizedString("是", "en-US"));
        }

        using var next = await Start();
        Assert.Equal("Yep", next.GetLocalizedString("是", "en-US"));
        Assert.True(next.DeleteLanguagePack(next.GetEnabledLanguagePackList()[0]));
        Assert.True(await next.RefreshLanguagePackReferences());
        Assert.False(await next.RefreshLanguagePackReferences());
    }

    [Fact]
    public async Task A_list_that_cannot_be_read_is_kept()
    {
        var path = Path.Combine(folder, "language_packs.json");
        File.WriteAllText(path, """{"enabled":["mine.zip","bui""");
        using var languages = await Start();
        Assert.Equal("""{"enabled":["builtin*"]}""", File.ReadAllText(path));
        Assert.EndsWith("bui", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(folder, "unreadable")))));
    }

    [Theory]
    [InlineData("language_packs.json")]
    [InlineData("language_packs/mine.zip")]
    public async Task A_pack_stays_chosen_though_something_holds_a_file_for_a_moment(string name)
    {
        WritePack("mine.zip", "Yep");
        File.WriteAllText(Path.Combine(folder, "language_packs.json"), """{"enabled":["mine.zip"]}""");
        var scanner = new FileStream(Path.Combine(folder, name), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        using var languages = await Start(disk: new HeldDisk(3, scanner.Dispose));
        Assert.Equal("Yep", languages.GetLocalizedString("是", "en-US"));
    }

    [Fact]
    public async Task The_list_stays_when_it_cannot_be_written()
    {
        WritePack("mine.zip", "Yep");
        var path = Path.Combine(folder, "language_packs.json");
        File.WriteAllText(path, """{"enabled":["mine.zip","gone.zip"]}""");
        // Somebody stands where the new one is written aside.
        Directory.CreateDirectory(path + ".writing");
        using var languages = await Start();
        string? told = null;
        languages.OnSavingFailed += problem => told = problem;
        await languages.ReloadLanguagePacks(languages.GetAllLanguagePackReferences());
        Assert.Contains("gone", File.ReadAllText(path));
        Assert.Equal(path, told);
    }

    [Fact]
    public async Task A_picture_is_read_once_however_often_a_pack_names_it()
    {
        WritePack("mine.zip", "Yep");
        using (var archive = ZipFile.Open(Path.Combine(folder, "language_packs/mine.zip"), ZipArchiveMode.Update))
        {
            using (var picture = archive.CreateEntry("assets/lumo/en-US/sprites/large.png").Open())
                picture.Write(new Picture(1024, 1024).EncodePng());
            using var manifest = new StreamWriter(archive.CreateEntry("assets/lumo/en-US/sprite_manifest.json").Open());
            manifest.Write($$"""{"sprites":[{{string.Join(',', Enumerable.Range(0, 100).Select(i => $$"""{"name":"s{{i}}","texture":"large.png"}"""))}}]}""");
        }
        using var content = new SmallContent();
        using var languages = await Start(content.Main.ResourceManager);
        var mine = languages.GetAllLanguagePackReferences().Single(pack => !pack.IsBuiltin);

        var before = GC.GetAllocatedBytesForCurrentThread();
        var pack = await mine.LoadLanguagePack(languages);
        Assert.Equal(100, pack!.GetLanguageAssets("en-US")!.Sprites.Count);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 1 << 22, 1 << 25);
    }

    [Theory]
    [InlineData(1, true), InlineData(120, false)]
    public async Task A_pack_may_cut_a_picture_into_many_slices_but_not_into_countless(int languageCount, bool isRead)
    {
        WritePack("mine.zip", "Yep");
        using (var archive = ZipFile.Open(Path.Combine(folder, "language_packs/mine.zip"), ZipArchiveMode.Update))
        {
            var slices = string.Join(',', Enumerable.Repeat("{}", 150_000));
            for (var i = 0; i < languageCount; i++)
            {
                using (var picture = archive.CreateEntry($"assets/lumo/x{i}/spritesheets/a.png").Open())
                    picture.Write(new Picture(4, 4).EncodePng());
                using var manifest = new StreamWriter(archive.CreateEntry($"assets/lumo/x{i}/sprite_manifest.json").Open());
                manifest.Write($$"""{"spritesheets":[{"name":"a","texture":"a.png","slices":[{{slices}}]}]}""");
            }
        }
        using var content = new SmallContent();
        using var languages = await Start(content.Main.ResourceManager);
        var mine = languages.GetAllLanguagePackReferences().Single(pack => !pack.IsBuiltin);

        await languages.ReloadLanguagePacks([mine, .. languages.GetEnabledLanguagePackList()]);
        Assert.Equal(isRead ? "Yep" : "Yes", languages.GetLocalizedString("是", "en-US"));
    }

    [Fact]
    public async Task Packs_travel_as_zip_files()
    {
        WritePack("mine.zip", "Yep");
        var unpacked = Path.Combine(folder, "language_packs/loose");
        ZipFile.ExtractToDirectory(Path.Combine(folder, "language_packs/mine.zip"), unpacked);
        using var languages = await Start();
        var loose = Assert.Single(languages.GetAllLanguagePackReferences(), pack => pack.GetKey() == "<loose>");

        var file = Path.Combine(folder, "out/loose.zip");
        Assert.True(await languages.ExportLanguagePack(loose, file));
        Assert.True(await languages.ValidateLanguagePack(file));
        Assert.False(await languages.ValidateLanguagePack(Path.Combine(folder, "language_packs.json")));
        languages.ImportLanguagePack(file);
        Assert.Throws<IOException>(() => languages.ImportLanguagePack(file));
        Assert.True(await languages.RefreshLanguagePackReferences());
        Assert.False(languages.DeleteLanguagePack(languages.GetAllLanguagePackReferences()[0]));
    }

    [Fact]
    public async Task A_file_that_is_no_pack_is_no_news()
    {
        WritePack("mine.zip", "Yep");
        using var languages = await Start();
        File.WriteAllText(Path.Combine(folder, "language_packs/broken.zip"), "?");
        Assert.False(await languages.RefreshLanguagePackReferences());
    }

    [Fact]
    public async Task A_pack_is_replaced_only_by_a_whole_one()
    {
        WritePack("mine.zip", "Yep");
        var mine = Path.Combine(folder, "language_packs/mine.zip");
        var newer = Path.Combine(folder, "mine.zip");
        File.Copy(mine, newer);
        using (var archive = ZipFile.Open(newer, ZipArchiveMode.Update))
        {
            archive.GetEntry("pack.json")!.Delete();
            using var writer = new StreamWriter(archive.CreateEntry("pack.json").Open());
            writer.Write("""{"name":"Newer"}""");
        }
        using var languages = await Start();

        // Somebody stands where the new one is written aside.
        var aside = Directory.CreateDirectory(mine + ".writing");
        var before = File.ReadAllBytes(mine);
        Assert.ThrowsAny<Exception>(() => languages.ImportLanguagePack(newer, true));
        Assert.Equal(before, File.ReadAllBytes(mine));
        aside.Delete();

        // The file that lies there already may be chosen, too.
        languages.ImportLanguagePack(mine, true);
        Assert.Equal(before, File.ReadAllBytes(mine));

        languages.ImportLanguagePack(newer, true);
        Assert.True(await languages.RefreshLanguagePackReferences());
        Assert.Equal("Newer", languages.GetLanguagePackMetadata(languages.GetAllLanguagePackReferences().Single(pack => !pack.IsBuiltin))?.name);
    }

    private async Task<LanguageManager> Start(ResourceManager? resources = null, Disk? disk = null)
    {
        var texts = Path.Combine(folder, "texts/en-US");
        Directory.CreateDirectory(texts);
        File.WriteAllText(Path.Combine(texts, "a.po"), "msgid \"是\"\nmsgstr \"Yes\"\n");
        var bytes = (byte[])Assert.Single(new LanguageFiles(Path.Combine(folder, "texts")).FindAssets()).Load();
        var languages = new LanguageManager(new TestGame([], []).Options, _ => null, () => "en-US")
        {
            DataFolder = folder,
            Disk = disk ?? Disk.Real,
            Resources = resources,
            LoadBuiltin = () => Task.FromResult<byte[]?>(bytes),
        };
        await languages.InitLanguagePacks();
        return languages;
    }

    private void WritePack(string name, string yes)
    {
        var texts = Path.Combine(folder, "other/en-US");
        Directory.CreateDirectory(texts);
        File.WriteAllText(Path.Combine(texts, "a.po"), $"msgid \"是\"\nmsgstr \"{yes}\"\n");
        var path = Path.Combine(folder, "language_packs", name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, (byte[])Assert.Single(new LanguageFiles(Path.Combine(folder, "other")).FindAssets()).Load());
        using var archive = ZipFile.Open(path, ZipArchiveMode.Update);
        archive.GetEntry("pack.json")?.Delete();
        // With the mark that many editors put before the text.
        using var writer = new StreamWriter(archive.CreateEntry("pack.json").Open(), System.Text.Encoding.UTF8);
        writer.Write("""{"name":"Mine"}""");
    }
}

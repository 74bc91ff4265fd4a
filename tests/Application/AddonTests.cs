using System.IO.Compression;
using Lumo.Files;
using Lumo.Logic.Saves;
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Platform.Windows;
using Lumo.Scenes;

namespace Lumo.Application.Tests;

/// <summary>What players bring into the game, and take out of it.</summary>
[Collection(nameof(RunningGame))]
public sealed class AddonTests(RunningGame game) : IDisposable
{
    private readonly LevelSession session = game.Session;
    private readonly string folder = Directory.CreateTempSubdirectory("lumo").FullName;

    private MainSceneController Scene => session.Main.Scene;

    public void Dispose()
    {
        session.ClosePages();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_language_pack_has_a_logo_of_its_own()
    {
        session.Leave();
        session.Do(Scene.DisplayTitlescreen);
        session.Step();
        var logo = Scene.titlescreen!.Object.Find("logo")!.Get<Image>()!;
        var usual = logo.Sprite;

        var languages = session.Main.LanguageManager;
        var path = Path.Combine(folder, "mine.zip");
        WritePack(path, languages.GetCurrentLanguage());
        languages.ImportLanguagePack(path);
        Await(languages.RefreshLanguagePackReferences);
        var mine = languages.GetAllLanguagePackReferences().Single(pack => !pack.IsBuiltin);
        var before = languages.GetEnabledLanguagePackList();
        Await(() => languages.ReloadLanguagePacks([mine, .. before]));
        Assert.Equal("lumo:title/logo", logo.Sprite?.Name);

        Assert.True(languages.DeleteLanguagePack(mine));
        Await(() => languages.ReloadLanguagePacks(before));
        Assert.Same(usual, logo.Sprite);
    }

    [Fact]
    public void A_language_pack_counts_when_the_player_has_put_it_on_top()
    {
        var languages = session.Main.LanguageManager;
        var path = Path.Combine(folder, "mine.zip");
        WritePack(path, "fr-FR");
        languages.ImportLanguagePack(path);
        var before = languages.GetEnabledLanguagePackList();
        session.Do(() => Scene.DisplayAddons(null));
        session.Click(Scene.addons!.ui.languagePackButton.Object);
        var page = Scene.addons.languagePacks.ui;
        session.PlayUntil(() => !Scene.addons.ui.loadingScreen.Active);
        session.Click(page.disabledLanguagePacks.getElements().First());
        session.Click(page.enableButton.Object);
        session.Click(page.returnButton.Object);
        session.PlayUntil(() => languages.GetEnabledLanguagePackList().Length > before.Length);

        var mine = languages.GetEnabledLanguagePackList()[0];
        Assert.False(mine.IsBuiltin);
        Assert.True(languages.DeleteLanguagePack(mine));
        Await(() => languages.ReloadLanguagePacks(before));
    }

    [Fact]
    public void The_player_learns_that_a_language_pack_cannot_be_deleted()
    {
        var languages = session.Main.LanguageManager;
        var path = Path.Combine(folder, "mine.zip");
        WritePack(path, "fr-FR");
        languages.ImportLanguagePack(path);
        session.Do(() => Scene.DisplayAddons(null));
        session.Click(Scene.addons!.ui.languagePackButton.Object);
        var page = Scene.addons.languagePacks.ui;
        session.PlayUntil(() => !Scene.addons.ui.loadingScreen.Active);
        session.Click(page.disabledLanguagePacks.getElements().First());

        game.Disk.StepsToFailure = 1;
        session.Click(page.deleteButton.Object);
        session.Play(0.4f);
        Assert.Equal("是否删除语言包“Mine”？", TakeNotice());
        session.Play(0.4f);
        Assert.StartsWith("删除语言包失败。", TakeNotice());
        Assert.True(languages.DeleteLanguagePack(languages.GetAllLanguagePackReferences()[^1]));
        Await(languages.RefreshLanguagePackReferences);
    }

    [Fact]
    public void A_player_takes_what_he_has_along()
    {
        var saves = session.Main.SaveManager;
        session.Leave();
        session.Do(Scene.DisplayMainmenu);
        session.Play(1);
        var menu = Scene.mainmenu!.ui;
        var (name, money) = (saves.GetCurrentUserName()!, saves.GetMoney());
        // No file can be called so on Windows.
        saves.SetUserName(0, "Con");
        saves.SetMoney(4321);
        var file = Path.Combine(folder, "taken.zip");
        var picker = new Picker(file, file);
        FileHelper.Picker = picker;
        session.Click(menu.userManageButton.Object);
        session.Click(menu.userManageDialog.exportButton!.Object);
        session.Play(0.4f);
        TakeNotice();
        Assert.Equal("_Con.zip", picker.Proposed);

        session.Click(menu.userManageDialog.importButton!.Object);
        session.Play(0.1f);
        session.Write("Bob");
        session.Press(Platform.Input.KeyCode.Return);
        var slot = Array.FindIndex(saves.GetAllUsers(), static user => user?.Username == "Bob");
        session.Do(() =>
        {
            saves.SetUserName(0, name);
            saves.SetMoney(money);
            saves.SetCurrentUserIndex(slot);
            Assert.Equal(4321, saves.GetMoney());
            saves.SetCurrentUserIndex(0);
            saves.DeleteUser(slot);
        });
    }

    [Theory]
    [InlineData("other.zip", "已存到other.zip")]
    [InlineData(null, null)]
    [InlineData(typeof(UnauthorizedAccessException), "没有存")]
    [InlineData(typeof(NotSupportedException), "没有存")]
    [InlineData(typeof(DisplayException), "系统没有可以选择文件的窗口。")]
    public void The_player_learns_where_a_file_went(object? answer, string? notice)
    {
        FileHelper.Picker = new Picker(answer);
        Export(true);
        Assert.Equal(notice, TakeNotice());
    }

    [Fact]
    public void The_player_learns_that_there_was_nothing_to_export()
    {
        FileHelper.Picker = new Picker("other.zip");
        Export(false);
        Assert.Equal("没有存", TakeNotice());
    }

    private void Export(bool isThere)
    {
        session.Do(() => session.Main.CoroutineManager.ToCoroutine(Scene.ExportFile("mine", path =>
        {
            if (isThere)
                File.WriteAllText(path, "1");
            return isThere;
        }, "已存到{0}", "没有存")));
        session.Play(0.4f);
    }

    private string? TakeNotice()
    {
        if (!Scene.HasDialog())
            return null;
        var text = Scene.ui.dialog.desc!.Text;
        session.Press(Platform.Input.KeyCode.Return);
        return text;
    }

    private void Await(Func<Task> begin)
    {
        Task? task = null;
        session.Do(() => task = begin());
        // Packs are read on other threads, however many frames that takes.
        while (!task!.IsCompleted)
        {
            session.Step();
            Thread.Sleep(1);
        }
        task.GetAwaiter().GetResult();
    }

    private static void WritePack(string path, string language)
    {
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        Write("pack.json", """{"name":"Mine"}"""u8);
        Write($"assets/lumo/{language}/sprite_manifest.json", """{"sprites":[{"name":"title/logo","texture":"logo.png"}]}"""u8);
        Write($"assets/lumo/{language}/sprites/logo.png", new Picture(4, 4).EncodePng());

        void Write(string name, ReadOnlySpan<byte> content)
        {
            using var entry = archive.CreateEntry(name).Open();
            entry.Write(content);
        }
    }

    private sealed class Picker(object? answer, string? copy = null) : IFilePicker
    {
        public string? Proposed { get; private set; }

        public Task<string?> PickFile(string[] extensions) => Answer();

        public Task<string?> ExportFile(string path)
        {
            Proposed = Path.GetFileName(path);
            if (copy is not null)
                File.Copy(path, copy);
            return Answer();
        }

        private Task<string?> Answer() => answer is Type failure
            ? Task.FromException<string?>((Exception)Activator.CreateInstance(failure, "No")!)
            : Task.FromResult((string?)answer);
    }
}

using System.Diagnostics;
using Lumo.Platform.Art;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs;

namespace Lumo.Loader.Tests;

/// <summary>A new player starts the game, chooses a language and a name, and looks round the room.</summary>
public sealed class FirstStartTests : IDisposable
{
    private readonly string player = Directory.CreateTempSubdirectory("lumo").FullName;
    private readonly GameLoop loop = new(new SceneTree(), new InputState());
    private readonly List<string> complaints = [];

    public FirstStartTests() => Log.Written += Note;

    public void Dispose()
    {
        foreach (var scene in loop.Tree.Roots.ToArray())
            scene.DestroyNow();
        Log.Written -= Note;
        Directory.Delete(player, true);
    }

    [Fact]
    public void A_new_player_finds_the_way_into_the_room()
    {
        var content = ContentFolder.Find();
        var drawings = new ArtSource(Path.Combine(content, "art"));
        var landing = new LandingSceneController(
            content, player, drawings, ArtLibrary.LoadAsync(drawings, 0.1f, ArtLibrary.DefaultCache),
            LandingSceneController.ReadTexts(content), new GameProgram { Loop = loop });
        loop.Tree.AddRoot(LandingSceneController.CreateScene(content, () => 1)).Add(landing);

        WaitFor(() => Main is { HasScene: true } && Scene.CurrentPage == MainScenePageType.Titlescreen);
        WaitFor(() => Main!.GetLoadPipeline() is null);
        Press(Main!.LanguageManager.GetText(TitlescreenController.CLICK_TO_START));
        Find<LanguageDialog>().dropdown!.Value = Array.IndexOf(Main.LanguageManager.GetAllLanguageCodes(), "en-US");
        Press("好 · OK");
        Assert.Equal(MainScenePageType.Mainmenu, Scene.CurrentPage);

        Find<TextField>().Text = "Ann";
        Press("OK");
        WaitFor(() => Main.SaveManager.GetCurrentUserName() == "Ann");
        Press("Options");
        Assert.True(FindLabel(Main.LanguageManager.GetText("更多选项")) is not null);
        Assert.Null(landing.Failure);
        Assert.Equal([], complaints);
    }

    private static MainManager? Main => MainManager.Instance;
    private static MainSceneController Scene => Main!.Scene;

    private T Find<T>() where T : class => loop.Tree.Roots.Select(root => root.GetInChildren<T>()).OfType<T>().First();

    private Label? FindLabel(string text) =>
        loop.Tree.Roots.SelectMany(root => root.GetAllInChildren<Label>()).LastOrDefault(label => label.Text == text);

    // Where the player sees the words, so that nothing may lie over them.
    private void Press(string text)
    {
        WaitFor(() => FindLabel(text) is not null);
        loop.Step(1 / 60f);
        var label = FindLabel(text)!;
        var camera = label.Box.Canvas!.EventCamera!;
        loop.Input.MoveMouse(camera.WorldToScreenPoint(label.Object.Position));
        loop.Input.PressButton(0);
        loop.Input.ReleaseButton(0);
        for (var i = 0; i < 3; i++)
            loop.Step(1 / 60f);
    }

    private void WaitFor(Func<bool> condition)
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 120, $"It takes too long. {string.Join('\n', complaints)}");
            loop.Step(1 / 60f);
            Thread.Sleep(1);
        }
    }

    private void Note(LogType type, string message, Exception? exception)
    {
        if (type is LogType.Error or LogType.Exception)
        {
            lock (complaints)
                complaints.Add(exception?.ToString() ?? message);
        }
    }
}

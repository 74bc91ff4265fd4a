using Lumo.Debugs;
using Lumo.Platform.Input;
using Lumo.View.DebugConsole;

namespace Lumo.Application.Tests;

[Collection(nameof(RunningGame))]
public class ConsoleTests(RunningGame game)
{
    private readonly LevelSession session = game.Session;

    private DebugManager Debugs => session.Main.DebugManager;

    [Theory]
    [InlineData("help", "> help\n\n")]
    [InlineData("/nothing", "> /nothing\n<color=red>命令不存在：nothing</color>\n")]
    [InlineData("/help nothing", "> /help nothing\n<color=red>错误：参数command格式错误</color>\n")]
    [InlineData("/help help help", "> /help help help\n<color=red>错误：命令格式错误</color>\n")]
    [InlineData("/kill", "> /kill\n<color=red>错误：该命令只能在关卡中被调用</color>\n")]
    [InlineData("/gotolevel nowhere castle", "> /gotolevel nowhere castle\n<color=red>错误：参数stage格式错误</color>\n")]
    public void Mistakes_are_told(string line, string answer)
    {
        session.Leave();
        Assert.Equal(answer, Run(line));
    }

    [Fact]
    public void Commands_change_the_level()
    {
        session.EnterBattle(VanillaStageID.prologue);
        Run("/spawn tile zombie 7 2");
        var zombie = Assert.Single(session.Level.FindEntities(VanillaEnemyID.zombie));
        Assert.Equal((7, 2), (zombie.GetColumn(), zombie.GetLane()));
        Run("/kill");
        Assert.True(zombie.IsDead);
        Run("/energy SET 500");
        Run("/energy set NaN");
        Assert.Equal(500, session.Level.Energy);
    }

    [Fact]
    public void Only_a_battle_is_saved()
    {
        session.Enter(VanillaStageID.prologue);
        Assert.Contains("现在没有可以保存的战斗", Run("/save"), StringComparison.Ordinal);
        session.PlayUntil(session.Controller.IsGameStarted);
        Assert.Contains("已保存关卡状态", Run("/save"), StringComparison.Ordinal);
        session.Main.LevelManager.RemoveLevelState(VanillaStageID.prologue);
    }

    [Fact]
    public void Who_asks_for_two_levels_comes_to_one()
    {
        session.Leave();
        Run("/gotolevel prologue day");
        Run("/gotolevel halloween_1 halloween");
        session.PlayUntil(() => session.HasController && session.Controller.HasEngine());
        session.Play(0.5f);
        Assert.Equal(VanillaStageID.prologue, session.Level.StageID);

        session.Leave();
        Assert.False(session.Main.SceneManager.IsSceneLoaded("level"));
    }

    [Fact]
    public void Words_are_completed()
    {
        List<string> found = [];
        Debugs.FillSuggestions(["spawn", "tile", "leather_capped_z"], found);
        Assert.Equal(["lumo:leather_capped_zombie"], found);
    }

    [Fact]
    public void Too_many_words_have_no_end()
    {
        List<string> found = [];
        Debugs.FillSuggestions(["help", "help", ""], found);
        Assert.Empty(found);
    }

    [Fact]
    public void It_is_written_with_few_keys()
    {
        session.Leave();
        var console = session.Main.Scene.debugConsole;
        session.Do(session.Main.Scene.DisplayConsole);
        session.Write("/c");
        session.Press(KeyCode.DownArrow);
        session.Press(KeyCode.Tab);
        Assert.Equal("/clear", console.ui.GetCommand());

        session.Press(KeyCode.Return);
        Assert.Equal(("", true), (console.ui.GetCommand(), console.ui.IsCommandFocused()));
        session.Press(KeyCode.UpArrow);
        Assert.Equal("/clear", console.ui.GetCommand());
        session.Press(KeyCode.DownArrow);
        Assert.Equal("", console.ui.GetCommand());
        session.Press(KeyCode.Escape);
        Assert.False(console.IsActive());
    }

    [Fact]
    public void What_an_input_method_puts_together_is_no_word_yet()
    {
        session.Leave();
        var console = session.Main.Scene.debugConsole;
        session.Do(session.Main.Scene.DisplayConsole);
        session.Write("/c");
        session.Main.InputManager.Devices.Compose(new("shuru", 5, 0));
        session.Play(0.1f);
        Assert.Equal(2, console.ui.GetStringPosition());
        session.Main.InputManager.Devices.Compose(Composition.None);
        session.Play(0.1f);

        // The first one is marked already.
        session.Click(console.ui.autoCompleteSelection.getElement<DebugConsoleAutoCompleteItem>(0)!.Object);
        Assert.Equal(("/chaptertransition", true), (console.ui.GetCommand(), console.ui.IsCommandFocused()));
        session.Do(console.Hide);
    }

    [Fact]
    public void Only_the_newest_of_a_flood_of_failures_are_shown()
    {
        session.Leave();
        var console = session.Main.Scene.debugConsole;
        for (var i = 0; i < 200; i++)
            Log.LogError($"{i}: {new string('x', 1000)}");
        session.Do(session.Main.Scene.DisplayConsole);
        session.Play(0.1f);
        var text = console.ui.outputText.Text;
        Assert.Contains("199: ", text, StringComparison.Ordinal);
        Assert.True(text.Length <= 20_000);
        Assert.Equal((true, console.ui.outputScroll.Range), (console.ui.outputScroll.Range.Y > 0, console.ui.outputScroll.Offset));
        session.Do(console.Hide);
    }

    private string Run(string line)
    {
        var output = session.Main.Scene.debugConsole.ui.outputText;
        session.Do(() =>
        {
            Debugs.ClearConsole();
            Debugs.ExecuteCommand(line, 1);
        });
        return output.Text;
    }
}

using System.Globalization;
using Lumo.Foundation;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Playthrough;

namespace Lumo.Look;

/// <summary>A stage of the game as it goes on under a careful player, after so many seconds.</summary>
internal static class BattleShot
{
    private const int FramesPerTick = 2;
    private const int TicksPerSecond = 30;

    public static Picture Draw(string[] arguments)
    {
        var at = Array.IndexOf(arguments, "--at");
        var seconds = at < 0 ? 60 : float.Parse(arguments[at + 1], CultureInfo.InvariantCulture);
        using var stage = new Stage(1280, 720);
        FullGame.StartWithModels(new GameProgram { Content = stage.Library });
        var game = new StageGame(NamespaceID.Parse(arguments[0], "lumo"), 1);
        var act = Match.ChoosePlayer(game);
        var views = BattleViews.Create(stage.Tree, stage.Templates, game);
        for (var tick = 0; tick < seconds * TicksPerSecond && !game.IsOver; tick++)
        {
            act();
            game.Tick();
            views.UpdateFixed();
            for (var frame = 0; frame < FramesPerTick; frame++)
            {
                views.UpdateFrame(1f / TicksPerSecond / FramesPerTick);
                stage.Play(1f / TicksPerSecond / FramesPerTick);
            }
        }
        Console.WriteLine($"{views.Count} entities after {game.Level.GetLevelTime() / TicksPerSecond} seconds");
        return stage.Photograph();
    }
}

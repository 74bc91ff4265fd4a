using System.Globalization;
using Lumo.Foundation;
using Lumo.Logic.Levels;
using Lumo.Logic.Options;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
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
        game.Battle.Game.Options.SetParticleAmount(1);
        game.Battle.Game.Options.SetHPBarAmountMode(HPBarAmountMode.CURRENT_ONLY);

        var scene = stage.Tree.AddRoot("battle");
        var garden = stage.Create(game.Level.AreaDefinition?.GetModelID()?.Path ?? "areas/garden");
        garden.SetParent(scene, false);
        // As in the scene of levels.
        garden.LocalPosition = new(0, 0.48f, 0);
        var camera = new Platform.Scenes.SceneObject("camera", scene) { LocalPosition = new(6.17f, 3.48f, -10) }.Add(new Camera());
        var bars = stage.Create("level/hp-bars");
        bars.SetParent(scene, false);
        var views = new Platform.Scenes.SceneObject("views", scene)
            .Add(new BattleViews(stage.Create("level/entity"), bars.Get<View.Entities.HPBarCanvasController>()!, camera));
        views.Show(game.Level);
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

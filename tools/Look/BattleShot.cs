using Lumo.Foundation;
using Lumo.Logic.Levels;
using Lumo.Logic.Options;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Playthrough;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>A stage of the game as it goes on under a careful player, after so many seconds, or at several moments beside each other.</summary>
internal static class BattleShot
{
    private const int Width = 1280;
    private const int Height = 720;
    private const float FirstLook = 60;
    private const int FramesPerTick = 2;
    private const int TicksPerSecond = 30;

    public static Picture Draw(string[] arguments)
    {
        var moments = SceneShot.Option(arguments, "--at") is { Length: > 0 } at ? at : [FirstLook];
        using var stage = new Stage(Width, Height);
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
        var tick = 0;
        var pictures = new List<Picture>();
        foreach (var seconds in moments.Order())
        {
            for (; tick < seconds * TicksPerSecond && !game.IsOver; tick++)
                Play();
            Console.WriteLine($"{views.Count} entities after {game.Level.GetLevelTime() / TicksPerSecond} seconds");
            pictures.Add(stage.Photograph());
        }
        return pictures is [var only] ? only : SceneShot.Join(pictures, SKRect.Create(Width, Height));

        void Play()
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
    }
}

/*
 * Lets an automatic player play a stage and photographs it at the seconds that follow "--at". Draw
 * carries one tick count from moment to moment, and for each tick Play moves the player, the game
 * and the views, in this order.
 */
using Lumo.Foundation;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Playthrough;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>A stage of the game as it goes on under a careful player, after so many seconds, or at several moments beside each other.</summary>
internal static class BattleShot
{
    private const int WIDTH = 1280;
    private const int HEIGHT = 720;
    private const float FIRST_LOOK = 60;
    private const int FRAMES_PER_TICK = 2;
    private const int TICKS_PER_SECOND = 30;

    public static Picture Draw(string[] arguments)
    {
        var moments = Film.Option(arguments, "--at") is { Length: > 0 } at ? at : [FIRST_LOOK];
        using var stage = new Stage(WIDTH, HEIGHT);
        FullGame.StartWithModels(new GameProgram { Content = stage.Library });
        var game = new StageGame(NamespaceID.Parse(arguments[0], "lumo"), 1);
        var act = Match.ChoosePlayer(game);
        var views = BattleViews.Create(stage.Tree, stage.Templates, game);
        // Lives outside the loop: for moments 10 and 20 the game runs 300 ticks, then 300 more.
        var tick = 0;
        var pictures = new List<Picture>();
        // The game cannot go back, so the moments are sorted.
        foreach (var seconds in moments.Order())
        {
            for (; tick < seconds * TICKS_PER_SECOND && !game.IsOver; tick++)
                Play();
            Console.WriteLine($"{views.Count} entities after {game.Level.GetLevelTime() / TICKS_PER_SECOND} seconds");
            pictures.Add(stage.Photograph());
        }
        return pictures is [var only] ? only : Film.Join(pictures, SKRect.Create(WIDTH, HEIGHT));

        void Play()
        {
            act();
            game.Tick();
            views.UpdateFixed();
            for (var frame = 0; frame < FRAMES_PER_TICK; frame++)
            {
                // Two frames of 1/60 second fill one tick of 1/30.
                views.UpdateFrame(1f / TICKS_PER_SECOND / FRAMES_PER_TICK);
                stage.Play(1f / TICKS_PER_SECOND / FRAMES_PER_TICK);
            }
        }
    }
}

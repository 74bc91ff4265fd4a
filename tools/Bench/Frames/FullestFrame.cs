using System.Diagnostics;
using Lumo.Bench.Battle;
using Lumo.Managers;
using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Bench.Frames;

/// <summary>
/// A frame of one of the game's own stages when most is going on, with a careful player: the rules, what moves, and all that is drawn but the
/// cards round it. Whoever plays it needs the models of everything, so it has a program to itself.
/// </summary>
internal sealed class FullestFrame(NamespaceID stage) : Measurement
{
    public const string COMMAND = "frame";

    private const int WIDTH = 1280, HEIGHT = 720;
    private const int FRAMES_PER_TICK = 2;
    private const int TICKS = 10;

    private FrameTime time;

    public override string Name => $"frame of {stage.Path}, at its fullest";
    public override string Unit => "ms";
    public override Line? Line => time.Line;

    public override double Measure()
    {
        using var program = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [COMMAND, stage.Path]) { RedirectStandardOutput = true })!;
        time = FrameTime.Parse(program.StandardOutput.ReadToEnd());
        return time.Milliseconds;
    }

    /// <summary>What that program does.</summary>
    public static void Print(string name)
    {
        using var context = SdlGraphicsContext.CreateOffscreen(WIDTH, HEIGHT);
        using var device = new GraphicsDevice(context);
        using var art = GameContent.LoadArt(HEIGHT);
        art.Upload(device);
        using var renderer = new SceneRenderer(device);
        Camera.ScreenSize = new(WIDTH, HEIGHT);
        var content = GameContent.Load(art);
        FullGame.StartWithModels(new GameProgram { Content = content });
        var stage = VanillaStageID.Get(name);

        var fullest = new StageGame(stage, 1);
        var moment = FullestBattle.PlayToEnd(fullest).Start;
        var game = new StageGame(stage, 1);
        var act = Match.ChoosePlayer(game);
        while (game.Level.GetLevelTime() < moment)
            Tick();
        var tree = new SceneTree();
        var views = BattleViews.Create(tree, content.Templates, game);
        Console.WriteLine(FrameTime.Measure(device, TICKS * FRAMES_PER_TICK, () =>
        {
            for (var i = 0; i < TICKS; i++)
            {
                Tick();
                views.UpdateFixed();
                for (var frame = 0; frame < FRAMES_PER_TICK; frame++)
                {
                    views.UpdateFrame(1 / 60f);
                    tree.Update(1 / 60f);
                    renderer.Draw(tree.Roots);
                }
            }
        }));

        void Tick()
        {
            act();
            game.Tick();
        }
    }
}

using System.Globalization;
using System.Text;
using Lumo.Engine.Entities;
using Lumo.Foundation;
using Lumo.Foundation.Geometry;
using Lumo.Engine.Levels;
using Lumo.Logic.Entities;
using Lumo.Logic.Levels;
using Lumo.Logic.Services;
using Lumo.Logic.Options;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Text;
using Lumo.Platform.Widgets;
using Lumo.Playthrough;

namespace Lumo.Look;

/// <summary>Does in the running game what it is told, line by line, and tells what is seen and heard.</summary>
internal sealed class Player(Stage stage, LevelSession session)
{
    private const string HELP = """
        enter STAGE [AREA], quit, page NAME, map NAME, note NAME, talk NAME, start, until TEXT, over, wait SECONDS
        click X Y [right], down X Y [right], move X Y, up [right], wheel TURNS, touch X Y, drag X Y, lift, key NAME, type TEXT, press or hover TEXT or /PATH [NUMBER], card SLOT, cell COLUMN LANE, collect SECONDS
        unlock NAME, finish MAP, language CODE, layout phone or desktop, talks on or off, /TEXT (as in the console), leave, return, and what "./look level" can
        photo FILE, under X Y, texts, cut, tiny, entities, sounds, state
        """;

    private readonly Ear ear = Listen(session);
    private InputState Input => stage.Loop.Input;

    public static Picture Draw(string[] arguments)
    {
        var (width, height) = arguments is [_, "--size", var w, var h] ? (int.Parse(w), int.Parse(h)) : (1280, 720);
        using var stage = new Stage(width, height);
        var session = LevelSession.Start(stage.Loop, Content.Art, stage.Art, Content.Folder, new GameProgram { Loop = stage.Loop, Renderer = stage.Renderer, Content = stage.Library },
            stage.Sounds);
        var player = new Player(stage, session);
        player.Do($"enter {arguments[0]}");
        Console.WriteLine(HELP);
        while (Console.ReadLine() is { } deed)
        {
            try
            {
                if (deed.Length > 0)
                    Console.WriteLine(player.Do(deed));
            }
            catch (Exception failure)
            {
                Console.WriteLine(failure.Message);
            }
            Console.WriteLine(".");
        }
        return stage.Photograph();
    }

    /// <summary>An answer, or nothing.</summary>
    private string Do(string deed)
    {
        var words = deed.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var rest = deed[words[0].Length..].Trim();
        switch (words[0])
        {
            case "enter":
                session.Do(session.Main.Scene.HidePages);
                session.Enter(Name(words[1]), words.Length > 2 ? Name(words[2]) : null);
                break;
            case "quit":
                session.Leave();
                break;
            case "page":
                session.Do(() => session.Main.Scene.DisplayPage(Enum.Parse<MainScenePageType>(rest, true)));
                break;
            case "map":
                session.Do(() => session.Main.Scene.DisplayMap(Name(rest)));
                break;
            case "note":
                session.Do(() => session.Main.Scene.DisplayNote(Name(rest), "..."));
                break;
            case "talk":
                session.Do(() =>
                {
                    session.Main.Scene.DisplayPage(MainScenePageType.Archive);
                    session.Main.Scene.archive!.PlayTalk(Name(rest));
                });
                break;
            case "wait":
                session.Play(Number(words, 1));
                break;
            case "start":
                session.PlayUntil(() => session.HasController && session.Controller.IsGameStarted());
                break;
            case "until":
                session.PlayUntil(() => Find(rest) is not null);
                break;
            case "over":
                session.PlayUntil(() => !session.HasController);
                break;
            case "click":
                Input.MoveMouse(Place(words));
                session.Step();
                Input.PressButton(Button(words, 3));
                session.Step();
                Input.ReleaseButton(Button(words, 3));
                session.Step();
                break;
            case "down":
                Input.MoveMouse(Place(words));
                session.Step();
                Input.PressButton(Button(words, 3));
                session.Step();
                break;
            case "move":
                Input.MoveMouse(Place(words));
                session.Step();
                break;
            case "up":
                Input.ReleaseButton(Button(words, 1));
                session.Step();
                break;
            case "wheel":
                Input.TurnWheel(new(0, Number(words, 1)));
                session.Step();
                break;
            case "touch":
                Input.PressTouch(0, Place(words));
                session.Step();
                break;
            case "drag":
                Input.MoveTouch(0, Place(words));
                session.Step();
                break;
            case "lift":
                Input.ReleaseTouch(0, Input.Touches[0].Position);
                session.Step();
                break;
            case "key":
                session.Press(Enum.Parse<KeyCode>(rest, true));
                break;
            case "type":
                Input.TypeText(rest);
                session.Step();
                break;
            case "press":
                session.Click(Find(rest) ?? throw new IOException($"Nothing says \"{rest}\"."));
                break;
            case "hover":
                Input.MoveMouse(PlaceOf(Find(rest)?.Get<Box>() ?? throw new IOException($"Nothing says \"{rest}\".")));
                session.Play(1);
                break;
            case "card":
                session.ClickCard((int)Number(words, 1));
                break;
            case "cell":
                session.ClickCell((int)Number(words, 1), (int)Number(words, 2));
                break;
            case "collect":
                for (var time = 0f; time < Number(words, 1); time += 1)
                    Collect();
                break;
            case "unlock":
                session.Main.SaveManager.Unlock(Name(rest));
                break;
            case "finish":
                session.ClearMap(Name(rest));
                break;
            case ['/', ..]:
                session.Do(() => session.Main.DebugManager.ExecuteCommand(deed, 1));
                break;
            case "talks":
                session.Do(() => Global.Options.SetSkipAllTalks(rest == "off"));
                break;
            case "language":
                session.Do(() => Global.Options.SetLanguage(rest));
                break;
            case "layout":
                session.Do(() => Global.Options.SetScreenLayout(rest == "phone" ? ScreenLayouts.MOBILE : ScreenLayouts.DESKTOP));
                break;
            case "leave":
                Input.ChangeFocus(false);
                session.Step();
                break;
            case "return":
                Input.ChangeFocus(true);
                session.Step();
                break;
            case "photo":
                stage.Photograph().SavePng(rest);
                break;
            case "under":
                return DescribeUnder(Place(words));
            case "texts":
                return string.Join('\n', Labels().Select(Describe));
            case "cut":
                return string.Join('\n', Labels().Where(IsCut).Select(Describe));
            case "tiny":
                return string.Join('\n', Labels().Where(static label => label.Layout.Size < 14).Select(static label => $"{label.Layout.Size:0.0} {Describe(label)}"));
            case "entities":
                return string.Join('\n', session.Level.GetEntities().Select(Describe));
            case "sounds":
                return ear.Tell();
            case "state":
                return DescribeState();
            default:
                LevelShot.Do(session, deed);
                break;
        }
        return string.Empty;
    }

    private static Ear Listen(LevelSession session)
    {
        var ear = new SceneObject("ear").Add(new Ear { sounds = session.Main.SoundManager.Object });
        session.Do(() => ear.Object.SetParent(session.Main.Object));
        return ear;
    }

    // A second with a hand that picks up whatever lies there.
    private void Collect()
    {
        session.Play(1);
        if (session.HasController && session.Level.FindFirstEntity(static entity => entity.Type == EntityTypes.PICKUP && !entity.IsDead && entity.State == 0) is { } pickup)
            session.Click(session.OnScreen(pickup.GetCenter()));
    }

    private static NamespaceID Name(string text) => NamespaceID.Parse(text, "lumo");
    private static float Number(string[] words, int index) => float.Parse(words[index], CultureInfo.InvariantCulture);
    private static Vector2 Place(string[] words) => new(Number(words, 1), Camera.ScreenSize.Y - Number(words, 2));
    private static int Button(string[] words, int index) => words.ElementAtOrDefault(index) == "right" ? 1 : 0;

    // By what it says, or in any language by the end of its path and its number among its like: "/pages/page/card 3".
    private SceneObject? Find(string text)
    {
        if (text is not ['/', ..])
            return (Labels().LastOrDefault(label => label.Text == text) ?? Labels().LastOrDefault(label => label.Text.Contains(text)))?.Object;
        var words = text.Split(' ');
        return stage.Tree.Roots.SelectMany(static root => root.GetAllInChildren<Box>())
            .Where(box => box.IsActiveAndEnabled && box.Object.Path.EndsWith(words[0], StringComparison.Ordinal))
            .ElementAtOrDefault(words.Length > 1 ? int.Parse(words[1], CultureInfo.InvariantCulture) : 0)?.Object;
    }

    private IEnumerable<Label> Labels() =>
        stage.Tree.Roots.SelectMany(static root => root.GetAllInChildren<Label>()).Where(static label => label.IsActiveAndEnabled && label.Text.Length > 0 && IsSeen(label));

    private static bool IsSeen(Label label) =>
        label.Box.Opacity > 0 && label.Box.Canvas?.EventCamera is { } camera && camera.View.Pixels.Contains(camera.WorldToScreenPoint(new(label.Box.SceneArea.Center, 0)));

    private static bool IsCut(Label label)
    {
        var (text, box) = (label.Layout.Bounds, label.Box.Area);
        return label.Layout.ShownLines < label.Layout.Lines.Count || text.Width > box.Width + 1 || text.Height > box.Height * 1.3f + 1;
    }

    private static Vector2 PlaceOf(Box box) => box.Canvas!.EventCamera!.WorldToScreenPoint(new(box.SceneArea.Center, 0));

    private static string Describe(Label label)
    {
        var place = PlaceOf(label.Box);
        return $"{place.X,5:0} {Camera.ScreenSize.Y - place.Y,5:0} {label.Text.Replace("\n", "\\n")}   [{label.Object.Path}]";
    }

    private static string Describe(Entity entity) => $"{entity.GetDefinitionID().Path} {entity.GetColumn()} {entity.GetLane()} {entity.Health:0} {entity.State}";

    // What a pointer there would touch, the topmost first.
    private string DescribeUnder(Vector2 place)
    {
        var hits = new List<PointerHit>();
        session.Do(() => stage.Tree.Share<PointerSystem>().Raycast(new PointerEvent(-1) { Position = place }, hits));
        return string.Join('\n', hits.Select(static hit => hit.Object.Path));
    }

    private string DescribeState()
    {
        var text = new StringBuilder($"page {session.Main.Scene.CurrentPage}, dialog {session.Main.Scene.HasDialog()}");
        if (session.HasController && session.Controller.HasEngine())
        {
            var (controller, level) = (session.Controller, session.Level);
            text.Append($", stage {level.StageID}, started {controller.IsGameStarted()}, paused {controller.IsGamePaused()}, over {controller.IsGameOver()}, cleared {level.IsCleared}")
                .Append($", holds {level.GetHeldItemType()}, energy {level.Energy}, shards {level.GetStarshardCount()}, wave {level.CurrentWave}, time {level.GetLevelTime()}, speed {controller.GetGameSpeed()}");
        }
        return text.ToString();
    }

    /// <summary>Hears each sound once.</summary>
    private sealed class Ear : Component
    {
        public required SceneObject sounds;
        private readonly HashSet<SceneObject> known = [];
        private readonly List<string> heard = [];

        public string Tell()
        {
            var all = string.Join(' ', heard);
            heard.Clear();
            return all;
        }

        protected override void OnFrame(float deltaTime)
        {
            foreach (var sound in sounds.Children)
            {
                if (sound.Name.Contains(':') && known.Add(sound))
                    heard.Add(sound.Name);
            }
        }
    }
}

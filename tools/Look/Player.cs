using Lumo.Foundation;
using Lumo.Logic.Saves;
using Lumo.Logic.Services;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Playthrough;
using Lumo.Vanilla.Identifiers;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>Does in the running game what it is told, deed by deed, and tells what is seen and heard.</summary>
internal sealed partial class Player
{
    private readonly Stage stage;
    private readonly LevelSession session;
    private readonly Ear ear;
    private readonly Dictionary<string, Skill> deeds;
    private readonly List<Picture> film = [];
    private SKRect filmed;

    private Player(Stage stage)
    {
        this.stage = stage;
        session = LevelSession.Start(stage.Loop, Content.Art, stage.Art, Content.Folder,
            new GameProgram { Loop = stage.Loop, Renderer = stage.Renderer, Content = stage.Library }, stage.Sounds);
        ear = new SceneObject("ear").Add(new Ear { sounds = session.Main.SoundManager.Object });
        session.Do(() => ear.Object.SetParent(session.Main.Object));
        deeds = new[] { Ways, Hands, Powers, Answers }.SelectMany(static some => some).ToDictionary();
    }

    private InputState Input => stage.Loop.Input;
    private string Usage => string.Join('\n', deeds.Select(static deed => $"  {deed.Key} {deed.Value.Usage}"));

    /// <summary>A stage after all that was told on the command line.</summary>
    public static Picture DrawLevel(string[] arguments) => Draw(arguments, static (player, told) =>
    {
        // What the player has seen before changes some places.
        var before = told.FindAll(static deed => deed.StartsWith("unlock ", StringComparison.Ordinal) || deed.StartsWith("layout ", StringComparison.Ordinal));
        var area = told.FindLast(static deed => deed.StartsWith("in ", StringComparison.Ordinal));
        before.ForEach(player.Do);
        player.Do($"enter {told[0]} {area?["in ".Length..]}");
        var deeds = told.Skip(1).Where(deed => !before.Contains(deed) && !deed.StartsWith("in ", StringComparison.Ordinal)).ToList();
        // At first there is only the white that it comes out of.
        (deeds.Count > 0 ? deeds : ["start"]).ForEach(player.Do);
    });

    /// <summary>A page as those know it who have been everywhere, or any document by itself.</summary>
    public static Picture DrawPage(string[] arguments) => Draw(arguments, static (player, told) =>
    {
        if (player.FindPage(told[0]) is { } open)
            player.Visit(open);
        else
            player.Show(told[0]);
        told.Skip(1).ToList().ForEach(player.Do);
    });

    /// <summary>A stage, or what comes after it, as somebody at the terminal wants it.</summary>
    public static Picture DrawPlay(string[] arguments) => Draw(arguments, static (player, told) =>
    {
        player.Do($"enter {told[0]}");
        Console.WriteLine(player.Usage);
        while (Console.ReadLine() is { } deed)
        {
            try
            {
                if (deed.Length > 0)
                    player.Do(deed);
            }
            catch (Exception failure)
            {
                Console.WriteLine(failure.Message);
            }
            Console.WriteLine(".");
        }
    });

    private static Picture Draw(string[] arguments, Action<Player, List<string>> play)
    {
        var (width, height) = Film.Option(arguments, "--size") is [var w, var h] ? ((int)w, (int)h) : (1280, 720);
        using var stage = new Stage(width, height);
        var player = new Player(stage);
        play(player, [.. arguments.TakeWhile(static word => !word.StartsWith("--", StringComparison.Ordinal))]);
        return player.film.Count > 0 ? Film.Join(player.film, player.filmed) : stage.Photograph();
    }

    private void Do(string text)
    {
        var deed = new Deed(text);
        if (deed.Name.StartsWith('/'))
            session.Do(() => session.Main.DebugManager.ExecuteCommand(text, 1));
        else if (deeds.TryGetValue(deed.Name, out var known))
            known.Do(deed);
        else
            throw new IOException($"Nobody can \"{text}\". One can:\n{Usage}");
    }

    private void Visit(Action open)
    {
        KnowEverything();
        session.Do(open);
        // Until nothing more is told of what was left out.
        session.Play(4);
    }

    /// <summary>As somebody with a name, who has been everywhere and has met everybody.</summary>
    private void KnowEverything() => session.Do(() =>
    {
        var saves = session.Main.SaveManager;
        session.Main.Scene.achievementHint.Object.Active = false;
        saves.SetUserName(saves.GetCurrentUserIndex(), "小灯");
        Global.Saves.SetMoney(12345);
        foreach (var unlock in Global.Game.GetAllUnlockConditions())
            saves.Unlock(unlock);
        foreach (var enemy in saves.GetUnlockedEnemies())
            Global.Saves.AddStat(VanillaStats.CATEGORY_ENEMY_NEUTRALIZE, enemy, 1);
    });

    // A page, or the map of that name.
    private Action? FindPage(string name)
    {
        var scene = session.Main.Scene;
        if (Enum.TryParse<MainScenePageType>(name.Replace("-", ""), true, out var page))
        {
            return page switch
            {
                MainScenePageType.Map => () => scene.DisplayMap(session.Main.ResourceManager.GetFirstMapID()),
                MainScenePageType.Note => () => scene.DisplayNote(session.Main.ResourceManager.GetAllNotes()[0], "..."),
                _ => () => scene.DisplayPage(page),
            };
        }
        var map = NamespaceID.Parse(name, "lumo");
        return session.Main.ResourceManager.GetMapMeta(map) is null ? null : () => scene.DisplayMap(map);
    }

    // By itself, over the garden unless it brings a scene.
    private void Show(string template)
    {
        session.Do(() => Put(template));
        session.Play(1);
    }

    private void Put(string template)
    {
        session.Main.Scene.HidePages();
        var piece = stage.Create(new[] { $"ui/{template}", $"pages/{template}" }.FirstOrDefault(stage.Templates.Names.Contains) ?? template);
        piece.Active = true;
        if (piece.GetInChildren<Camera>(true) is null)
        {
            var room = new SceneObject("room");
            new SceneObject("camera", room) { LocalPosition = new(7, 3, -10) }.Add(new Camera());
            stage.Templates.Create("areas/garden").SetParent(room, false);
            var screen = new SceneObject("screen", room);
            screen.Add(new Canvas());
            piece.SetParent(screen, false);
            piece = room;
        }
        stage.Tree.AddRoot(piece);
    }

    /// <param name="Usage">What to say after its name.</param>
    private sealed record Skill(string Usage, Action<Deed> Do);
}

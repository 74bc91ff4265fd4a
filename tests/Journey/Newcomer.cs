using System.Diagnostics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;

namespace Lumo.Journey.Tests;

/// <summary>
/// Somebody who has just got the game, and has a mouse and keys. Looks for what the story tells of, and waits until it can be used; if that
/// takes too long, tells where he stands and leaves a picture of it.
/// </summary>
internal sealed partial class Newcomer(Game game)
{
    /// <summary>Seconds of the game, and of the clock on the wall, since loading goes on beside it.</summary>
    private const float PATIENCE = 40;
    private const double REAL_PATIENCE = 15;
    private const float LOADING = 10;
    private const int MEMORY = 24;

    private readonly Queue<string> diary = [];

    public static MainManager Main => MainManager.Instance;
    public static MainSceneController Scene => Main.Scene;

    /// <summary>Notes what he is at, for whoever has to look for him.</summary>
    public void Note(string deed)
    {
        diary.Enqueue($"{game.Time,6:0} s  {deed}");
        if (diary.Count > MEMORY)
            diary.Dequeue();
    }

    public void Wait(float seconds)
    {
        for (var end = game.Time + seconds; game.Time < end;)
            game.Step();
    }

    public void WaitUntil(string what, Func<bool> condition) => WaitUntil(() => condition() ? null : $"waits in vain for {what}");

    /// <summary>Clicks something, as soon as it is seen, can be used, and nothing lies over it.</summary>
    public void Click(string name, Func<SceneObject?> find)
    {
        Note($"clicks {name}");
        WaitUntil(() => find() is { } thing ? FindObstacle(thing) : $"sees no {name}");
        ClickAt(PlaceOf(find()!)!.Value);
    }

    public void Click(Component thing) => Click(thing.Object.Path, () => thing.Object);

    /// <summary>Clicks what bears these words.</summary>
    public void Click(string words) => Click($"\"{words}\"", () => Find(words));

    public void ClickAt(Vector2 place)
    {
        game.Loop.Input.MoveMouse(place);
        game.Step();
        game.Loop.Input.PressButton(0);
        game.Step();
        game.Loop.Input.ReleaseButton(0);
        game.Step();
    }

    public void Press(KeyCode key)
    {
        Note($"presses {key}");
        game.Loop.Input.PressKey(key);
        game.Step();
        game.Loop.Input.ReleaseKey(key);
        game.Step();
    }

    public void Write(string text)
    {
        Note($"writes \"{text}\"");
        game.Loop.Input.TypeText(text);
        game.Step();
    }

    /// <summary>Whether these words are to be read somewhere.</summary>
    public bool Sees(string words) => Find(words) is not null;

    /// <summary>Fails with all that can be told of the place.</summary>
    public Exception GetStuck(string problem)
    {
        var picture = Path.Combine(Path.GetTempPath(), "lumo-journey.png");
        try
        {
            game.Photograph().SavePng(picture);
        }
        catch (Exception exception)
        {
            picture = $"none, {exception.Message}";
        }
        var texts = GetLabels().Select(static label => label.Text.ReplaceLineEndings(" ")).Distinct();
        return new StuckException($"""
            The player {problem}
            page {Scene.CurrentPage}, stage {(Main.LevelManager.GetLevelController() is { } level && level.HasEngine() ? level.GetEngine().StageID : "none")}
            {string.Join('\n', diary)}
            reads: {string.Join(" | ", texts)}
            has under the mouse: {string.Join(", ", FindUnder(game.Loop.Input.MousePosition).Take(3).Select(static hit => hit.Object.Path))}
            complaints: {string.Join('\n', game.Complaints)}
            picture: {picture}
            """);
    }

    private void WaitUntil(Func<string?> findProblem)
    {
        var (start, realStart) = (game.Time, Stopwatch.GetTimestamp());
        while (findProblem() is { } problem)
        {
            if (game.Time - start > PATIENCE && Stopwatch.GetElapsedTime(realStart).TotalSeconds > REAL_PATIENCE)
                throw GetStuck(problem);
            game.Step();
            // Loading goes on beside it, and needs the time more.
            if (game.Time - start > LOADING)
                Thread.Sleep(1);
        }
    }

    /// <summary>Why a click would not reach it. Nothing if it would.</summary>
    private string? FindObstacle(SceneObject thing)
    {
        if (thing.IsDestroyed || !thing.IsActive)
            return $"finds no {thing.Name}";
        if (thing.GetInParents<Control>() is { IsInteractable: false })
            return $"cannot use {thing.Path}";
        if (PlaceOf(thing) is not { } place)
            return $"does not see {thing.Path} on the screen";
        var top = FindUnder(place).Select(static hit => hit.Object).FirstOrDefault();
        return top is null ? $"cannot touch {thing.Path}" : Holds(thing, top) || Holds(top, thing) ? null : $"cannot reach {thing.Path}, over which lies {top.Path}";
    }

    private SceneObject? Find(string words)
    {
        var label = GetLabels().LastOrDefault(label => label.Text == words);
        return label?.Object.GetInParents<Control>()?.Object ?? label?.Object;
    }

    private IEnumerable<Label> GetLabels() => game.Loop.Tree.Roots.SelectMany(static root => root.GetAllInChildren<Label>())
        .Where(static label => label.IsActiveAndEnabled && label.Text.Length > 0 && label.Box.Opacity > 0 && PlaceOf(label.Object) is not null);

    private List<PointerHit> FindUnder(Vector2 place)
    {
        var hits = new List<PointerHit>();
        using (game.Loop.Tree.MainThread.Enter())
            game.Loop.Tree.Share<PointerSystem>().Raycast(new PointerEvent(-1) { Position = place }, hits);
        return hits;
    }

    private static Vector2? PlaceOf(SceneObject thing)
    {
        if (thing.Get<Box>() is not { } box || box.Canvas?.EventCamera is not { } camera)
            return null;
        var place = camera.WorldToScreenPoint(new(box.SceneArea.Center, 0));
        return camera.View.Pixels.Contains(place) ? place : null;
    }

    private static bool Holds(SceneObject holder, SceneObject thing)
    {
        for (var above = thing; above is not null; above = above.Parent)
        {
            if (above == holder)
                return true;
        }
        return false;
    }
}

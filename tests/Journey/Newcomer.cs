using System.Diagnostics;

namespace Lumo.Journey.Tests;

/// <summary>
/// Somebody who has just got the game, and has a mouse and keys. Looks for what the story tells of, and waits until it can be used; if that
/// takes too long, tells where he stands and leaves a picture of it.
/// </summary>
internal sealed partial class Newcomer(Game game)
{
    /// <summary>Seconds of the game, and of the clock on the wall, since loading goes on beside it.</summary>
    private const float PATIENCE = 40;
    private const double REAL_PATIENCE = 120;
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
        Vector2? place = null;
        WaitUntil(() =>
        {
            var before = place;
            place = null;
            if (find() is not { } thing)
                return $"sees no {name}";
            if (Reach(thing) is { } obstacle)
                return obstacle;
            place = PlaceOf(thing);
            return place == before ? null : $"cannot catch {name}";
        });
        if (game.IsEnglish && GetLabels().FirstOrDefault(static label => label.Text.Any(static letter => letter is >= '\u4e00' and <= '\u9fff')) is { } foreign)
            throw GetStuck($"cannot read \"{foreign.Text}\"");
        game.Remember();
        ClickAt(place!.Value);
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

    /// <summary>Presses the key that stands for a button, when the button could be clicked, too.</summary>
    public void Press(KeyCode key, Component button)
    {
        Note($"presses {key}");
        WaitUntil(() => Reach(button.Object));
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
            {TellPlace()}
            {string.Join('\n', diary)}
            reads: {string.Join(" | ", texts)}
            has under the mouse: {string.Join(", ", FindUnder(game.Loop.Input.MousePosition).Take(3).Select(static hit => hit.Object.Path))}
            complaints: {string.Join('\n', game.Complaints)}
            picture: {picture}
            """);
    }

    // It may not have got as far as the title.
    private static string TellPlace() => Main is not { HasScene: true } ? "still loading"
        : $"page {Scene.CurrentPage}, stage {(Main.LevelManager.GetLevelController() is { } level && level.HasEngine() ? level.GetEngine().StageID : "none")}";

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

    private SceneObject? Find(string words)
    {
        // It may have to be scrolled to.
        var label = GetLabels().LastOrDefault(label => label.Text == words) ?? GetLabels(evenBeyond: true).LastOrDefault(label => label.Text == words);
        return label?.Object.GetInParents<Control>()?.Object ?? label?.Object;
    }

    private IEnumerable<Label> GetLabels(bool evenBeyond = false) => game.Loop.Tree.Roots.SelectMany(static root => root.GetAllInChildren<Label>())
        .Where(label => label.IsActiveAndEnabled && label.Text.Length > 0 && label.Box.Opacity > 0 && (evenBeyond || PlaceOf(label.Object) is not null));
}

/*
 * Finds things on the stage and puts into words what is there, for the skills of Player. Find and
 * Labels search the live tree under the stage's roots at each call, so their results hold only for
 * the moment. The Describe methods make one line of a label, an entity, the music or the game, and
 * FindUnder asks the pointer system what lies at a place.
 */
using System.Globalization;
using System.Text;
using Lumo.Engine.Entities;
using Lumo.Foundation;
using Lumo.Logic.Levels;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Text;
using Lumo.Platform.Widgets;

namespace Lumo.Look;

// What is found and told.
internal sealed partial class Player
{
    // By what it says, or in any language by the end of its path and its number among its like: "/pages/page/card 3".
    private SceneObject? Find(string text)
    {
        // An exact match goes before a partial one, so "Start" isn't taken for "Start again".
        // Among equals the last in the tree wins.
        if (text is not ['/', ..])
            return (Labels().LastOrDefault(label => label.Text == text) ?? Labels().LastOrDefault(label => label.Text.Contains(text)))?.Object;
        // The number counts from zero: "/card 3" is the fourth match and "/card" the first. Too
        // high a number gives null.
        var words = text.Split(' ');
        return stage.Tree.Roots.SelectMany(static root => root.GetAllInChildren<Box>())
            .Where(box => box.IsActiveAndEnabled && box.Object.Path.EndsWith(words[0], StringComparison.Ordinal))
            .ElementAtOrDefault(words.Length > 1 ? int.Parse(words[1], CultureInfo.InvariantCulture) : 0)?.Object;
    }

    private IEnumerable<Label> Labels() =>
        stage.Tree.Roots.SelectMany(static root => root.GetAllInChildren<Label>())
            .Where(static label => label.IsActiveAndEnabled && label.Text.Length > 0 && IsSeen(label));

    /// <summary>
    /// Only the centre of the label has to be in the camera's view. A label whose canvas has no
    /// camera counts as unseen.
    /// </summary>
    private static bool IsSeen(Label label) =>
        label.Box.Opacity > 0 && label.Box.Canvas?.EventCamera is { } camera
        && camera.View.Pixels.Contains(camera.WorldToScreenPoint(new(label.Box.SceneArea.Center, 0)));

    /// <summary>
    /// Cut means that lines were dropped or the text outgrows its box. There is some tolerance: in
    /// a box 20 high, text up to 27 passes.
    /// </summary>
    private static bool IsCut(Label label)
    {
        var (text, box) = (label.Layout.Bounds, label.Box.Area);
        return label.Layout.ShownLines < label.Layout.Lines.Count || text.Width > box.Width + 1 || text.Height > box.Height * 1.3f + 1;
    }

    /// <summary>
    /// The box must be on a canvas with a camera. Those from Labels are, as IsSeen has checked it.
    /// </summary>
    private static Vector2 PlaceOf(Box box) => box.Canvas!.EventCamera!.WorldToScreenPoint(new(box.SceneArea.Center, 0));

    private static string Describe(Label label)
    {
        // The height is turned round to count from the top, and line breaks are written out so
        // that each label stays on one line.
        var place = PlaceOf(label.Box);
        return $"{place.X,5:0} {Camera.ScreenSize.Y - place.Y,5:0} {label.Text.Replace("\n", "\\n")}   [{label.Object.Path}]";
    }

    private static string Describe(Entity entity) =>
        $"{entity.GetDefinitionID().Path} {entity.GetColumn()} {entity.GetLane()} {entity.Health:0} {entity.State}";

    private string DescribeMusic()
    {
        var music = session.Main.MusicManager;
        return music.GetCurrentMusicID() is { } id
            ? $"{(music.IsPaused ? "paused" : "music")} {id} at {music.Time:0.0} s, volume {music.GetVolume():0.00}, second track {music.GetTrackWeight():0.00}"
            : "no music";
    }

    // What a pointer there would touch, the topmost first.
    private IEnumerable<string> FindUnder(Vector2 place)
    {
        // Raycast fills this list, and its order is kept.
        var hits = new List<PointerHit>();
        session.Do(() => stage.Tree.Share<PointerSystem>().Raycast(new PointerEvent(-1) { Position = place }, hits));
        return hits.Select(static hit => hit.Object.Path);
    }

    private string DescribeState()
    {
        var text = new StringBuilder($"page {session.Main.Scene.CurrentPage}, dialog {session.Main.Scene.HasDialog()}");
        // The level is read only when a controller with an engine exists. On a mere page the line
        // ends after the dialog.
        if (session.HasController && session.Controller.HasEngine())
        {
            var (controller, level) = (session.Controller, session.Level);
            text.Append($", stage {level.StageID}, started {controller.IsGameStarted()}, paused {controller.IsGamePaused()}")
                .Append($", over {controller.IsGameOver()}, cleared {level.IsCleared}, holds {level.GetHeldItemType()}, energy {level.Energy}")
                .Append($", shards {level.GetStarshardCount()}, wave {level.CurrentWave}, time {level.GetLevelTime()}, speed {controller.GetGameSpeed()}");
        }
        return text.ToString();
    }
}

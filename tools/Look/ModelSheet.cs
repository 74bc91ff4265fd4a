/*
 * Builds one picture of a model, or of several. Draw reads the arguments, keeps parameters and
 * room in static fields, and picks one of four layouts: a line-up, the course of an effect, one
 * state, or the sheet of all states. Each layout opens a Stage, has MakeLawn set up the camera,
 * places copies through Put and its relatives, and returns what the stage photographs. Since the
 * layouts and the cell sizes read the static fields, Draw has to fill them first.
 */
using System.Globalization;
using Lumo.Catalogue;
using Lumo.Foundation.Timing;
using Lumo.Managers;
using Lumo.Models.Components;
using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.View.Models;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>A model on the lawn: large, as a player sees it between its neighbours, and each of its states in a row of moments.</summary>
internal static class ModelSheet
{
    private const float LARGE = 3;
    /// <summary>
    /// DrawState and DrawCourse split these into two rows of MOMENTS / 2. The number must stay
    /// even: with 9 the last would land on the fifth, as 8 % 4 and 4 % 4 are both column 0.
    /// </summary>
    private const int MOMENTS = 8;
    /// <summary>
    /// With more states than this, DrawAll uses two columns.
    /// </summary>
    private const int ROWS = 5;
    private const float TICK = 1f / Ticks.defaultTPS;
    /// <summary>
    /// Width of the strip at the left where DrawAll stands its figures. The rows of moments begin
    /// behind it.
    /// </summary>
    private const float MARGIN = 3.6f;

    /// <summary>Names and values that its animator is given.</summary>
    private static string[][] parameters = [];

    /// <summary>How much wider and higher than an ordinary figure it is.</summary>
    private static float room = 1;

    /// <summary>
    /// Computed at each read, so it follows room: with --room 2 a cell is 1.6 wide and a row 2.5
    /// high.
    /// </summary>
    private static float Cell => 0.8f * room;
    private static float RowHeight => 1.25f * room;

    /// <summary>
    /// The first argument names the model, or several with commas between them. What follows may be
    /// a state, NAME=VALUE pairs, --room with a number, or --every with a number of seconds.
    /// </summary>
    public static Picture Draw(string[] arguments)
    {
        // "speed=1.5" becomes ["speed", "1.5"]. Tell and PutTold rely on both halves being there.
        parameters = [.. arguments.Where(a => a.Contains('=')).Select(a => a.Split('='))];
        if (Array.IndexOf(arguments, "--room") is > 0 and var option)
        {
            // The option and its number are cut out, or the number would later pass for the name
            // of a state: "a --room 2 walk" leaves "a walk".
            room = float.Parse(arguments[option + 1], CultureInfo.InvariantCulture);
            arguments = [.. arguments[..option], .. arguments[(option + 2)..]];
        }
        // Parts of models ask it where things lie. Nobody plays.
        new SceneTree().AddRoot("Main").Add(new MainManager(new ContentCatalogue(), string.Empty));
        if (arguments[0].Contains(','))
            return DrawLineUp([.. arguments[0].Split(',').Select(one => "models/" + one)]);
        var name = "models/" + arguments[0];
        // Without --every the sequence runs empty and gives null, so the choice falls through to a
        // state or the whole sheet.
        if (arguments.SkipWhile(a => a != "--every").Skip(1).FirstOrDefault() is { } step)
            return DrawCourse(name, float.Parse(step, CultureInfo.InvariantCulture));
        // Pairs with '=' are skipped here, so they may stand before or after the state.
        return arguments.Skip(1).FirstOrDefault(a => !a.Contains('=')) is { } state ? DrawState(name, state) : DrawAll(name);
    }

    /// <summary>Several beside each other, whole and worn.</summary>
    private static Picture DrawLineUp(string[] names)
    {
        const int COLUMNS = 6;
        const float CELL = 1.35f;
        // Half of COLUMNS is the number of models in a row, and each takes three cells: one whole
        // and two worn. The division rounds the rows up: 4 names give (4 + 3 - 1) / 3 = 2 rows,
        // 2.8 units high.
        var size = new Vector2(COLUMNS / 2 * 3 * CELL, (names.Length + COLUMNS / 2 - 1) / (COLUMNS / 2) * 1.4f);
        using var stage = new Stage((int)(size.X * 130), (int)(size.Y * 130), 600 / (size.Y * 100) * 2);
        var lawn = MakeLawn(stage, size);
        for (var i = 0; i < names.Length; i++)
        {
            // Rows count from the top while y grows upwards. The fifth name, i = 4, is in column 1
            // of row 1: x = 3.6 * 1.35 = 4.86 and y = 2.8 - 2.8 + 0.15.
            var place = new Vector3((i % (COLUMNS / 2) * 3 + 0.6f) * CELL, size.Y - (i / (COLUMNS / 2) + 1) * 1.4f + 0.15f, 0);
            Put(stage, lawn, names[i], place, 1);
            if (parameters.Length > 0)
                PutTold(stage, lawn, names[i], place + Vector3.Right * 1.3f);
            else
                PutWorn(stage, lawn, names[i], place + Vector3.Right * 0.7f);
        }
        return stage.Photograph();
    }

    /// <summary>The moments of one state, as large as they are drawn.</summary>
    private static Picture DrawState(string name, string state)
    {
        using var stage = new Stage(1600, 900, 2);
        var lawn = MakeLawn(stage, new Vector2(MOMENTS / 2 * 1.2f, 2.7f) * room);
        for (var i = 0; i < MOMENTS; i++)
            PutMoment(stage, lawn, name, state, i, new Vector3(0.7f + i % (MOMENTS / 2) * 1.2f, i < MOMENTS / 2 ? 1.5f : 0.15f, 0) * room);
        return stage.Photograph();
    }

    /// <summary>How an effect runs, from left to right, on the upper row first. Its owner drives it as the game does.</summary>
    private static Picture DrawCourse(string name, float step)
    {
        using var stage = new Stage(1600, 900, 2);
        var lawn = MakeLawn(stage, new(MOMENTS / 2 * 1.2f, 2.7f));
        var models = new List<Model>();
        // The oldest begins first.
        for (var i = MOMENTS - 1; i >= 0; i--)
        {
            var model = Put(stage, lawn, name, new(0.6f + i % (MOMENTS / 2) * 1.2f, i < MOMENTS / 2 ? 1.5f : 0.15f, 0), 1).Get<Model>()!;
            model.SetProperty("Size", new Vector3(80, 80, 80));
            model.Init(null, null, i + 1);
            models.Add(model);
            for (var time = 0f; time < step; time += TICK)
            {
                // Within a tick all models get their fixed update, then their frame, and only then
                // does the stage advance.
                models.ForEach(m => m.UpdateFixed());
                models.ForEach(m => m.UpdateFrame(TICK));
                stage.Play(TICK);
            }
        }
        return stage.Photograph();
    }

    private static Picture DrawAll(string name)
    {
        // A small stage that is never photographed. It only serves to read the names of the
        // states, because the size of the real stage depends on how many there are. A model
        // without an animator has none, and just the standing and worn figures are drawn.
        using var probe = new Stage(64, 64);
        var states = probe.Create(name).GetInChildren<Animator>(true)?.Controller?.States.ToArray() ?? [];
        var columns = states.Length > ROWS ? 2 : 1;
        // One more, for how it looks when it is worn.
        var rows = Math.Max(4, (states.Length + columns) / columns);
        // The rows hold all states and one slot more: 7 states in 2 columns need (7 + 2) / 2 = 4
        // rows, which is 8 slots. One column at room 1 makes the picture 3.6 + 8.5 * 0.8 = 10.4
        // units wide.
        var size = new Vector2(MARGIN + columns * (MOMENTS + 0.5f) * Cell, rows * RowHeight);

        using var stage = new Stage((int)(size.X * 100), (int)(size.Y * 100), 600 / (size.Y * 100) * 2);
        var lawn = MakeLawn(stage, size);
        Put(stage, lawn, name, new(1.6f, size.Y - 3.2f, 0), LARGE);
        Put(stage, lawn, "models/dispenser", new(0.6f, 0.3f, 0), 1);
        Put(stage, lawn, name, new(1.6f, 0.3f, 0), 1);
        Put(stage, lawn, "models/undead", new(2.6f, 0.3f, 0), 1);
        // The slot right after the last state, which the count of rows left free.
        PutWorn(stage, lawn, name, PlaceOfRow(states.Length));
        for (var i = 0; i < states.Length; i++)
        {
            var place = PlaceOfRow(i);
            for (var moment = 0; moment < MOMENTS; moment++)
                PutMoment(stage, lawn, name, states[i], moment, place + Vector3.Right * (Cell * (moment + 0.5f)));
        }
        var sheet = stage.Photograph();
        // The names are painted on the finished photograph, in pixels at 100 to a unit, as the
        // stage was sized. Here y grows downwards, so the row isn't subtracted from the height as
        // in PlaceOfRow. Row 1 at room 1 is labelled at (1.25 + 0.15) * 100 = 140.
        sheet.Paint(canvas =>
        {
            using var font = new SKFont(SKTypeface.Default, 13);
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            for (var i = 0; i < states.Length; i++)
                canvas.DrawText(states[i], (MARGIN + i / rows * (MOMENTS + 0.5f) * Cell) * 100,
                    (i % rows * RowHeight + 0.15f) * 100, SKTextAlign.Left, font, paint);
        });
        return sheet;

        // Fills a column from top to bottom before the next. With 4 rows at room 1, slot 5 is row
        // 1 of column 1: x = 3.6 + 6.8 = 10.4, y = 5 - 2.5 + 0.15 = 2.65.
        Vector3 PlaceOfRow(int i) => new(MARGIN + i / rows * (MOMENTS + 0.5f) * Cell, size.Y - (i % rows + 1) * RowHeight + 0.15f, 0);
    }

    /// <summary>
    /// The camera looks at the middle of the area and its orthographic size is half the height. So
    /// (0, 0) is the lower left corner, provided that the stage has the proportions of the size
    /// given here.
    /// </summary>
    private static SceneObject MakeLawn(Stage stage, Vector2 size)
    {
        var lawn = stage.Tree.AddRoot("lawn");
        var eye = new SceneObject("camera", lawn) { LocalPosition = new(size.X / 2, size.Y / 2, -10) };
        eye.Add(new Camera { Background = new(0.114f, 0.502f, 0.455f), OrthographicSize = size.Y / 2 });
        return lawn;
    }

    /// <summary>
    /// Plays the state on all layers from a fraction of its length: moment 2 of 8 starts at 0.25,
    /// and the last at 0.875, so the very end isn't shown. The parameters are told before Pose, so
    /// that they count in the pose. The model must have an animator.
    /// </summary>
    private static void PutMoment(Stage stage, SceneObject lawn, string name, string state, int moment, Vector3 place)
    {
        var animator = Put(stage, lawn, name, place, 1).GetInChildren<Animator>()!;
        for (var layer = 0; layer < animator.LayerCount; layer++)
            animator.Play(state, layer, (float)moment / MOMENTS);
        animator.Enabled = false;
        Tell(animator);
        animator.Pose();
    }

    /// <summary>
    /// The text doesn't say of which kind a parameter is, so each value is set as all three: "2.7"
    /// becomes 2.7, 2 and true, and "true" becomes 1, 1 and true.
    /// </summary>
    private static void Tell(Animator animator)
    {
        foreach (var parameter in parameters)
        {
            var value = parameter[1] == "true" ? 1 : float.Parse(parameter[1], CultureInfo.InvariantCulture);
            animator.SetFloat(parameter[0], value);
            animator.SetInt(parameter[0], (int)value);
            animator.SetBool(parameter[0], value != 0);
        }
    }

    /// <summary>After a second in which the rules told its animator and its parts all that was given.</summary>
    private static void PutTold(Stage stage, SceneObject lawn, string name, Vector3 place)
    {
        var told = Put(stage, lawn, name, place, 1);
        var model = told.Get<Model>()!;
        // The way a value is written decides its type: "3.0" is a float, "3" an int and "true" a
        // bool. The properties are set before Init, the animators are told after it, and then the
        // second runs.
        foreach (var (key, text) in parameters.Select(static parameter => (parameter[0], parameter[1])))
            model.SetProperty(key, text.Contains('.')
                ? float.Parse(text, CultureInfo.InvariantCulture)
                : text == "true" ? true : int.Parse(text, CultureInfo.InvariantCulture));
        model.Init(null, null, 1);
        told.GetAllInChildren<Animator>(true).ForEach(Tell);
        for (var time = 0f; time < 1; time += TICK)
        {
            model.UpdateFrame(TICK);
            model.UpdateAnimators(TICK);
            stage.Play(TICK);
        }
    }

    /// <summary>How it looks when half of its health is gone, and nearly all.</summary>
    private static void PutWorn(Stage stage, SceneObject lawn, string name, Vector3 place)
    {
        for (var i = 0; i < 2; i++)
        {
            var worn = stage.Create(name);
            // A model that doesn't show its damage, or has no Model component, is removed at once,
            // or it would stay in the picture. The second copy would fare the same, so the method
            // ends.
            if (worn.GetInChildren<DamagePercentSpriteSetter>(true) is null || worn.Get<Model>() is not { } model)
            {
                worn.DestroyNow();
                return;
            }
            worn.SetParent(lawn, false);
            worn.LocalPosition = place + Vector3.Right * (0.6f + i * 1.1f);
            // 0.5 for the first copy and 0.95 for the second.
            model.SetProperty(DamagePercentSpriteSetter.DAMAGE_PERCENT, 0.5f + i * 0.45f);
            model.Init(null, null, 1);
            model.UpdateFrame(0);
        }
    }

    /// <summary>
    /// Puts a shadow and a model at the same place. The model's own scale is multiplied, not
    /// replaced, so one that is already scaled keeps its proportion to the others.
    /// </summary>
    private static SceneObject Put(Stage stage, SceneObject lawn, string name, Vector3 place, float size)
    {
        var shadow = new SceneObject("shadow", lawn) { LocalPosition = place, LocalScale = new(size, size, 1) };
        shadow.Add(new SpriteRenderer { Sprite = stage.Art.Get("common/shadow"), SortingLayerName = "Shadow" });
        var model = stage.Create(name);
        model.SetParent(lawn, false);
        model.LocalPosition = place;
        model.LocalScale *= size;
        return model;
    }
}

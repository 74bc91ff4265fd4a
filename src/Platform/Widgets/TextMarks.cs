using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Widgets;

/// <summary>The caret of a text field, what is selected, and the line under what an input method is putting together.</summary>
public sealed class TextMarks : Graphic
{
    private readonly List<Rect> boxes = [];

    public TextMarks() => IsTarget = false;

    public TextField? Field { get; set; }
    public float CaretWidth { get; set; } = 2;
    public Color CaretColor { get; set; } = new(0.141f, 0.071f, 0.247f);

    protected override float Reach => CaretWidth;

    public override void Draw(RenderContext context)
    {
        if (Field is not { IsFocused: true, Label: { } label } field)
            return;
        var layout = label.Layout;
        Fill(context, layout, field.ShownSelection, Shade(Tint), 1);
        Fill(context, layout, field.ShownComposition, Shade(CaretColor), 0.06f);
        if (!field.IsCaretShown)
            return;
        var caret = layout.GetCaret(field.ShownCaret);
        context.Batch.Draw(context.Batch.White, Object.WorldMatrix, StyleOf(CaretColor), caret with { X = caret.X - CaretWidth / 2, Width = CaretWidth });
    }

    /// <summary>Paints the lower share of some characters' boxes, one piece a line.</summary>
    private void Fill(RenderContext context, Text.TextLayout layout, (int First, int End) range, Color color, float share)
    {
        boxes.Clear();
        var line = -1;
        for (var i = range.First; i < Math.Min(range.End, layout.Characters.Count); i++)
        {
            var character = layout.Characters[i];
            if (character.Line != line)
                boxes.Add(character.Box);
            else
                boxes[^1] = boxes[^1] with { Width = character.Box.XMax - boxes[^1].X };
            line = character.Line;
        }
        var style = Style;
        style.Tint = color;
        foreach (var box in boxes)
            context.Batch.Draw(context.Batch.White, Object.WorldMatrix, style, box with { Height = box.Height * share });
    }
}

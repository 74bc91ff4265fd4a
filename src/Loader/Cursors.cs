using Lumo.Logic.Input;
using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;

namespace Lumo.Loader;

/// <summary>The mouse cursors, drawn for themselves: the system wants their pixels, not a place on a page.</summary>
internal static class Cursors
{
    private static readonly (CursorType Type, string Drawing)[] drawings =
    [
        (CursorType.Arrow, "ui/cursor"),
        (CursorType.Point, "ui/cursor-point"),
        (CursorType.Drag, "ui/cursor-grab"),
        (CursorType.Move, "ui/cursor-grab"),
    ];

    public static Dictionary<CursorType, MouseCursor> Draw(ArtSource source, float scale)
    {
        var cursors = drawings.ToDictionary(cursor => cursor.Type, cursor =>
        {
            var drawn = Drawing.Render(source, cursor.Drawing, scale)[0];
            return new MouseCursor(drawn.Picture, new((int)drawn.Joint.X, (int)drawn.Joint.Y));
        });
        // What the player holds is cursor enough.
        cursors[CursorType.Empty] = new MouseCursor(new Picture(1, 1), new(0, 0));
        return cursors;
    }
}

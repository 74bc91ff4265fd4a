using Lumo.Maps;
using Lumo.Platform.Rendering;
using Lumo.Platform.Widgets;
using Lumo.View.Maps;

namespace Lumo.Look.Samples;

/// <summary>A map half of whose stages are done.</summary>
internal static class MapSamples
{
    public static void Fill(Stage stage, MapUI ui)
    {
        ui.SetHintText("按住右键拖动以移动视图\n滚轮以缩放视图");
        ui.SetMapArrowVisible(true);
        ui.SetDragRootVisible(true);
        ui.SetDragArrowTargetPosition(new(900, 300));
        var page = ui.Object.Parent!;
        var map = stage.Create("maps/halloween");
        map.SetParent(page.Find("world/model"), false);
        foreach (var canvas in map.GetAllInChildren<Canvas>(true))
            canvas.Camera = page.GetInChildren<Camera>();
        var model = map.Get<MapModel>()!;
        for (var i = 0; i < model.GetMapButtonCount(); i++)
        {
            model.SetMapButtonText(i, $"{i + 1}");
            model.SetMapButtonColor(i, i < 5 ? new(0.35f, 0.66f, 0.9f) : i == 5 ? new(0.44f, 0.82f, 0.54f) : new(0.49f, 0.44f, 0.66f));
            if (i is 1 or 2 or 3)
            {
                var hard = ((string[])["easy", "normal", "hard"])[i - 1];
                model.SetMapButtonBorder(i, stage.Art.Get($"map/border/{hard}_back"), stage.Art.Get($"map/border/{hard}_bottom"), stage.Art.Get($"map/border/{hard}_overlay"));
            }
        }
        model.SetEndlessButtonText("∞");
        model.SetEndlessFlagsText("轮数\n3/12");
    }
}

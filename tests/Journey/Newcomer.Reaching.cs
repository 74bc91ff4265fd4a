using Lumo.Maps;
using Lumo.Platform.Pointers;
using Lumo.View.Mainmenu;

namespace Lumo.Journey.Tests;

// Where things are, and how to get the mouse there.
internal sealed partial class Newcomer
{
    private const int RIGHT_BUTTON = 1;
    private const float PULL = 0.7f;

    /// <summary>What keeps the mouse from it; nothing when a click will do. What lies beyond an edge is brought closer.</summary>
    private string? Reach(SceneObject thing)
    {
        if (thing.IsDestroyed || !thing.IsActive)
            return $"finds no {thing.Name}";
        if (thing.GetInParents<Control>() is { IsInteractable: false } || thing.Get<MainmenuButton>() is { Interactable: false })
            return $"cannot use {thing.Path}";
        if (thing.Get<Box>() is not { Canvas.EventCamera: { } camera } box)
            return $"cannot see {thing.Path}";
        var place = camera.WorldToScreenPoint(new(box.SceneArea.Center, 0));
        if (box.Clip is { } clip && !clip.Contains(box.SceneArea.Center) && thing.GetInParents<ScrollView>() is { } list)
            Scroll(list, box.SceneArea.Center - clip.Center);
        else if (!camera.View.Pixels.Contains(place) && thing.GetInParents<MapModel>() is not null)
            PullMap(place - camera.View.Pixels.Center);
        if (PlaceOf(thing) is not { } seen)
            return $"does not see {thing.Path} on the screen";
        var top = FindUnder(seen).Select(static hit => hit.Object).FirstOrDefault();
        return top is null ? $"cannot touch {thing.Path}"
            : Holds(thing, top) || Holds(top, thing) ? null
            : $"cannot reach {thing.Path}, over which lies {top.Path}";
    }

    // A turn of the wheel towards it.
    private void Scroll(ScrollView list, Vector2 way)
    {
        game.Loop.Input.MoveMouse(PlaceOf(list.Object)!.Value);
        game.Step();
        game.Loop.Input.TurnWheel(new(0, MathF.Sign(way.Y)));
        game.Step();
    }

    // The right button holds the map, and the mouse shows where to look.
    private void PullMap(Vector2 way)
    {
        var input = game.Loop.Input;
        var middle = (Vector2)Platform.Rendering.Camera.ScreenSize / 2;
        input.MoveMouse(middle);
        game.Step();
        input.PressButton(RIGHT_BUTTON);
        game.Step();
        input.MoveMouse(middle + way.Normalized * PULL * middle.Y);
        Wait(MOMENT);
        input.ReleaseButton(RIGHT_BUTTON);
        game.Step();
    }

    private List<PointerHit> FindUnder(Vector2 place)
    {
        var hits = new List<PointerHit>();
        using (game.Loop.Tree.MainThread.Enter())
            game.Loop.Tree.Share<PointerSystem>().Raycast(new PointerEvent(-1) { Position = place }, hits);
        return hits;
    }

    private static Vector2? PlaceOf(SceneObject thing)
    {
        if (thing.Get<Box>() is not { Canvas.EventCamera: { } camera } box || box.Clip?.Contains(box.SceneArea.Center) == false)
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

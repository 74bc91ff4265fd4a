using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.View.Maps;

namespace Lumo.Maps;

// Moving over the map, by mouse or by fingers.
public sealed partial class MapController
{
    private const int RIGHT_BUTTON = 1;
    private const float UNITS_PER_PIXEL = 0.01f;
    private const float DRAG_SPEED = 6;
    private const float WHEEL_SPEED = 0.1f;
    private const float SCALE_SLOWING = 0.8f;

    private readonly List<TouchData> touchDatas = [];
    private readonly List<PointerHit> raycastResultCache = [];
    private readonly PointerEvent probe = new(-1);
    private bool draggingView;
    private Vector2 mapDragStartPos;
    private float cameraScaleSpeed;

    public void CancelDraggingView()
    {
        draggingView = false;
        ui.SetDragRootVisible(false);
    }

    protected override void OnFrame(float deltaTime)
    {
        // Whoever talks has a button of his own where the map has one.
        ui.SetButtonsVisible(!talkController.IsTalking);
        if (!Main.InputManager.Devices.HasFocus)
            CancelDraggingView();
        UpdateTouches();
        if (Main.InputManager.Touches.Count == 0)
            UpdateMouse(deltaTime);
        else
            FollowTouches();
        if (mapMeta is not null)
            LimitCamera(mapMeta.size * UNITS_PER_PIXEL / 2);
        cameraScaleSpeed *= SCALE_SLOWING;
        mapCameraShakeRoot.LocalPosition = new Vector3(Main.ShakeManager.GetShake2D(), 0);
    }

    private void UpdateTouches()
    {
        var touches = Main.InputManager.Touches;
        touchDatas.RemoveAll(data => !touches.Any(touch => touch.fingerId == data.fingerId));
        foreach (var touch in touches)
        {
            var data = touchDatas.Find(data => data.fingerId == touch.fingerId);
            switch (touch.phase)
            {
                case TouchPhase.Began when IsOnMap(touch.position, false):
                    touchDatas.Add(new TouchData(touch.fingerId, touch.position));
                    break;
                case TouchPhase.Moved or TouchPhase.Stationary when data is not null:
                    (data.delta, data.position) = (touch.position - data.position, touch.position);
                    break;
                case TouchPhase.Ended or TouchPhase.Canceled when data is not null:
                    touchDatas.Remove(data);
                    break;
            }
        }
    }

    private void UpdateMouse(float deltaTime)
    {
        var input = Main.InputManager;
        var pointer = input.MousePosition;
        if (input.GetMouseButtonDown(RIGHT_BUTTON) && IsOnMap(pointer, true))
        {
            (draggingView, mapDragStartPos) = (true, pointer);
            ui.SetDragRootVisible(true);
            ui.SetDragRootPosition(pointer);
        }
        if (draggingView && input.GetMouseButton(RIGHT_BUTTON))
        {
            ui.SetDragArrowTargetPosition(pointer);
            mapCamera.Object.Position += (mapCamera.ScreenToWorldPoint(pointer) - mapCamera.ScreenToWorldPoint(mapDragStartPos)) * deltaTime * DRAG_SPEED;
        }
        if (draggingView && input.GetMouseButtonUp(RIGHT_BUTTON))
            CancelDraggingView();
        if (input.Devices.Wheel.Y is var turns and not 0 && IsOnMap(pointer, true))
            cameraScaleSpeed = Math.Clamp(cameraScaleSpeed - WHEEL_SPEED * turns, -1, 1);
    }

    private void FollowTouches()
    {
        if (touchDatas.Count == 0)
            return;
        // Whoever moves the map by a pin does not go there.
        var pointers = Tree.Share<PointerSystem>();
        foreach (var data in touchDatas)
        {
            if (pointers.Find(data.fingerId) is { } pointer && (touchDatas.Count > 1 || pointers.HasSlipped(pointer)))
                PointerSystem.LetGo(pointer);
        }
        var first = touchDatas[0];
        var (now, before) = (ToWorld(first.position), ToWorld(first.position - first.delta));
        if (touchDatas.Count > 1)
        {
            var second = touchDatas[1];
            var (otherNow, otherBefore) = (ToWorld(second.position), ToWorld(second.position - second.delta));
            var distance = (now - otherNow).Magnitude;
            if (distance > 0)
            {
                var size = (before - otherBefore).Magnitude / distance * mapCamera.OrthographicSize;
                mapCamera.OrthographicSize = size < minCameraSize ? minCameraSize : Math.Min(size, mapMeta?.size.Y * UNITS_PER_PIXEL / 2 ?? size);
            }
            (now, before) = ((now + otherNow) / 2, (before + otherBefore) / 2);
        }
        mapCamera.Object.Position += before - now;
    }

    private Vector3 ToWorld(Vector2 pixel) => mapCamera.ScreenToWorldPoint(pixel);

    private void LimitCamera(Vector2 half)
    {
        var aspect = mapCamera.Aspect;
        var size = mapCamera.OrthographicSize + cameraScaleSpeed;
        size = size < minCameraSize ? minCameraSize : Math.Min(size, Math.Min(half.X / aspect, half.Y));
        mapCamera.OrthographicSize = size;
        var place = mapCamera.Object.LocalPosition;
        mapCamera.Object.LocalPosition = place with { X = Limit(place.X, half.X - aspect * size), Y = Limit(place.Y, half.Y - size) };
    }

    private static float Limit(float value, float most) => value < -most ? -most : Math.Min(value, most);

    private bool IsOnMap(Vector2 pixel, bool orButton)
    {
        probe.Position = pixel;
        raycastResultCache.Clear();
        Tree.Share<PointerSystem>().Raycast(probe, raycastResultCache);
        if (raycastResultCache is not [{ Object: var hit }, ..])
            return false;
        return hit == raycastHitbox || hit.GetInParents<MapElement>() is not null || (orButton && hit.GetInParents<MapButton>() is not null);
    }
}

/*
 * Gives other code one place to switch the buttons, hint, arrows, dialog and drag marker that lie
 * over a map. OnCreate enters the buttons into buttonDict, which SetButtonActive reads, and joins
 * their clicks into OnButtonClick with the button's type. The drag marker is placed by
 * SetDragRootPosition and aimed by SetDragArrowTargetPosition, both of which take screen positions
 * and convert them with mapCamera.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs.Options;

namespace Lumo.View.Maps;

/// <summary>What lies over a map.</summary>
public sealed class MapUI : Component
{
    /// <summary>
    /// Empty until OnCreate has run.
    /// </summary>
    private readonly Dictionary<ButtonType, Button> buttonDict = [];

    public SceneObject buttonRoot = null!;
    public Button backButton = null!;
    public Button almanacButton = null!;
    public Button storeButton = null!;
    public Button mapButton = null!;
    public Button settingButton = null!;
    public SceneObject storeButtonArrow = null!;
    public SceneObject mapButtonArrow = null!;
    public Label hintText = null!;
    public OptionsDialog optionsDialog = null!;
    public SceneObject raycastBlocker = null!;

    /// <summary>Shows the drag marker.</summary>
    public Camera mapCamera = null!;
    public SceneObject dragRoot = null!;
    public SceneObject dragRootTrans = null!;
    public Box dragArrowRoot = null!;

    public event Action<ButtonType>? OnButtonClick;

    public enum ButtonType
    {
        Back = 0,
        Almanac = 1,
        Store = 2,
        Map = 3,
        Setting = 4,
    }

    public OptionsDialog OptionsDialog => optionsDialog;

    public void SetButtonsVisible(bool visible) => buttonRoot.Active = visible;
    /// <summary>
    /// A type that is not in the dictionary, as before OnCreate, is ignored without an error.
    /// </summary>
    public void SetButtonActive(ButtonType type, bool active) => buttonDict.GetValueOrDefault(type)?.Object.Active = active;
    public void SetHintText(string text) => hintText.Text = text;
    public void SetDragRootVisible(bool visible) => dragRoot.Active = visible;
    public void SetOptionsDialogActive(bool active) => optionsDialog.Object.Active = active;
    public void SetRaycastBlockerActive(bool active) => raycastBlocker.Active = active;
    public void SetStoreArrowVisible(bool visible) => storeButtonArrow.Active = visible;
    public void SetMapArrowVisible(bool visible) => mapButtonArrow.Active = visible;

    public void SetDragRootPosition(Vector2 screenPosition)
    {
        dragRootTrans.Position = mapCamera.ScreenToWorldPoint(screenPosition);
        // The conversion also yields a depth; setting the local Z to 0 keeps the marker in its
        // parent's plane.
        dragRootTrans.LocalPosition = dragRootTrans.LocalPosition with { Z = 0 };
    }

    /// <summary>Turns and stretches the marker's arrow.</summary>
    public void SetDragArrowTargetPosition(Vector2 screenPosition)
    {
        var target = mapCamera.ScreenToWorldPoint(screenPosition);
        // The direction is taken in world space from where the arrow root stands now, so the arrow
        // must be aimed again after the root has moved.
        var way = (target - dragArrowRoot.Object.Position).XY;
        // The angle is counted from straight up: a way of (0, 1) gives 0 degrees, (1, 0) gives -90
        // and (-1, 0) gives 90. A way of zero length has no direction and gets 0.
        dragArrowRoot.Object.Angles = new(0, 0, way == Vector2.Zero ? 0 : MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI);
        // The length is measured from the parent's origin in the parent's own units, so its scale
        // is already accounted for: a local target of (3, 4) gives 5. The arrow root must
        // therefore have a parent.
        dragArrowRoot.Size = new(0, dragArrowRoot.Object.Parent!.ToLocal(target).XY.Magnitude);
    }

    protected override void OnCreate()
    {
        buttonDict[ButtonType.Back] = backButton;
        buttonDict[ButtonType.Almanac] = almanacButton;
        buttonDict[ButtonType.Store] = storeButton;
        buttonDict[ButtonType.Map] = mapButton;
        buttonDict[ButtonType.Setting] = settingButton;
        // The loop variables are new in each round, so each handler keeps the type of its own
        // button.
        foreach (var (type, button) in buttonDict)
            button.OnClick += () => OnButtonClick?.Invoke(type);
    }
}

using Lumo.Platform.Pointers;

namespace Lumo.Levels;

// What the player does with pointers and keys, frame by frame.
public sealed partial class LevelController
{
    private readonly List<PointerHit> releaseHits = [];
    private LawnPointers pointers = null!;

    /// <summary>Once in each frame.</summary>
    public void UpdateInput()
    {
        if (IsInputDisabled())
            return;
        UpdatePointerReleases();
        UpdateKeys();
    }

    private void UI_OnEntityPointerInteractionCallback(EntityController view, PointerEvent pointer, PointerInteraction interaction)
    {
        pointers.OnEntityPointerInteraction(view, pointer, interaction);
        if (!view.Entity.IsPreviewEnemy())
            return;
        if (interaction == PointerInteraction.Down)
            OpenPreviewInAlmanac(view.Entity, pointer);
        else if (interaction == PointerInteraction.Exit)
            HideTooltip();
        else if (interaction == PointerInteraction.Enter && !IsGameStarted() && ChooseBlueprintsInteractable)
            ShowTooltip(new EntityTooltipSource(this, view));
    }

    // Enemies that show themselves before the battle can be looked up.
    private void OpenPreviewInAlmanac(Entity entity, PointerEvent pointer)
    {
        var id = entity.Definition.GetID();
        if (IsGameStarted() || IsOtherMouseButton(pointer) || !ChooseBlueprintsInteractable || !IsInAlmanac(id))
            return;
        HideTooltip();
        OpenEnemyAlmanac(id);
        Sounds.Play2D(LogicSoundID.tap);
    }

    private bool IsInAlmanac(NamespaceID enemyID) => Saves.IsAlmanacUnlocked() && Resources.IsEnemyInAlmanac(enemyID) && Saves.IsEnemyUnlocked(enemyID);
    private static bool IsOtherMouseButton(PointerEvent pointer) => !pointer.IsTouch && pointer.Button != MouseButtons.LEFT;

    // A pointer that is let go tells the thing under it, wherever it was pressed.
    private void UpdatePointerReleases()
    {
        var input = Main.InputManager;
        if (input.Touches.Count == 0)
        {
            if (input.GetMouseButtonUp(MouseButtons.LEFT))
                Release(new(PointerTypes.MOUSE, MouseButtons.LEFT, input.MousePosition));
            return;
        }
        foreach (var release in InputHelper.GetTouchUps())
            Release(release);
    }

    private void Release(PointerPositionParams release)
    {
        var pointer = new PointerEvent(InputHelper.GetPointerIdByButtonAndType(release.button, release.type)) { Position = release.position };
        Tree.Share<PointerSystem>().Raycast(pointer, releaseHits);
        var hit = releaseHits.Find(static found => found.IsValid);
        if (!hit.IsValid)
            return;
        pointer.Hit = hit;
        hit.Object.GetInParents<IPointerReleaseHandler>()?.OnPointerRelease(pointer);
    }
}

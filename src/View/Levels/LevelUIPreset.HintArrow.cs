/*
 * Aims the layout's single hint arrow at a card, a tool, the starshards or an entity. The methods
 * pick a target with its offset and angle, and PointAt shows the arrow and hands them over, so a
 * new target replaces the last.
 */
using Lumo.Platform.Scenes;

namespace Lumo.View.Levels;

// Offsets are in hundredths of a scene unit, angles in degrees.
public sealed partial class LevelUIPreset
{
    private const float OFFSET_SCALE = 0.01f;
    private const float ENTITY_MARGIN = 16;
    private const float DOWNWARDS = 180;

    public Vector2 hintArrowOffsetBlueprint;
    public Vector2 hintArrowOffsetPickaxe;
    public Vector2 hintArrowOffsetStarshard;
    public Vector2 hintArrowOffsetTrigger;
    public float hintArrowAngleBlueprint;
    public float hintArrowAnglePickaxe;
    public float hintArrowAngleStarshard;
    public float hintArrowAngleTrigger;

    public void SetHintArrowPointToBlueprint(int index)
    {
        // Without a card at this index the arrow is hidden, as it would otherwise go on pointing
        // at its former target.
        if (Blueprints.GetCurrentModeBlueprint(index) is { } card)
            PointAt(card.Object, hintArrowOffsetBlueprint, hintArrowAngleBlueprint);
        else
            HideHintArrow();
    }

    public void SetHintArrowPointToPickaxe() => PointAt(pickaxeSlot!.Object, hintArrowOffsetPickaxe, hintArrowAnglePickaxe);
    /// <summary>
    /// The slot is chosen now; after a change of conveyor mode this must be called again.
    /// </summary>
    public void SetHintArrowPointToTrigger() => PointAt(GetCurrentTriggerUI().Object, hintArrowOffsetTrigger, hintArrowAngleTrigger);
    public void SetHintArrowPointToStarshard() => PointAt(starshardPanel!.Icon.Object, hintArrowOffsetStarshard, hintArrowAngleStarshard);
    /// <summary>
    /// A height of 84 gives (84 + 16) * 0.01, so the arrow hangs 1 scene unit above the target's
    /// position and points down.
    /// </summary>
    public void SetHintArrowPointToEntity(SceneObject target, float height) => PointAt(target, new(0, height + ENTITY_MARGIN), DOWNWARDS);
    public void HideHintArrow() => hintArrow!.SetVisible(false);

    private void PointAt(SceneObject target, Vector2 offset, float angle)
    {
        hintArrow!.SetVisible(true);
        hintArrow.SetTarget(target, offset.X * OFFSET_SCALE, offset.Y * OFFSET_SCALE, angle);
    }
}

namespace Lumo.Vanilla.HeldItems;

/// <summary>A drag over the lawn decides how the player strikes, for one starshard.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.combat)]
public class CombatHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public enum CombatType
    {
        Smash = 0,
        Punch = 1,
        Uppercut = 2,
    }

    public static readonly PropertyMeta<Vector2> PROP_DRAG_START_POSITION = new("drag_start_position");
    public static readonly PropertyMeta<Vector2> PROP_DRAG_POSITION = new("drag_position");

    /// <summary>The number of the cell that was pressed. Where lanes are low, cells reach into the next lane.</summary>
    public static readonly PropertyMeta<int> PROP_DRAG_START_GRID = new("drag_start_grid", NOWHERE);

    private const int NOWHERE = -1;
    private const int FIRST_FINGER = 0;
    private const float MIN_DRAG_SQUARED = 1;
    private const float SHORT_DRAG_SQUARED = 400;
    private const float SMASH_ANGLE = 45;
    private const float UPPERCUT_ANGLE = 135;
    private const int SMASH_REACH = 1;
    private const int UPPERCUT_REACH = 2;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        !IsOtherFinger(pointer) && (target is HeldItemTargetGrid || IsDragging(data));

    public override HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer)
    {
        var level = target.GetLevel();
        if (!IsDragging(data))
            return HeldHighlight.Green(target is HeldItemTargetGrid grid ? [grid.Target] : [], 0, 1);
        if (GetStart(level, data) is not { } start)
            return HeldHighlight.Green([], 0, 1);
        return HeldHighlight.Green(GetCombatType(level, data) switch
        {
            CombatType.Punch => GetGrids(level, 0, level.GetMaxColumnCount() - 1, start.Lane, start.Lane),
            CombatType.Uppercut => GetGridsAround(start, UPPERCUT_REACH),
            _ => GetGridsAround(start, SMASH_REACH),
        }, 0, 1);
    }

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || IsOtherFinger(pointerParams))
            return;
        var level = target.GetLevel();
        var position = Global.Input.GetPointerScreenPosition(pointerParams.pointer.type, pointerParams.pointer.button);
        if (pointerParams.interaction == PointerInteraction.Down)
        {
            // On whatever it is: the end of an earlier drag may have been lost, as in a pause.
            data.SetProperty(PROP_DRAG_START_POSITION, position);
            data.SetProperty(PROP_DRAG_POSITION, position);
            data.SetProperty(PROP_DRAG_START_GRID, target is HeldItemTargetGrid grid ? grid.Target.GetIndex() : NOWHERE);
            if (target is HeldItemTargetLawn { Area: LawnArea.Side })
                HeldItemActions.CancelWithSound(level);
        }
        else if (pointerParams.interaction == PointerInteraction.Up)
        {
            data.SetProperty(PROP_DRAG_POSITION, position);
            if (GetStart(level, data) is { } start)
                CastCombat(level, data, start);
            level.ResetHeldItem();
        }
        else if (pointerParams.interaction == PointerInteraction.Drag)
        {
            data.SetProperty(PROP_DRAG_POSITION, position);
        }
    }

    public override void OnBegin(LevelEngine level, IHeldItemData data)
    {
        base.OnBegin(level, data);
        UpdateModel(level, data);
    }

    public override void OnUpdate(LevelEngine level, IHeldItemData data)
    {
        base.OnUpdate(level, data);
        UpdateModel(level, data);
        if (level.GetStarshardCount() < 1 || !level.CanUseStarshard() || level.GetStarshardHeldType() != data.Type)
            level.ResetHeldItem();
    }

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        result.SetFinalValue(VanillaModelID.combatHeldItem);
    }

    /// <summary>Down or hardly at all: smash. Along the lane: punch. Up: uppercut.</summary>
    public static CombatType GetCombatType(LevelEngine level, IHeldItemData data)
    {
        var drag = level.ScreenToLawnPositionByY(data.GetProperty(PROP_DRAG_POSITION), 0)
            - level.ScreenToLawnPositionByY(data.GetProperty(PROP_DRAG_START_POSITION), 0);
        if (drag.SqrMagnitude <= SHORT_DRAG_SQUARED)
            return CombatType.Smash;
        var angle = float.RadiansToDegrees(MathF.Atan2(MathF.Abs(drag.X), -drag.Z));
        if (angle < SMASH_ANGLE)
            return CombatType.Smash;
        return angle > UPPERCUT_ANGLE ? CombatType.Uppercut : CombatType.Punch;
    }

    private static void CastCombat(LevelEngine level, IHeldItemData data, LawnGrid start)
    {
        var center = level.GetEntityGridPosition(start.Column, start.Lane);
        switch (GetCombatType(level, data))
        {
            case CombatType.Punch:
                var edge = center with { X = 0 };
                Strike(level, VanillaEffectID.combatPunch, edge with { Y = level.GetGroundY(edge) }, 1200, null);
                break;
            case CombatType.Uppercut:
                Strike(level, VanillaEffectID.combatUppercut, center, 400, 200);
                break;
            default:
                Strike(level, VanillaEffectID.combatSmash, center, 1800, 120);
                break;
        }

        level.PlaySound(VanillaSoundID.evocation, center);
        level.PlaySound(VanillaSoundID.steveRoar, center);
        level.AddStarshardCount(-1);
    }

    private static void Strike(LevelEngine level, NamespaceID effect, Vector3 position, float damage, float? range)
    {
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.FACTION, level.Option.LeftFaction);
        param.SetProperty(VanillaEntityProps.DAMAGE, damage);
        if (range is { } radius)
            param.SetProperty(VanillaEntityProps.RANGE, radius);
        level.Spawn(effect, position, null, param);
    }

    private static void UpdateModel(LevelEngine level, IHeldItemData data)
    {
        if (level.GetHeldItemModelInterface() is not { } model)
            return;
        var dragging = IsDragging(data);
        model.SetModelProperty("ShowLine", dragging);
        if (dragging)
            model.SetModelProperty("Dest", level.ScreenToLawnPositionByY(data.GetProperty(PROP_DRAG_START_POSITION), 0));
    }

    private static IEnumerable<LawnGrid> GetGridsAround(LawnGrid center, int reach) =>
        GetGrids(center.Level, center.Column - reach, center.Column + reach, center.Lane - reach, center.Lane + reach);

    private static IEnumerable<LawnGrid> GetGrids(LevelEngine level, int firstColumn, int lastColumn, int firstLane, int lastLane)
    {
        for (var column = firstColumn; column <= lastColumn; column++)
        {
            for (var lane = firstLane; lane <= lastLane; lane++)
            {
                if (level.GetGrid(column, lane) is { } grid)
                    yield return grid;
            }
        }
    }

    private static LawnGrid? GetStart(LevelEngine level, IHeldItemData data) => level.GetGrid(data.GetProperty(PROP_DRAG_START_GRID));
    private static bool IsDragging(IHeldItemData data) =>
        (data.GetProperty(PROP_DRAG_POSITION) - data.GetProperty(PROP_DRAG_START_POSITION)).SqrMagnitude > MIN_DRAG_SQUARED;
    private static bool IsOtherFinger(PointerInteractionData pointer) =>
        pointer.pointer.type == PointerTypes.TOUCH && pointer.pointer.button != FIRST_FINGER;
}

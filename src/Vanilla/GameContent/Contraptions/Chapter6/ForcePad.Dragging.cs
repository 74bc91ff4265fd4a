namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

// The player has five seconds to choose a cell, and then the enemies have one to get there.
public partial class ForcePad
{
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_DRAG_TARGET = new("DragTarget");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_DRAG_TARGET_LOCKED = new("DragTargetLocked");
    public static readonly VanillaEntityPropertyMeta<EntityID[]> PROP_DRAGGING_LINES = new("DraggingLines");
    public static readonly VanillaEntityPropertyMeta<EntityID[]> PROP_DRAGGING_ENTITIES = new("DraggingEntities");
    public static readonly VanillaEntityPropertyMeta<int> PROP_DRAG_TIMEOUT = new("DragTimeout");

    private const int HELD_PRIORITY = 100;
    private const float DRAG_HEIGHT = 10;

    private static bool CanDrag(Entity pad, Entity target) =>
        target.Type == EntityTypes.ENEMY && !target.IsDead && target.IsHostile(pad) && Vector3.Distance(target.Position, pad.Position) < DRAG_RADIUS;

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        ClearDrag(entity);
        var targets = entity.Level.FindEntities(target => CanDrag(entity, target));
        if (targets.Length > 0)
            StartDrag(entity, targets);
        entity.PlaySound(VanillaSoundID.magnetic);
    }

    private static void StartDrag(Entity pad, Entity[] targets)
    {
        List<EntityID> lines = [];
        foreach (var target in targets)
        {
            if (pad.Spawn(VanillaEffectID.magneticLine, pad.Position) is not { } line)
                continue;
            line.SetParent(pad);
            line.Target = target;
            lines.Add(new EntityID(line));
        }
        SetDraggingLines(pad, [.. lines]);
        SetDraggingEntities(pad, [.. targets.Select(target => new EntityID(target))]);
        SetDragTimeout(pad, MAX_DRAG_TIMEOUT);
        pad.SetEvoked(true);
        LetPlayerChoose(pad);
    }

    private static void LetPlayerChoose(Entity pad) => pad.Level.SetHeldItem(VanillaHeldTypes.forcePad, HELD_PRIORITY, builder =>
    {
        builder.SetEntityID(pad.ID);
        builder.SetCannotCancel(true);
    });

    // Whoever left the level before choosing comes back with an empty hand.
    private static void PostResume(LevelCallbackParams param, CallbackResult result)
    {
        if (!param.level.IsHoldingItem()
            && param.level.FindFirstEntity(static entity => entity.IsEntityOf(ID) && entity.IsEvoked() && !IsDragTargetLocked(entity)) is { } pad)
            LetPlayerChoose(pad);
    }

    private static void EvokedUpdate(Entity pad)
    {
        var locked = IsDragTargetLocked(pad);
        var someoneLeft = false;
        foreach (var entity in GetDraggedEntities(pad))
        {
            Drag(entity, locked ? GetDragTarget(pad) : entity.Position);
            someoneLeft = true;
        }

        var timeout = GetDragTimeout(pad) - 1;
        SetDragTimeout(pad, timeout);
        var held = pad.Level.GetHeldItemType() == VanillaHeldTypes.forcePad && pad.Level.IsHoldingEntity(pad);
        if (timeout >= 1 && someoneLeft && (held || locked))
            return;
        if (held)
            pad.Level.ResetHeldItem();
        EndDrag(pad);
    }

    private static void Drag(Entity entity, Vector3 to)
    {
        var goal = to with { Y = entity.Level.GetGroundY(to) + DRAG_HEIGHT };
        entity.Position = (entity.Position + goal) / 2;
        entity.StopChangingLane();
    }

    private static void EndDrag(Entity pad)
    {
        pad.SetEvoked(false);
        foreach (var entity in GetDraggedEntities(pad))
            entity.Velocity = Vector3.Zero;
        foreach (var line in GetDraggingLines(pad) ?? [])
        {
            if (line.GetEntity(pad.Level) is { Removed: false } entity)
                entity.Remove();
        }
        ClearDrag(pad);
    }

    private static void ClearDrag(Entity pad)
    {
        SetDraggingLines(pad, null);
        SetDraggingEntities(pad, null);
        SetDragTimeout(pad, 0);
        SetDragTarget(pad, Vector3.Zero);
        SetDragTargetLocked(pad, false);
    }

    private static IEnumerable<Entity> GetDraggedEntities(Entity pad)
    {
        foreach (var id in GetDraggingEntities(pad) ?? [])
        {
            if (id.GetEntity(pad.Level) is { } entity && entity.ExistsAndAlive())
                yield return entity;
        }
    }

    public static Vector3 GetDragTarget(Entity pad) => pad.GetBehaviourField(ID, PROP_DRAG_TARGET);
    public static void SetDragTarget(Entity pad, Vector3 value) => pad.SetBehaviourField(ID, PROP_DRAG_TARGET, value);
    public static bool IsDragTargetLocked(Entity pad) => pad.GetBehaviourField(ID, PROP_DRAG_TARGET_LOCKED);
    public static void SetDragTargetLocked(Entity pad, bool value) => pad.SetBehaviourField(ID, PROP_DRAG_TARGET_LOCKED, value);
    public static EntityID[]? GetDraggingLines(Entity pad) => pad.GetBehaviourField(ID, PROP_DRAGGING_LINES);
    public static void SetDraggingLines(Entity pad, EntityID[]? value) => pad.SetBehaviourField(ID, PROP_DRAGGING_LINES, value);
    public static EntityID[]? GetDraggingEntities(Entity pad) => pad.GetBehaviourField(ID, PROP_DRAGGING_ENTITIES);
    public static void SetDraggingEntities(Entity pad, EntityID[]? value) => pad.SetBehaviourField(ID, PROP_DRAGGING_ENTITIES, value);
    public static int GetDragTimeout(Entity pad) => pad.GetBehaviourField(ID, PROP_DRAG_TIMEOUT);
    public static void SetDragTimeout(Entity pad, int value) => pad.SetBehaviourField(ID, PROP_DRAG_TIMEOUT, value);

    /// <summary>The lifted float where they are put.</summary>
    public class DragAura() : AuraEffectDefinition(VanillaBuffID.Enemy.forcePadDrag)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is { } pad && pad.IsEvoked())
                results.AddRange(GetDraggedEntities(pad));
        }
    }
}

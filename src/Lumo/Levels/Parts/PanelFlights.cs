using Lumo.Platform.Widgets;
using Lumo.Vanilla.GameContent.Effects;
using Lumo.Vanilla.GameContent.Pickups;

namespace Lumo.Levels.Parts;

/// <summary>The rules know the smallest screen only. Here, what was collected is seen flying to where its panel really is.</summary>
public sealed class PanelFlights : LevelControllerPart
{
    private readonly List<Entity> collected = [];

    // How long the way of each was when it began.
    private readonly Dictionary<Entity, float> ways = [];

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        collected.Clear();
        Level.FindEntitiesNonAlloc(
            static entity => entity.Type == EntityTypes.PICKUP && entity.IsCollected() || entity.IsEntityOf(VanillaEffectID.gemEffect), collected);
        if (collected.Count == 0)
            ways.Clear();
        foreach (var entity in collected)
        {
            if (FindGoal(entity) is var (goal, panel) && panel?.Object.IsActive == true && Controller.GetEntityController(entity) is { } view)
                view.Object.Position += GetShift(entity, Controller.LawnToTrans(goal).XY, panel.SceneArea.Center);
        }
    }

    private Vector2 GetShift(Entity entity, Vector2 goal, Vector2 panel)
    {
        var left = (Controller.LawnToTrans(entity.Position).XY - goal).Magnitude;
        if (!ways.TryGetValue(entity, out var whole))
            ways[entity] = whole = left;
        return whole > 0 ? (panel - goal) * Math.Clamp(1 - left / whole, 0, 1) : panel - goal;
    }

    private (Vector3 Goal, Box? Panel)? FindGoal(Entity entity)
    {
        if (entity.IsEntityOf(VanillaPickupID.starshard))
            return (Starshard.GetMoveTargetPosition(entity), Preset.starshardPanel?.Object.Get<Box>());
        if (entity.IsEntityOf(VanillaEffectID.gemEffect))
            return (GemEffect.GetMoveTargetPosition(entity), Preset.moneyPanel?.Object.Get<Box>());
        if (!entity.Definition.HasBehaviour(new NamespaceID(Main.BuiltinNamespace, "pickup_motion")))
            return null;
        return (PickupMotionBehaviour.GetMoveTargetPosition(entity),
            entity.GetPickupDestination() == PickupDestination.MONEY ? Preset.moneyPanel?.Object.Get<Box>() : Preset.energyPanel?.Object.Get<Box>());
    }
}

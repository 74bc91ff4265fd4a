namespace Lumo.Host.SmallGame;

/// <summary>Puts the blueprint in hand on a cell. It is paid for when something stands there.</summary>
public class PlaceBlueprintBehaviour() : HeldItemBehaviourDefinition(GameSetup.NAMESPACE, "place_blueprint"), IBlueprintHeldItemBehaviour
{
    public SeedPack? GetSeedPack(LevelEngine level, IHeldItemData data) => level.GetSeedPackAt(data.GetSeedPackIndex());

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target is HeldItemTargetGrid;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        var grid = ((HeldItemTargetGrid)target).Target;
        if (GetSeedPack(grid.Level, data) is not { } pack)
            return;
        if (!grid.CanPlaceBlueprint(pack.Definition, out var error))
        {
            if (Global.Game.GetGridErrorMessage(error) is { } message)
                grid.Level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, message, 0, 150);
            return;
        }
        if (!grid.UseEntityBlueprint(pack, data).IsInvalid())
        {
            grid.Level.AddEnergy(-pack.GetCost());
            pack.SetStartRecharge(false);
            pack.ResetRecharge();
        }
        grid.Level.ResetHeldItem();
    }
}

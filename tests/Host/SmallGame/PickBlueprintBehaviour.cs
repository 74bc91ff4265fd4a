namespace Lumo.Host.SmallGame;

/// <summary>Takes a blueprint into the empty hand.</summary>
public class PickBlueprintBehaviour() : HeldItemBehaviourDefinition(GameSetup.NAMESPACE, "pick_blueprint")
{
    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target is HeldItemTargetBlueprint;

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        var blueprint = (HeldItemTargetBlueprint)target;
        if (blueprint.GetSeedPack().CanPick())
            blueprint.Level.SetHeldItem(LogicHeldTypes.blueprint, 0, builder => builder.SetSeedPackIndex(blueprint.Index));
        else
            blueprint.Level.PlaySound(LogicSoundID.buzzer);
    }
}

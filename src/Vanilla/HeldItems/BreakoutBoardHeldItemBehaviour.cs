namespace Lumo.Vanilla.HeldItems;

/// <summary>Sends the pearl off.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.breakoutBoard)]
public class BreakoutBoardHeldItemBehaviour(string nsp, string name) : EntityHeldItemBehaviour(nsp, name)
{
    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetLawn { Area: LawnArea.Main };

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (GetEntity(target, data) is { } board && !pointerParams.IsInvalidClickButton() && !pointerParams.IsInvalidReleaseAction())
            BreakoutBoard.FirePearl(board);
    }
}

namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.brickCannon)]
public class BrickCannonHeldItemBehaviour(string nsp, string name) : ClickContraptionTargetHeldItemBehaviour(nsp, name)
{
    protected override void OnUseOnGrid(HeldItemTargetGrid target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        if (GetEntity(target, data) is { } cannon)
            BrickCannon.Launch(cannon, target.Target.GetEntityPosition());
    }
}

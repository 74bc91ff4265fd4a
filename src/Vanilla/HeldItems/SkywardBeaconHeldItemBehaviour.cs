namespace Lumo.Vanilla.HeldItems;

[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.skywardBeacon)]
public class SkywardBeaconHeldItemBehaviour(string nsp, string name) : ClickContraptionTargetHeldItemBehaviour(nsp, name)
{
    private const int FLASH_TIME = 30;

    protected override void OnUseOnGrid(HeldItemTargetGrid target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        if (GetEntity(target, data) is not { } beacon)
            return;
        SkywardBeacon.SetTargetColumn(beacon, target.Target.Column);
        SkywardBeacon.SetTargetLane(beacon, target.Target.Lane);
        beacon.PlaySound(VanillaSoundID.wakeup);
        WhiteFlashBuff.AddToEntity(beacon, FLASH_TIME);
    }
}

/*
 * Pressing or dragging on the beacon with an empty hand gives the player its held item. The item
 * carries the entity's ID, which ties it to this one beacon.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

[AutoEntityBehaviourDefinition("skyward_beacon/trigger")]
public class SkywardBeacon_Trigger(string nsp, string name) : EntityEmptyHandClickBehaviour(nsp, name)
{
    private const int HELD_PRIORITY = 100;

    public override bool IsValidPointerInteraction(Entity entity, PointerInteractionData interaction) => interaction.IsPointerDownOrDrag();

    public override void EmptyHandClick(Entity entity) =>
        entity.Level.SetHeldItem(VanillaHeldTypes.skywardBeacon, HELD_PRIORITY, builder => builder.SetEntityID(entity.ID));
}

namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

[AutoEntityBehaviourDefinition("brick_cannon/trigger")]
public class Brickcannon_Trigger(string nsp, string name) : EntityEmptyHandClickBehaviour(nsp, name)
{
    private const int HELD_PRIORITY = 100;

    public override bool CanEmptyHandClick(Entity entity) =>
        entity.State == BrickCannon.STATE_IDLE && !BrickCannon.HasNoMissile(entity) && base.CanEmptyHandClick(entity);

    public override bool IsValidPointerInteraction(Entity entity, PointerInteractionData interaction) => interaction.IsPointerDownOrDrag();

    public override void EmptyHandClick(Entity entity) =>
        entity.Level.SetHeldItem(VanillaHeldTypes.brickCannon, HELD_PRIORITY, builder => builder.SetEntityID(entity.ID));
}

/*
 * Hands the content ID of the pickup to its model, first at spawn and then on each tick, so the
 * model follows when the content changes later.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Shows what is inside.</summary>
[AutoEntityBehaviourDefinition("pickup_with_content")]
public class PickupWithContentBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateContent(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateContent(entity);
    }

    private static void UpdateContent(Entity entity) => entity.SetModelProperty("ContentID", entity.GetPickupContentID());
}

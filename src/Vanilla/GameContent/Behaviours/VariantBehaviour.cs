/*
 * Passes the variant to ShowVariant in Init and on each update, so later changes show too;
 * implementations must bear being called again with the same value.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Shows an entity's variant.</summary>
public abstract class VariantBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        ShowVariant(entity, entity.GetVariant());
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        ShowVariant(entity, entity.GetVariant());
    }

    protected abstract void ShowVariant(Entity entity, int variant);
}

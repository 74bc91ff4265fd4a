namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Only what a contraption does when it is evoked.</summary>
public abstract class ContraptionEvokeBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IContraptionEvokeBehaviour
{
    public virtual bool CanEvoke(Entity entity) => ContraptionRules.CanEvoke(entity);
    public virtual void Evoke(Entity entity) { }
}

namespace Lumo.Vanilla.HeldItems;

/// <summary>A held item made of behaviours, which are asked in their order.</summary>
public abstract class VanillaHeldItemDefinition : HeldItemDefinition
{
    protected VanillaHeldItemDefinition(string nsp, string name, bool exclusive, params NamespaceID[] behaviours) : base(nsp, name)
    {
        Exclusive = exclusive;
        foreach (var behaviour in behaviours)
            AddBehaviour(behaviour);
    }
}

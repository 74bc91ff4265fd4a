namespace Lumo.Host.SmallGame;

public class SmallHeldItem : HeldItemDefinition
{
    public SmallHeldItem(string name, params HeldItemBehaviourDefinition[] behaviours) : base(GameSetup.NAMESPACE, name)
    {
        foreach (var behaviour in behaviours)
            AddBehaviour(behaviour.GetID());
    }
}

namespace Lumo.Host.SmallGame;

/// <summary>Walks to the left, at a speed of its own.</summary>
public class WalkBehaviour() : EntityBehaviourDefinition(GameSetup.NAMESPACE, "walk")
{
    public override void Init(Entity entity) => entity.Velocity = new Vector3(-entity.RNG.Next(0.5f, 1), 0, 0);
}

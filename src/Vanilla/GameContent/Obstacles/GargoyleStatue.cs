namespace Lumo.Vanilla.GameContent.Obstacles;

/// <summary>A statue that rises from the ground and waits for the last wave.</summary>
[AutoEntityBehaviourDefinition(VanillaObstacleNames.gargoyleStatue)]
public class GargoyleStatue(string nsp, string name) : ObstacleBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.AddBuff<TemporaryUpdateBeforeGameBuff>();
        entity.TriggerAnimation("Rise");
        entity.PlaySound(VanillaSoundID.dirtRise);
    }
}

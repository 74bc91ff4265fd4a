namespace Lumo.Vanilla.GameContent.Obstacles;

/// <summary>An obstacle that is only in the way.</summary>
[AutoEntityBehaviourDefinition("obstacle_common")]
public class ObstacleCommonBehaviour(string nsp, string name) : ObstacleBehaviour(nsp, name);

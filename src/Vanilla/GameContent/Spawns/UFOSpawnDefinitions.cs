namespace Lumo.Vanilla.GameContent.Spawns;

[AutoSpawnDefinition(VanillaSpawnNames.undeadFlyingObject)]
public class UFOSpawnDefinition : LogicSpawnDefinition
{
    public UFOSpawnDefinition(string nsp, string name) : base(nsp, name) =>
        SetBehaviours(new UFOSpawnInLevelBehaviour(5, 10), new SpawnPreviewBehaviour(), new SpawnEndlessBehaviour());
}

[AutoSpawnDefinition(VanillaSpawnNames.undeadFlyingObjectBlitz)]
public class UFOBlitzSpawnDefinition : LogicSpawnDefinition
{
    public UFOBlitzSpawnDefinition(string nsp, string name) : base(nsp, name) =>
        SetBehaviours(new UFOSpawnInLevelBehaviour(1, 20), new SpawnPreviewBehaviour(), new SpawnEndlessBehaviour());
}

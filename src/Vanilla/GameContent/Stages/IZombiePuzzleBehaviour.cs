namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>One board, won once.</summary>
public class IZombiePuzzleBehaviour(StageDefinition stageDef, NamespaceID layout) : IZombieBehaviour(stageDef)
{
    public override void ReplaceBlueprints(LevelEngine level, IZombieLayoutDefinition layoutDefinition) =>
        level.FillSeedPacks(layoutDefinition.Blueprints);

    public override NamespaceID GetNewLayout(int round, RandomGenerator rng) => layout;
}

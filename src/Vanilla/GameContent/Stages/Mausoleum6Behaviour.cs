namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Three boards in a row.</summary>
public class Mausoleum6Behaviour(StageDefinition stageDef) : IZombieBehaviour(stageDef)
{
    private readonly NamespaceID layout1 = VanillaIZombieLayoutID.dispenserPunchton4;
    private readonly NamespaceID layout2 = VanillaIZombieLayoutID.highAndLow4;
    private readonly NamespaceID layout3 = VanillaIZombieLayoutID.tolvane5;

    public override int GetMaxRounds() => 3;
    public override void ReplaceBlueprints(LevelEngine level, IZombieLayoutDefinition layout) => level.FillSeedPacks(layout.Blueprints);
    public override NamespaceID GetNewLayout(int round, RandomGenerator rng) => round switch { 0 => layout1, 1 => layout2, _ => layout3 };
}

namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Board after board, until the energy runs out.</summary>
public abstract class IZombieEndlessBaseBehaviour : IZombieBehaviour
{
    public const int ROUNDS_PER_PICKAXE = 2;
    public const int START_PICKAXE_COUNT = 1;

    private const int ROUNDS_PER_AWARD = 5;

    private readonly List<IZELayoutItem> normalLayouts = [];
    private readonly List<IZELayoutItem> awardLayouts = [];

    protected IZombieEndlessBaseBehaviour(StageDefinition stageDef) : base(stageDef)
    {
        normalLayouts.AddRange(GetNormalLayouts());
        awardLayouts.AddRange(GetAwardLayouts());
    }

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        level.SetPickaxeRemainCount(START_PICKAXE_COUNT);
    }

    public override int GetMaxRounds() => -1;
    public override void ReplaceBlueprints(LevelEngine level, IZombieLayoutDefinition layout) => level.FillSeedPacks(GetBlueprints());

    public override NamespaceID GetNewLayout(int round, RandomGenerator rng)
    {
        if (round == 0)
            return GetFirstLayoutID();
        return (round % ROUNDS_PER_AWARD == 0 ? awardLayouts : normalLayouts).WeightedRandom(static item => item.weight, rng).id;
    }

    public override void NextRound(LevelEngine level, NamespaceID layoutID)
    {
        base.NextRound(level, layoutID);
        if (level.CurrentFlag % ROUNDS_PER_PICKAXE == 0 && level.IsPickaxeCountLimited())
            level.SetPickaxeRemainCount(Math.Min(level.GetPickaxeRemainCount() + 1, level.GetPickaxeCountLimit()));
    }

    public override bool AllowPickaxe => true;

    protected abstract NamespaceID GetFirstLayoutID();
    protected abstract IEnumerable<IZELayoutItem> GetNormalLayouts();
    protected abstract IEnumerable<IZELayoutItem> GetAwardLayouts();
    protected abstract IEnumerable<NamespaceID> GetBlueprints();
}

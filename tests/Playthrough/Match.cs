namespace Lumo.Playthrough;

/// <summary>Plays stages to their end and tells how it went.</summary>
public static class Match
{
    public const int LONGEST_MINUTES = 20;

    // Whoever has come so far without an end has won.
    private const int ENDLESS_FLAGS = 4;

    /// <summary>The stages of which the game's beginning consists, in their order.</summary>
    public static readonly NamespaceID[] Beginning =
    [
        VanillaStageID.tutorial, VanillaStageID.prologue, VanillaStageID.halloween1, VanillaStageID.starshardTutorial, VanillaStageID.halloween2,
        .. new[] { VanillaStageNames.halloween3, VanillaStageNames.halloween4, VanillaStageNames.halloween5 }.Select(VanillaStageID.Get),
    ];

    /// <summary>The nights after those.</summary>
    public static readonly NamespaceID[] Later =
    [
        VanillaStageID.Get(VanillaStageNames.halloween6), VanillaStageID.triggerTutorial,
        .. new[]
        {
            VanillaStageNames.halloween7, VanillaStageNames.halloween8, VanillaStageNames.halloween9, VanillaStageNames.halloween10,
            VanillaStageNames.halloween11,
        }.Select(VanillaStageID.Get),
    ];

    /// <param name="careful">Whether anybody plays. Without him, the machines stay in their boxes.</param>
    public static Outcome Play(NamespaceID stage, int seed, bool careful, NamespaceID? difficulty = null) =>
        Play(stage, seed, careful ? ChoosePlayer : null, difficulty);

    public static Outcome Play(NamespaceID stage, int seed, Plan plan, NamespaceID? difficulty = null) =>
        Play(stage, seed, ChoosePlayer, difficulty, plan);

    /// <param name="player">Makes whoever plays, or nobody.</param>
    public static Outcome Play(NamespaceID stage, int seed, Func<StageGame, Action>? player, NamespaceID? difficulty = null, Plan? plan = null)
    {
        var game = new StageGame(stage, seed, difficulty, plan);
        var act = player?.Invoke(game);
        var witness = new Witness(game.Level);
        var longest = LONGEST_MINUTES * 60 * game.Level.TPS;
        while (!game.IsOver && !HasHeldOut(game) && game.Level.GetLevelTime() < longest)
        {
            act?.Invoke();
            game.Tick();
            witness.Look();
        }
        return witness.Tell(game.IsWon || (HasHeldOut(game) && !game.IsLost), game.IsLost);
    }

    private static bool HasHeldOut(StageGame game) => game.Level.IsEndless() && game.Level.CurrentFlag >= ENDLESS_FLAGS;

    /// <summary>Whoever knows what the stage asks for: some are no garden.</summary>
    public static Action ChoosePlayer(StageGame game) => game.Level.StageDefinition switch
    {
        BreakoutStage => new Juggler(game).Act,
        HeavyWeaponStageBase => new Gunner(game).Act,
        var stage when stage.HasBehaviour<IZombieBehaviour>() => new Puzzler(game).Act,
        _ => game.Plan.Begin(game).Act,
    };
}

namespace Lumo.Playthrough;

/// <summary>A stage from its countdown to its end, led on as the level screen does it. Remembers all moves, so that they can be played again.</summary>
public sealed class StageGame
{
    private readonly NamespaceID[] blueprints;
    private int begins;

    public StageGame(NamespaceID stage, int seed, NamespaceID? difficulty = null)
    {
        blueprints = Story.GetBlueprints(stage);
        Battle = new Battle(stage, Story.GetArea(stage), seed, difficulty: difficulty, prepare: battle => Prepare(battle.Level));
    }

    private StageGame(StageGame source)
    {
        blueprints = source.blueprints;
        begins = source.begins;
        moves.AddRange(source.moves);
        Battle = source.Battle.Restore(source.Battle.Save());
    }

    private readonly List<(long Tick, Move Move)> moves = [];

    public Battle Battle { get; }
    public LevelEngine Level => Battle.Level;
    public bool IsWon => Level.IsCleared;
    public bool IsLost => Battle.Logic.IsOver;
    public bool IsOver => IsWon || IsLost;
    public IReadOnlyList<(long Tick, Move Move)> Moves => moves;

    /// <summary>The same game, as it goes on from a file.</summary>
    public StageGame SaveAndRestore() => new(this);

    public void Play(Move move)
    {
        moves.Add((Level.GetLevelTime(), move));
        Battle.Game.Enter();
        switch (move.Kind)
        {
            case MoveKind.Plant:
                Battle.Player.Plant(move.Slot, move.Column, move.Lane);
                break;
            case MoveKind.Collect:
                Use(LogicHeldTypes.none, move);
                break;
            case MoveKind.Evoke:
                Use(LogicHeldTypes.starshard, move);
                break;
            case MoveKind.Trigger:
                Use(LogicHeldTypes.trigger, move);
                break;
            case MoveKind.Dig:
                Use(LogicHeldTypes.pickaxe, move);
                break;
        }
        // Whatever is still in the hand was refused.
        Level.CancelHeldItem();
    }

    public void Tick()
    {
        Battle.Run();
        // A lesson that is over becomes a day of the story.
        var requests = Battle.Logic.Requests.Count(static request => request == nameof(ILogicComponent.BeginLevel));
        if (requests == begins)
            return;
        begins = requests;
        Prepare(Level);
        Level.Start();
    }

    private void Use(NamespaceID tool, Move move)
    {
        if (Level.FindEntityByID(move.Entity) is not { } entity)
            return;
        if (tool != LogicHeldTypes.none)
            Level.SetHeldItem(tool, 0);
        Battle.Player.PressEntity(entity);
    }

    private void Prepare(LevelEngine level)
    {
        level.UpdatePersistentLevelUnlocks();
        if (level.StageDefinition is TutorialStageBase)
        {
            Story.PrepareLesson(level);
            return;
        }
        var items = blueprints.Take(level.GetSeedSlotCount()).Select(static id => new BlueprintChooseItem(id)).ToArray();
        level.SetupBattleBlueprints(items);
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_BLUEPRINT_SELECTION, new(level, items));
        level.Triggers.RunCallback(LogicLevelCallbacks.PRE_BATTLE, new LevelCallbackParams(level));
        level.PrepareForBattle();
    }
}

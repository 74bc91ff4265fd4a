namespace Lumo.Playthrough;

/// <summary>A stage from its countdown to its end, led on as the level screen does it. Remembers all moves, so that they can be played again.</summary>
public sealed class StageGame
{
    private readonly NamespaceID[] blueprints;
    private readonly Plan plan;
    private int begins;
    private Move? hand;

    /// <param name="plan">Says what he takes along, who plays it: with care, if nothing is said.</param>
    public StageGame(NamespaceID stage, int seed, NamespaceID? difficulty = null, Plan? plan = null)
    {
        this.plan = plan ?? Plan.Careful;
        blueprints = Story.GetBlueprints(stage);
        if (this.plan.LeavesNewCard)
            blueprints = [.. blueprints.Except(Story.FindNewCards(stage))];
        Battle = new Battle(stage, Story.GetArea(stage), seed, difficulty: difficulty, prepare: battle => Begin(battle, stage));
    }

    private StageGame(StageGame source)
    {
        blueprints = source.blueprints;
        plan = source.plan;
        begins = source.begins;
        moves.AddRange(source.moves);
        Battle = source.Battle.Restore(source.Battle.Save());
    }

    private readonly List<(long Tick, Move Move)> moves = [];

    public Battle Battle { get; }
    public Plan Plan => plan;
    public LevelEngine Level => Battle.Level;
    public bool IsWon => Level.IsCleared;
    public bool IsLost => Battle.Logic.IsOver;
    public bool IsOver => IsWon || IsLost;
    public IReadOnlyList<(long Tick, Move Move)> Moves => moves;

    /// <summary>The same game, as it goes on from a file.</summary>
    public StageGame SaveAndRestore() => new(this);

    /// <summary>Something that lies there to be taken.</summary>
    public Entity? FindPickup() =>
        Level.FindFirstEntity(static entity => entity.Type == EntityTypes.PICKUP && !entity.IsCollected() && !entity.NoCollect() && entity.CanCollect());

    /// <summary>Takes what the move needs into the hand. It is used a tick later, since nobody is faster.</summary>
    public void Play(Move move)
    {
        Use();
        moves.Add((Level.GetLevelTime(), move));
        hand = move;
        Battle.Game.Enter();
        switch (move.Kind)
        {
            case MoveKind.Plant when !move.IsTriggered:
                PressCard(move);
                break;
            case MoveKind.Lay when Level.FindEntityByID(move.Entity) is { } blueprint:
                Battle.Player.PressEntity(blueprint);
                break;
            case MoveKind.Evoke:
                Level.SetHeldItem(LogicHeldTypes.starshard, 0);
                break;
            case MoveKind.Plant or MoveKind.Trigger:
                Level.SetHeldItem(LogicHeldTypes.trigger, 0);
                break;
            case MoveKind.Dig:
                Level.SetHeldItem(LogicHeldTypes.pickaxe, 0);
                break;
            case MoveKind.Aim when Level.FindEntityByID(move.Entity) is { } machine:
                Battle.Player.PressEntity(machine);
                break;
            case MoveKind.Click:
                Battle.Player.Click(MouseButtons.LEFT);
                break;
        }
    }

    public void Tick()
    {
        Battle.Run();
        Use();
        Answer();
        // A lesson that is over becomes a day of the story.
        var requests = Battle.Logic.Requests.Count(static request => request == nameof(ILogicComponent.BeginLevel));
        if (requests == begins)
            return;
        begins = requests;
        Prepare(Level);
        Level.Start();
    }

    private void Use()
    {
        if (hand is not { } move)
            return;
        if (move is { Kind: MoveKind.Plant, IsTriggered: true })
        {
            PressCard(move);
            hand = move with { IsTriggered = false };
            return;
        }
        hand = null;
        if (move.Kind is MoveKind.Plant or MoveKind.Lay or MoveKind.Aim)
            Battle.Player.PressCell(move.Column, move.Lane);
        else if (Level.FindEntityByID(move.Entity) is { } entity)
            Battle.Player.PressEntity(entity);
        // Whatever is still in the hand was refused.
        Level.CancelHeldItem();
    }

    // The game waits until he has chosen. He never thinks about it for long.
    private void Answer()
    {
        while (Battle.UI.Dialogs is [var dialog, ..])
        {
            Battle.UI.Dialogs.RemoveAt(0);
            dialog.Choose(0);
        }
    }

    private void Begin(Battle battle, NamespaceID stage)
    {
        Story.Tell(stage, battle.Game.Saves);
        Prepare(battle.Level);
    }

    private void PressCard(Move move)
    {
        if (move.IsFromBelt)
            Battle.Player.PressConveyorCard(move.Slot);
        else
            Battle.Player.PressCard(move.Slot);
    }

    private void Prepare(LevelEngine level)
    {
        level.UpdatePersistentLevelUnlocks();
        if (level.StageDefinition is TutorialStageBase)
        {
            Story.PrepareLesson(level);
            return;
        }
        // Where everything is given, nothing is chosen.
        if (level.StageDefinition.GetStartTransition() == LevelTransitions.TO_LAWN)
            return;
        var items = plan.Choose(level, blueprints).Take(level.GetSeedSlotCount()).Select(static id => new BlueprintChooseItem(id)).ToArray();
        level.SetupBattleBlueprints(items);
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_BLUEPRINT_SELECTION, new(level, items));
        level.Triggers.RunCallback(LogicLevelCallbacks.PRE_BATTLE, new LevelCallbackParams(level));
        level.PrepareForBattle();
    }
}

namespace Lumo.Playthrough;

/// <summary>Plays a puzzle without a thought: sends one and the same enemy down each lane until nobody watches it any more.</summary>
public sealed class Presser(StageGame game, int slot)
{
    private const int TICKS_PER_MOVE = 30;

    private LevelEngine Level => game.Level;

    public void Act()
    {
        if (Level.GetLevelTime() % TICKS_PER_MOVE != 0)
            return;
        if (game.FindPickup() is { } pickup)
            game.Play(Move.Collect(pickup));
        else if (Level.GetSeedPackAt(slot) is { } card && card.CanPick()
            && Level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaEffectID.izObserver) && !IZObserver.IsPass(entity)) is { } observer
            && FindColumn(card, observer.GetLane()) is >= 0 and var column)
            game.Play(Move.Plant(slot, column, observer.GetLane()));
    }

    private int FindColumn(SeedPack card, int lane) => Enumerable.Range(0, Level.GetMaxColumnCount())
        .FirstOrDefault(column => Level.GetGrid(column, lane)!.CanPlaceBlueprint(card.GetDefinitionID(), out _), -1);
}

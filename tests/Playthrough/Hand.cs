namespace Lumo.Playthrough;

/// <summary>The blueprints that a player can take, from his slots or from the belt.</summary>
public sealed class Hand(LevelEngine level)
{
    /// <summary>All of them, also those that are not ready.</summary>
    public IEnumerable<NamespaceID> Kinds => Packs.Select(static pack => pack.GetSeedEntityID()).OfType<NamespaceID>().Distinct();

    public int BeltCount => level.GetConveyorSeedPackCount();

    private IEnumerable<SeedPack> Packs => level.IsConveyorMode()
        ? Enumerable.Range(0, BeltCount).Select(level.GetConveyorSeedPackAt).OfType<SeedPack>()
        : Enumerable.Range(0, level.GetSeedSlotCount()).Select(level.GetSeedPackAt).OfType<SeedPack>();

    public bool IsReady(NamespaceID id) => Find(id) is not null;

    /// <summary>Whether only energy can be missing.</summary>
    public bool IsCharged(NamespaceID id) => Packs.Any(pack => pack.GetSeedEntityID() == id && pack.IsCharged());

    /// <summary>Whether the last so many blueprints are charged.</summary>
    public bool AreLastCharged(int count) => Packs.TakeLast(count).All(static pack => pack.IsCharged());

    /// <summary>Plants on the first cell between two columns that takes it, with a lily pad below where there is water.</summary>
    public Move? Plant(NamespaceID id, int lane, int from, int to, bool swims = true)
    {
        if (Find(id) is not { } pack)
            return null;
        var step = from <= to ? 1 : -1;
        for (var column = from; column != to + step; column += step)
        {
            if (level.GetGrid(column, lane) is not { } cell || IsFireplace(column, lane))
                continue;
            if (cell.CanPlaceBlueprint(id, out var error))
                return Take(pack, column, lane);
            if (swims && error == VanillaGridStatus.needLilypad && Find(VanillaContraptionID.lilyPad) is { } pad
                && cell.CanPlaceBlueprint(VanillaContraptionID.lilyPad, out _))
                return Take(pad, column, lane);
        }
        return null;
    }

    /// <summary>Gives a soul furnace something to burn.</summary>
    public Move? Feed(NamespaceID id, int lane, int column) =>
        Find(id) is { } pack && level.GetGrid(column, lane)?.CanPlaceBlueprint(id, out _) == true ? Take(pack, column, lane) : null;

    /// <summary>Whether a soul furnace burns whatever stands there.</summary>
    public bool IsFireplace(int column, int lane) => level.EntityExists(entity =>
        entity.IsEntityOf(VanillaContraptionID.soulFurnace) && !entity.IsDead && entity.IsFriendlyEntity()
        && entity.GetLane() == lane && entity.GetColumn() == column - 1);

    /// <summary>Puts something down that goes off at once.</summary>
    public Move? SetOff(NamespaceID id, int lane, int column) =>
        Plant(id, lane, column, column, swims: false) is { } move ? move with { IsTriggered = true } : null;

    private SeedPack? Find(NamespaceID id) => Packs.FirstOrDefault(pack => pack.GetSeedEntityID() == id && pack.CanPick());

    private Move Take(SeedPack pack, int column, int lane) => pack is ConveyorSeedPack conveyor
        ? Move.Plant(level.GetConveyorSeedPackIndex(conveyor), column, lane) with { IsFromBelt = true }
        : Move.Plant(level.GetSeedPackIndex((ClassicSeedPack)pack), column, lane);
}

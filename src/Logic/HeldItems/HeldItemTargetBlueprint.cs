/*
 * Identifies a blueprint by its index; GetSeedPack looks it up again at each call, on the conveyor
 * or in the slots.
 */
namespace Lumo.Logic.HeldItems;

public readonly record struct HeldItemTargetBlueprint(LevelEngine Level, int Index, bool IsConveyor) : IHeldItemTarget
{
    public LevelEngine GetLevel() => Level;
    public SeedPack? GetSeedPack() => IsConveyor ? Level.GetConveyorSeedPackAt(Index) : Level.GetSeedPackAt(Index);
}

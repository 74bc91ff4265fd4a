namespace Lumo.Logic.HeldItems;

/// <summary>Of items that stand for a blueprint.</summary>
public interface IBlueprintHeldItemBehaviour
{
    SeedPack? GetSeedPack(LevelEngine level, IHeldItemData data);
}

using Lumo.Platform.Pointers;

namespace Lumo.View.Entities;

/// <summary>Something on the level's screen that a held item may be aimed at.</summary>
public interface ILevelRaycastReceiver
{
    bool IsValidReceiver(LevelEngine level, HeldItemDefinition? definition, IHeldItemData? data, PointerEvent pointer);
    int GetSortingLayer();
    int GetSortingOrder();
}

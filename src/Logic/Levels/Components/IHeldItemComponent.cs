/*
 * Lets level code fill, empty and inspect the hand; a builder describes the new item.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>What the player holds.</summary>
public interface IHeldItemComponent : ILevelComponent
{
    void SetHeldItem(IHeldItemBuilder builder);
    void ResetHeldItem();
    bool CancelHeldItem();
    IModelInterface? GetHeldItemModelInterface();
    IHeldItemData? Data { get; }
}

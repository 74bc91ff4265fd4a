namespace Lumo.Logic.HeldItems;

/// <summary>What the player points at with the thing in hand.</summary>
public interface IHeldItemTarget
{
    LevelEngine GetLevel();
}

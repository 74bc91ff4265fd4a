namespace Lumo.Logic.Services;

/// <summary>Something that the player's progress meets or does not.</summary>
public interface ICondition
{
    bool MeetsCondition(IGlobalSaveData save);
}

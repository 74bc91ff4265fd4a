namespace Lumo.Logic.Services;

/// <summary>Alternatives: one that is met is enough.</summary>
public interface IConditionList
{
    bool MeetsConditions(IGlobalSaveData save);
}

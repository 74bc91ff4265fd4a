namespace Lumo.Saves;

/// <summary>Asks whether the player's progress meets conditions that may not be there.</summary>
public static class LumoSaveExt
{
    public static bool IsNullOrMeetsConditions(this IConditionList? conditions, IGlobalSaveData save) => conditions?.MeetsConditions(save) ?? true;
    public static bool MeetsXMLConditions(this IGlobalSaveData save, IConditionList? conditions) => conditions?.MeetsConditions(save) ?? false;
    public static bool MeetsXMLCondition(this IGlobalSaveData save, ICondition? condition) => condition?.MeetsCondition(save) ?? false;
}

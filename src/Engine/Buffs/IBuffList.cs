namespace Lumo.Engine.Buffs;

/// <summary>The buffs of one target. "Of a class" means buffs whose definition is of that class or derives from it.</summary>
public interface IBuffList : IModifierProvider
{
    long AllocBuffID();
    bool AddBuff(Buff? buff, IBuffTarget target);
    bool RemoveBuff(Buff? buff);
    int RemoveBuffs(IEnumerable<Buff> buffs);
    int RemoveBuffs<T>() where T : BuffDefinition;
    int RemoveBuffs(BuffDefinition? definition);
    int RemoveBuffs(NamespaceID? id);
    bool HasBuff<T>() where T : BuffDefinition;
    bool HasBuff(BuffDefinition? definition);
    bool HasBuff(NamespaceID? id);
    bool HasBuff(Buff? buff);
    Buff? GetFirstBuff<T>() where T : BuffDefinition;
    Buff? GetFirstBuff(BuffDefinition? definition);
    Buff? GetFirstBuff(NamespaceID? id);
    Buff[] GetBuffs<T>() where T : BuffDefinition;
    Buff[] GetBuffs(NamespaceID? id);
    Buff[] GetBuffs(BuffDefinition? definition);
    int GetBuffCount<T>() where T : BuffDefinition;
    int GetBuffCount(NamespaceID? id);
    int GetBuffCount(BuffDefinition? definition);
    /// <summary>Appends to the caller's list.</summary>
    void GetBuffsNonAlloc<T>(List<Buff> results) where T : BuffDefinition;
    Buff? GetBuff(long id);
    /// <summary>Appends to the caller's list.</summary>
    void GetAllBuffs(List<Buff> results);
    /// <summary>Buff by buff, also when several bring the same one.</summary>
    ModelInsertion[] GetModelInsertions();
}

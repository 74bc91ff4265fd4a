namespace Lumo.Engine.Buffs;

public partial class BuffList
{
    public bool HasBuff<T>() where T : BuffDefinition => throw new NotImplementedException("finding buffs");
    public bool HasBuff(BuffDefinition? definition) => throw new NotImplementedException("finding buffs");
    public bool HasBuff(NamespaceID? id) => throw new NotImplementedException("finding buffs");
    public bool HasBuff(Buff? buff) => throw new NotImplementedException("finding buffs");
    public Buff? GetFirstBuff<T>() where T : BuffDefinition => throw new NotImplementedException("finding buffs");
    public Buff? GetFirstBuff(BuffDefinition? definition) => throw new NotImplementedException("finding buffs");
    public Buff? GetFirstBuff(NamespaceID? id) => throw new NotImplementedException("finding buffs");
    public Buff[] GetBuffs<T>() where T : BuffDefinition => throw new NotImplementedException("finding buffs");
    public Buff[] GetBuffs(NamespaceID? id) => throw new NotImplementedException("finding buffs");
    public Buff[] GetBuffs(BuffDefinition? definition) => throw new NotImplementedException("finding buffs");
    public int GetBuffCount<T>() where T : BuffDefinition => throw new NotImplementedException("finding buffs");
    public int GetBuffCount(NamespaceID? id) => throw new NotImplementedException("finding buffs");
    public int GetBuffCount(BuffDefinition? definition) => throw new NotImplementedException("finding buffs");
    public void GetBuffsNonAlloc<T>(List<Buff> results) where T : BuffDefinition => throw new NotImplementedException("finding buffs");
    public void GetBuffsNonAlloc(BuffDefinition? definition, List<Buff> results) => throw new NotImplementedException("finding buffs");
    public void GetBuffsNonAlloc(NamespaceID? id, List<Buff> results) => throw new NotImplementedException("finding buffs");
    public Buff? GetBuff(long id) => throw new NotImplementedException("finding buffs");
    public void GetAllBuffs(List<Buff> results) => results.AddRange(buffs);
    public ModelInsertion[] GetModelInsertions() => [.. buffs.SelectMany(buff => buff.GetModelInsertions())];
}

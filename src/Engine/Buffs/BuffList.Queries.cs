/*
 * Answers questions about the buffs of a list and keeps the link between list and buff. The public
 * overloads take a class, a definition or an identifier and hand it as a plain object to Count,
 * GetFirst or GetAll, which walk the shared list in the order of adding and ask each buff's
 * definition whether it is of that kind. A null kind matches nothing. Enlist and Strike are the
 * pair through which adding, removing and loading change the membership.
 */
namespace Lumo.Engine.Buffs;

public partial class BuffList
{
    public bool HasBuff<T>() where T : BuffDefinition => Count(typeof(T)) > 0;
    public bool HasBuff(BuffDefinition? definition) => Count(definition) > 0;
    public bool HasBuff(NamespaceID? id) => Count(id) > 0;
    /// <summary>
    /// Reads the back reference that Enlist sets and Strike clears, so no walk is needed.
    /// </summary>
    public bool HasBuff(Buff? buff) => buff?.List == this;

    public Buff? GetFirstBuff<T>() where T : BuffDefinition => GetFirst(typeof(T));
    public Buff? GetFirstBuff(BuffDefinition? definition) => GetFirst(definition);
    public Buff? GetFirstBuff(NamespaceID? id) => GetFirst(id);

    public Buff[] GetBuffs<T>() where T : BuffDefinition => GetAll(typeof(T));
    public Buff[] GetBuffs(NamespaceID? id) => GetAll(id);
    public Buff[] GetBuffs(BuffDefinition? definition) => GetAll(definition);

    public int GetBuffCount<T>() where T : BuffDefinition => Count(typeof(T));
    public int GetBuffCount(NamespaceID? id) => Count(id);
    public int GetBuffCount(BuffDefinition? definition) => Count(definition);

    public void GetBuffsNonAlloc<T>(List<Buff> results) where T : BuffDefinition => GetAll(typeof(T), results);
    public void GetBuffsNonAlloc(BuffDefinition? definition, List<Buff> results) => GetAll(definition, results);
    public void GetBuffsNonAlloc(NamespaceID? id, List<Buff> results) => GetAll(id, results);

    /// <summary>
    /// Identifiers are counted per list, so the same number can name another buff on another
    /// target.
    /// </summary>
    public Buff? GetBuff(long id)
    {
        foreach (var buff in buffs)
        {
            if (buff.ID == id)
                return buff;
        }
        return null;
    }

    public void GetAllBuffs(List<Buff> results) => results.AddRange(buffs);
    public ModelInsertion[] GetModelInsertions() => [.. buffs.SelectMany(buff => buff.GetModelInsertions())];

    private int Count(object? kind)
    {
        if (kind is null)
            return 0;
        var count = 0;
        foreach (var buff in buffs)
        {
            if (buff.Definition.Is(kind))
                count++;
        }
        return count;
    }

    private Buff? GetFirst(object? kind)
    {
        // A null kind counts as zero and leaves here, so kind! below is never null.
        if (Count(kind) == 0)
            return null;
        foreach (var buff in buffs)
        {
            if (buff.Definition.Is(kind!))
                return buff;
        }
        return null;
    }

    private Buff[] GetAll(object? kind)
    {
        if (Count(kind) == 0)
            return [];
        var results = new List<Buff>();
        GetAll(kind, results);
        return [.. results];
    }

    /// <summary>
    /// Appends behind what the list already holds: a caller that reuses one must clear it first.
    /// </summary>
    private void GetAll(object? kind, List<Buff> results)
    {
        if (Count(kind) == 0)
            return;
        foreach (var buff in buffs)
        {
            if (buff.Definition.Is(kind!))
                results.Add(buff);
        }
    }

    /// <summary>
    /// Sets both halves of the membership and nothing else: modifiers and events are up to the
    /// caller.
    /// </summary>
    private void Enlist(Buff buff)
    {
        buffs.Add(buff);
        buff.List = this;
    }

    /// <summary>
    /// Afterwards HasBuff(buff) is false, so a RemoveBuff called again from the buff's own removal
    /// hook returns at once.
    /// </summary>
    private void Strike(Buff buff)
    {
        buffs.Remove(buff);
        buff.List = null;
    }
}

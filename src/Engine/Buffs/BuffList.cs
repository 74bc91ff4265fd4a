using System.Collections;

namespace Lumo.Engine.Buffs;

/// <summary>The buffs of one target, in the order of adding.</summary>
public partial class BuffList : IModifierProvider, IEnumerable<Buff>
{
    private readonly List<Buff> buffs = [];
    private readonly ModifierLibrary modifierLibrary = new();
    private long currentBuffID = 1;

    public event Action<Buff>? OnBuffAdded;
    public event Action<Buff>? OnBuffRemoved;
    public event Action<ModelInsertion>? OnModelInsertionAdded;
    public event Action<ModelInsertion>? OnModelInsertionRemoved;
    public event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate
    {
        add => modifierLibrary.OnModifiedPropertyNeedsUpdate += value;
        remove => modifierLibrary.OnModifiedPropertyNeedsUpdate -= value;
    }

    public bool IsEmpty => buffs.Count == 0;

    public long AllocBuffID() => currentBuffID++;

    /// <summary>The modifiers are in force and the events are over before the first hook of the buff runs.</summary>
    public bool AddBuff(Buff? buff, IBuffTarget target)
    {
        if (buff is null)
            return false;
        var insertions = FindMissing(buff.GetModelInsertions());
        Enlist(buff);
        modifierLibrary.AddModifierCaches(GetModifierItems(buff));
        OnBuffAdded?.Invoke(buff);
        buff.OnPropertyChanged += modifierLibrary.CallPropertyChanged;
        foreach (var insertion in insertions)
            OnModelInsertionAdded?.Invoke(insertion);
        buff.AddToTarget(target);
        return true;
    }

    /// <summary>The hooks of the buff run first, while its modifiers are still in force.</summary>
    public bool RemoveBuff(Buff? buff)
    {
        if (buff is null || !HasBuff(buff))
            return false;
        Strike(buff);
        buff.RemoveFromTarget();
        modifierLibrary.RemoveModifierCaches(GetModifierItems(buff));
        OnBuffRemoved?.Invoke(buff);
        buff.OnPropertyChanged -= modifierLibrary.CallPropertyChanged;
        foreach (var insertion in FindMissing(buff.GetModelInsertions()))
            OnModelInsertionRemoved?.Invoke(insertion);
        return true;
    }

    public int RemoveBuffs(IEnumerable<Buff> buffs) => buffs.Count(RemoveBuff);
    public int RemoveBuffs<T>() where T : BuffDefinition => RemoveBuffsOf(typeof(T));
    public int RemoveBuffs(BuffDefinition? definition) => RemoveBuffsOf(definition);
    public int RemoveBuffs(NamespaceID? id) => RemoveBuffsOf(id);

    /// <summary>One tick. What is added now waits for the next one, and what is removed now still gets its last.</summary>
    public void Update()
    {
        // Most have one or none, and need no copy.
        if (buffs.Count <= 1)
        {
            if (buffs is [var only])
                only.Update();
            return;
        }
        using (ListPool<Buff>.Rent(out var snapshot))
        {
            snapshot.AddRange(buffs);
            foreach (var buff in snapshot)
                buff.Update();
        }
    }

    public IPropertyKey[] GetModifiedProperties() => modifierLibrary.GetModifyPropertyKeys();
    public void GetModifiersForProperty(IPropertyKey name, List<ModifierSourceItem> results) => GetModifierItemsForProperty(name, results);
    public void GetModifierItemsForProperty(IPropertyKey name, List<ModifierSourceItem> results) =>
        modifierLibrary.GetModifierItemsForProperty(name, results);

    public List<Buff>.Enumerator GetEnumerator() => buffs.GetEnumerator();
    IEnumerator<Buff> IEnumerable<Buff>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    // From the last to the first. The hooks of a buff may remove others meanwhile.
    private int RemoveBuffsOf(object? kind)
    {
        var removed = 0;
        for (var i = buffs.Count - 1; i >= 0 && Count(kind) > 0; i = Math.Min(i, buffs.Count) - 1)
        {
            if (buffs[i].Definition.Is(kind!) && RemoveBuff(buffs[i]))
                removed++;
        }
        return removed;
    }

    private ModelInsertion[] FindMissing(ModelInsertion[] insertions) =>
        insertions.Length == 0 ? insertions : Array.FindAll(insertions, insertion => !HasModelInsertion(insertion.key));

    private bool HasModelInsertion(NamespaceID key) => buffs.Exists(buff => Array.Exists(buff.GetModelInsertions(), own => own.key == key));

    private static IEnumerable<ModifierSourceItem> GetModifierItems(Buff buff) =>
        buff.GetModifiers().Select(modifier => new ModifierSourceItem(buff, modifier));
}

using System.Collections;

namespace Lumo.Engine.Buffs;

/// <summary>The buffs of one target, in the order of adding.</summary>
public partial class BuffList : IBuffList, IEnumerable<Buff>
{
    private readonly List<Buff> buffs = [];
    private readonly ModifierLibrary modifierLibrary = new();
    private long currentBuffID = 1;

    public BuffList() => modifierLibrary.OnModifiedPropertyNeedsUpdate += name => OnModifiedPropertyNeedsUpdate?.Invoke(name);

    public event Action<Buff>? OnBuffAdded;
    public event Action<Buff>? OnBuffRemoved;
    public event Action<ModelInsertion>? OnModelInsertionAdded;
    public event Action<ModelInsertion>? OnModelInsertionRemoved;
    public event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate;

    public long AllocBuffID() => currentBuffID++;

    public bool AddBuff(Buff? buff, IBuffTarget target) => throw new NotImplementedException("adding a buff");
    public bool RemoveBuff(Buff? buff) => throw new NotImplementedException("removing a buff");
    public int RemoveBuffs(IEnumerable<Buff> buffs) => throw new NotImplementedException("removing buffs");
    public int RemoveBuffs<T>() where T : BuffDefinition => throw new NotImplementedException("removing buffs");
    public int RemoveBuffs(BuffDefinition? definition) => throw new NotImplementedException("removing buffs");
    public int RemoveBuffs(NamespaceID? id) => throw new NotImplementedException("removing buffs");

    public void Update() => throw new NotImplementedException("updating buffs");

    public IEnumerable<IPropertyKey> GetModifiedProperties() => modifierLibrary.GetModifyPropertyKeys();
    public void GetModifiersForProperty(IPropertyKey name, List<ModifierSourceItem> results) => GetModifierItemsForProperty(name, results);
    public void GetModifierItemsForProperty(IPropertyKey name, List<ModifierSourceItem> results) =>
        modifierLibrary.GetModifierItemsForProperty(name, results);

    public List<Buff>.Enumerator GetEnumerator() => buffs.GetEnumerator();
    IEnumerator<Buff> IEnumerable<Buff>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

/*
 * Ties together a property block with the level's values, a library with the modifiers of stage
 * and area, and the list of buffs. Reads and writes go to the block, which the constructor builds
 * around this level and the buff list; through the explicit interface methods the level supplies
 * fallback values and passes changes on to its listeners. SetStage and SetArea swap modifiers in
 * the library as definitions change. A restore makes the buffs, later loads and counts them, and
 * rebuilds the modifier caches last.
 */
namespace Lumo.Engine.Levels;

// A level property is the level's own, else its stage's, else its area's. Buffs, stage behaviours and the area modify it.
public partial class LevelEngine
{
    private readonly PropertyBlock properties;
    private readonly ModifierLibrary modifierLibrary = new();
    private readonly BuffList buffs = new();

    /// <summary>With the values before and after, and whether rules should react to the difference.</summary>
    public event Action<IPropertyKey, object?, object?, bool>? OnPropertyChanged;
    /// <summary>
    /// Subscribers are handed on to the library, so the level keeps no list of them itself.
    /// </summary>
    public event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate
    {
        add => modifierLibrary.OnModifiedPropertyNeedsUpdate += value;
        remove => modifierLibrary.OnModifiedPropertyNeedsUpdate -= value;
    }

    public BuffList Buffs => buffs;

    public T? GetProperty<T>(PropertyKey<T> name, bool ignoreBuffs = false) => properties.GetProperty(name, ignoreBuffs);
    public bool TryGetProperty<T>(PropertyKey<T> name, out T? value, bool ignoreBuffs = false) =>
        properties.TryGetProperty(name, out value, ignoreBuffs);
    public void SetProperty<T>(PropertyKey<T> name, T? value) => properties.SetProperty(name, value);
    public void UpdateAllModifiedProperties(bool triggersEvaluation) => properties.UpdateAllModifiedProperties(triggersEvaluation);

    /// <summary>
    /// Clears first because SetStage and SetArea have already added the same modifiers; without
    /// that a restore would add them twice. Stage and area must both be set.
    /// </summary>
    public void ReevaluateModifierCaches()
    {
        modifierLibrary.ClearModifierCaches();
        modifierLibrary.AddModifierCaches(AsSource(AreaDefinition.GetModifiers()));
        modifierLibrary.AddModifierCaches(AsSource(StageDefinition.GetModifiers()));
    }

    /// <summary>A buff that is not on anything yet. Throws when there is no such buff.</summary>
    public Buff CreateBuff(NamespaceID id, long buffID) => CreateBuff(
        Content.GetBuffDefinition(id) ?? throw new MissingDefinitionException($"Trying to create a buff with missing definition {id}"),
        buffID);
    public Buff CreateBuff(BuffDefinition definition, long buffID) => new(this, definition, buffID);
    public Buff CreateBuff<T>(long buffID) where T : BuffDefinition => CreateBuff(
        Content.GetBuffDefinition<T>()
            ?? throw new MissingDefinitionException($"Trying to create a buff with missing definition {typeof(T).Name}"),
        buffID);

    public BuffReference GetBuffReference(Buff buff) => new BuffReferenceLevel(buff.ID);

    public IPropertyKey[] GetModifiedProperties() => modifierLibrary.GetModifyPropertyKeys();
    public void GetModifiersForProperty(IPropertyKey name, List<ModifierSourceItem> results) =>
        modifierLibrary.GetModifierItemsForProperty(name, results);

    /// <summary>
    /// Leaves ignoreBuffs at false, so a modifier that reads from the level sees the value with
    /// buffs applied.
    /// </summary>
    T? IModifierSource.GetProperty<T>(PropertyKey<T> name) where T : default => GetProperty(name);

    /// <summary>
    /// The area is asked only when the stage has no value. Either definition may still be null:
    /// Init sets the area before the stage, and a null one counts as having no value. The result
    /// starts as null for the case that neither is set.
    /// </summary>
    bool IModifiablePropertyTarget.GetFallbackProperty(IPropertyKey name, out object? value)
    {
        value = null;
        return StageDefinition?.TryGetPropertyObject(name, out value) == true || AreaDefinition?.TryGetPropertyObject(name, out value) == true;
    }

    void IModifiablePropertyTarget.OnPropertyChanged<T>(PropertyKey<T> name, T? beforeValue, T? afterValue, bool triggersEvaluation)
        where T : default =>
        OnPropertyChanged?.Invoke(name, beforeValue, afterValue, triggersEvaluation);

    /// <summary>
    /// The level itself stands as the source of stage and area modifiers, so whatever they read
    /// from their source is a level property.
    /// </summary>
    private IEnumerable<ModifierSourceItem> AsSource(PropertyModifier[] modifiers) =>
        modifiers.Select(modifier => new ModifierSourceItem(this, modifier));

    /// <summary>
    /// Runs at the end of a restore, when properties and buffs are back. The caches come first,
    /// since the modified values are worked out from them.
    /// </summary>
    private void UpdateAfterReadFromSerializable(SerializableLevel seri)
    {
        ReevaluateModifierCaches();
        UpdateAllModifiedProperties(false);
    }

    private void WritePropertiesToSerializable(SerializableLevel seri) => seri.properties = properties.ToSerializable();
    private void ReadPropertiesFromSerializable(SerializableLevel seri) => properties.LoadFromSerializable(seri.properties);

    private void WriteBuffsToSerializable(SerializableLevel seri) => seri.buffs = buffs.ToSerializable();
    private void InitBuffsFromSerializable(SerializableLevel seri) => buffs.InitFromSerializable(seri.buffs, this, this);

    /// <summary>
    /// The second pass, for buffs that InitBuffsFromSerializable has made. The level as parent
    /// always passes IsInLevel, so each buff is counted, and true keeps OnAddToLevel from running
    /// again.
    /// </summary>
    private void LoadBuffsFromSerializable(SerializableLevel seri)
    {
        if (seri.buffs is null)
            return;
        buffs.LoadFromSerializable(seri.buffs);
        foreach (var buff in buffs)
            IncreaseLevelObjectChildReference(this, buff, true);
    }
}

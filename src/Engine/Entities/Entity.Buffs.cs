/*
 * Connects an entity with its model, buffs and auras. Subscriptions to model insertions are passed
 * straight on to the buff list. Buffs are restored in two steps, InitBuffsFromSerializable and
 * then LoadBuffsFromSerializable, while auras are built from the definition.
 */
namespace Lumo.Engine.Entities;

public partial class Entity
{
    /// <summary>
    /// Null until the view supplies one, so callers of GetModelInterface must allow for that.
    /// </summary>
    private IModelInterface? modelInterface;

    public event Action<ModelInsertion>? OnModelInsertionAdded
    {
        add => buffs.OnModelInsertionAdded += value;
        remove => buffs.OnModelInsertionAdded -= value;
    }

    public event Action<ModelInsertion>? OnModelInsertionRemoved
    {
        add => buffs.OnModelInsertionRemoved += value;
        remove => buffs.OnModelInsertionRemoved -= value;
    }
    public event Action<NamespaceID>? OnChangeModel;

    public BuffList Buffs => buffs;

    /// <summary>The model to show; setting it does not tell the view.</summary>
    public NamespaceID ModelID { get; set; }

    public void ChangeModel(NamespaceID modelID)
    {
        // Set before the event, so listeners that read ModelID see the new model. The event is
        // raised even when the id is unchanged.
        ModelID = modelID;
        OnChangeModel?.Invoke(modelID);
    }

    /// <summary>The view gives the entity its model.</summary>
    public void SetModelInterface(IModelInterface? model) => modelInterface = model;
    public IModelInterface? GetModelInterface() => modelInterface;

    public BuffReference GetBuffReference(Buff buff) => new BuffReferenceEntity(ID, buff.ID);

    public AuraEffect? GetAuraEffect<T>() where T : AuraEffectDefinition => auras.Get<T>();
    public AuraEffect[] GetAuraEffects() => auras.GetAll();

    private void CreateAuraEffects()
    {
        var definitions = Definition.GetAuras();
        // Each aura receives its place in the definition's array as its index, so reordering that
        // array changes the indexes.
        for (var i = 0; i < definitions.Length; i++)
            auras.Add(Level, new AuraEffect(definitions[i], i, this));
    }

    private void InitBuffsFromSerializable(SerializableEntity seri) => buffs.InitFromSerializable(seri.buffs, Level, this);
    /// <summary>
    /// A save without a model id falls back to the definition's own id.
    /// </summary>
    private void LoadModelFromSerializable(SerializableEntity seri) => ModelID = seri.modelID ?? Definition.GetID();
    private void LoadAurasFromSerializable(SerializableEntity seri) => auras.LoadFromSerializable(Level, seri.auras);

    private void LoadBuffsFromSerializable(SerializableEntity seri)
    {
        if (seri.buffs is not null)
            buffs.LoadFromSerializable(seri.buffs);
    }
}

/*
 * Represents one lawn cell with its own auras, buffs and properties. The constructor fixes the
 * level, the definition and the place, joins the property block to the buff list and creates the
 * auras that the definition lists. Update then runs the auras before the buffs, and the definition
 * serves as the fallback for property values. Positions and the index are asked of the level at
 * each call, so the cell stores no geometry.
 */
namespace Lumo.Engine.Grids;

/// <summary>A cell of the lawn, with the entities that occupy it layer by layer.</summary>
public partial class LawnGrid : IAuraSource, ILevelObject, IModifiablePropertyTarget, IModeledBuffTarget, ILevelSourceTarget
{
    private readonly AuraEffectList auras = new();
    private readonly BuffList buffs = new();
    private readonly PropertyBlock properties;
    private IModelInterface? modelInterface;

    public LawnGrid(LevelEngine level, GridDefinition definition, int lane, int column)
    {
        Level = level;
        Definition = definition;
        Lane = lane;
        Column = column;
        properties = new PropertyBlock(this, buffs);
        // Reads Level and Definition and passes this cell to the new auras, so it has to come
        // after the assignments above.
        CreateAuraEffects();
    }

    /// <summary>
    /// Handlers go straight to the buff list; the cell raises no insertion events of its own.
    /// </summary>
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

    public LevelEngine Level { get; }
    public GridDefinition Definition { get; }

    /// <summary>From the top.</summary>
    public int Lane { get; }
    /// <summary>From the left.</summary>
    public int Column { get; }

    public BuffList Buffs => buffs;

    /// <summary>A cell that fails must not keep the others from their tick.</summary>
    public void Update()
    {
        try
        {
            // One try covers both steps: when an aura throws, the cell's buffs miss this tick too.
            UpdateAuras();
            UpdateBuffs();
        }
        catch (Exception exception)
        {
            Log.LogError($"更新地格时出现错误：{exception}");
        }
    }

    public void UpdateAuras() => auras.Update();
    public void UpdateBuffs() => buffs.Update();

    /// <summary>
    /// The column goes first here, unlike in the constructor. Both are int, so the compiler would
    /// not notice a swap.
    /// </summary>
    public int GetIndex() => Level.GetGridIndex(Column, Lane);

    /// <summary>The middle of the cell, on the ground.</summary>
    public Vector3 GetCenterPosition()
    {
        var x = Level.GetColumnCenterX(Column);
        var z = Level.GetLaneCenterZ(Lane);
        return new Vector3(x, Level.GetGroundY(x, z), z);
    }

    /// <summary>Where an entity on the cell stands.</summary>
    public Vector3 GetEntityPosition() => new(Level.GetColumnCenterX(Column), GetGroundY(), Level.GetEntityLaneZ(Lane));

    /// <summary>
    /// Measured on the line where entities stand, not at the lane's centre, so uneven ground can
    /// give another height than GetCenterPosition does.
    /// </summary>
    public float GetGroundY() => Level.GetGroundY(Level.GetColumnCenterX(Column), Level.GetEntityLaneZ(Lane));

    public AuraEffect? GetAuraEffect<T>() where T : AuraEffectDefinition => auras.Get<T>();
    public AuraEffect[] GetAuraEffects() => auras.GetAll();
    /// <summary>
    /// Built from the cell's index and the buff's ID, not from the two objects.
    /// </summary>
    public BuffReference GetBuffReference(Buff buff) => new BuffReferenceLawnGrid(GetIndex(), buff.ID);

    public void SetModelInterface(IModelInterface? model) => modelInterface = model;
    public IModelInterface? GetModelInterface() => modelInterface;

    public T? GetProperty<T>(PropertyKey<T> key, bool ignoreBuffs = false) => properties.GetProperty(key, ignoreBuffs);
    public void SetProperty<T>(PropertyKey<T> key, T? value) => properties.SetProperty(key, value);
    public void SetPropertyObject(IPropertyKey key, object? value) => properties.SetPropertyObject(key, value);

    /// <summary>
    /// Null, since a cell is not an entity and belongs to none.
    /// </summary>
    public Entity? GetEntity() => null;
    public LevelEngine? GetLevel() => Level;
    public bool Exists() => true;
    /// <summary>
    /// Copies the buffs, so the list may change while a caller walks the result.
    /// </summary>
    public IEnumerable<ILevelObject> GetChildrenObjects() => [.. buffs];
    public void OnAddToLevel(LevelEngine level) { }
    public void OnRemoveFromLevel(LevelEngine level) { }

    /// <summary>
    /// Lane before column: lane 2, column 5 gives "LawnGrid_2x5".
    /// </summary>
    public override string ToString() => $"LawnGrid_{Lane}x{Column}";

    /// <summary>
    /// False tells the caller that the definition has no value for the key either.
    /// </summary>
    bool IModifiablePropertyTarget.GetFallbackProperty(IPropertyKey key, out object? value) =>
        Definition.TryGetPropertyObject(key, out value);

    void IModifiablePropertyTarget.OnPropertyChanged<T>(PropertyKey<T> key, T? before, T? after, bool triggersEvaluation)
        where T : default
    {
    }

    private void CreateAuraEffects()
    {
        // Each aura gets its position in the definition: two auras become 0 and 1, in the order of
        // the AddAura calls.
        for (var i = 0; i < Definition.GetAuraCount(); i++)
            auras.Add(Level, new AuraEffect(Definition.GetAuraAt(i), i, this));
    }
}

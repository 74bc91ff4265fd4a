/*
 * Keeps one flag for the conveyor mode, saves it with the level and tells listeners whenever it is
 * set.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>Whether blueprints lie in slots or come on a belt.</summary>
public sealed class BlueprintComponent(LevelEngine level) : LogicLevelComponent(level, ID), IBlueprintComponent
{
    public static readonly NamespaceID ID = new(Global.BuiltinNamespace, "blueprints");

    private bool isConveyorMode;

    public event Action<bool>? OnConveyorModeChanged;

    public void SetConveyorMode(bool value)
    {
        isConveyorMode = value;
        // Raised even if the value is the same as before, and after the field has changed.
        OnConveyorModeChanged?.Invoke(value);
    }

    public bool IsConveyorMode() => isConveyorMode;

    public override ISerializableLevelComponent ToSerializable() => new SerializableBlueprintComponent { isConveyorMode = isConveyorMode };

    /// <summary>
    /// Goes through SetConveyorMode, so that listeners hear of the restored mode too.
    /// </summary>
    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is SerializableBlueprintComponent saved)
            SetConveyorMode(saved.isConveyorMode);
    }
}

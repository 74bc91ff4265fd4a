/*
 * Holds the conveyor flag for the rules and keeps the blueprint UI in step with it.
 * SetConveyorMode writes the flag and tells the blueprint controller; restoring a save goes
 * through it as well, so the screen follows the saved mode.
 */
namespace Lumo.Levels.Components;

/// <summary>Whether blueprints lie in slots or come on a belt.</summary>
public sealed class BlueprintComponent(LevelEngine level, LevelController controller) : LumoComponent(level, ID, controller), IBlueprintComponent
{
    public static readonly NamespaceID ID = new(Global.BuiltinNamespace, "blueprints");

    private bool isConveyorMode;

    public void SetConveyorMode(bool value)
    {
        isConveyorMode = value;
        Controller.BlueprintController.SetUIConveyorMode(value);
    }

    public bool IsConveyorMode() => isConveyorMode;

    public override ISerializableLevelComponent ToSerializable() => new SerializableBlueprintComponent { isConveyorMode = isConveyorMode };

    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is SerializableBlueprintComponent saved)
            SetConveyorMode(saved.isConveyorMode);
    }
}

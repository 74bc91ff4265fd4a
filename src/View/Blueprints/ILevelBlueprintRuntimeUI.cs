namespace Lumo.View.Blueprints;

/// <summary>The blueprints of a running level, as the level reaches them.</summary>
public interface ILevelBlueprintRuntimeUI
{
    void SetBlueprintsActive(bool visible);
    void SetConveyorMode(bool value);

    Blueprint CreateClassicBlueprint();
    void InsertClassicBlueprint(int index, Blueprint blueprint);
    void SetClassicBlueprintSlotCount(int count);
    void DestroyClassicBlueprintAt(int index);
    void ForceAlignBlueprint(int index);

    Blueprint ConveyBlueprint();
    void InsertConveyorBlueprint(int index, Blueprint blueprint);
    void SetConveyorBlueprintSlotCount(int count);
    void DestroyConveyorBlueprintAt(int index);

    /// <param name="position">In slots from the belt's end.</param>
    void SetConveyorBlueprintNormalizedPosition(int index, float position);
}

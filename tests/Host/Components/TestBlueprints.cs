namespace Lumo.Host.Components;

public class TestBlueprints(LevelEngine level) : TestComponent(level, "blueprints"), IBlueprintComponent
{
    private bool isConveyorMode;

    public void SetConveyorMode(bool value) => isConveyorMode = value;
    public bool IsConveyorMode() => isConveyorMode;

    public override ISerializableLevelComponent ToSerializable() => new SavedBlueprintMode { isConveyorMode = isConveyorMode };
    public override void InitFromSerializable(ISerializableLevelComponent seri) => isConveyorMode = ((SavedBlueprintMode)seri).isConveyorMode;

    public class SavedBlueprintMode : ISerializableLevelComponent
    {
        public bool isConveyorMode;
    }
}

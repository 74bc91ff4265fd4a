namespace Lumo.Logic.Levels.Components;

/// <summary>Whether blueprints lie in slots or come by conveyor.</summary>
public interface IBlueprintComponent : ILevelComponent
{
    void SetConveyorMode(bool value);
    bool IsConveyorMode();
}

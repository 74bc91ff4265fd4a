using Lumo.View.Choosing;

namespace Lumo.View.Levels;

/// <summary>The level's screen, as the parts of the level reach it.</summary>
public interface ILevelUI
{
    ILevelBlueprintRuntimeUI Blueprints { get; }
    LevelUIBlueprintChoose BlueprintChoose { get; }
    void SetReceiveRaycasts(bool receive);
    void SetHeldItemRefused(bool refused);
    void SetBlueprintsSortingToChoosing(bool choosing);
}

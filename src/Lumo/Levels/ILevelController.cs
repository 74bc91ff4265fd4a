using Lumo.Platform.Rendering;

namespace Lumo.Levels;

/// <summary>A level as its parts and its cards reach it.</summary>
public interface ILevelController
{
    GlobalGame Game { get; }
    ILevelUI GetUI();
    LevelEngine GetEngine();
    Camera? GetCamera();
    LevelBlueprintController BlueprintController { get; }
    LevelBlueprintChooseController BlueprintChoosePart { get; }

    /// <summary>Whether the player is choosing and not looking at the lawn meanwhile.</summary>
    bool ChooseBlueprintsInteractable { get; }
    void OpenAlmanac();
    void OpenStore();

    /// <summary>Whether a page covers the level.</summary>
    bool IsOpeningExtraScene();

    /// <summary>How bright twinkling cards are now, from 0 to 0.75.</summary>
    float GetTwinkleAlpha();
}

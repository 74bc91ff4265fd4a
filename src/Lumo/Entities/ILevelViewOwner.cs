using Lumo.Platform.Rendering;

namespace Lumo.Entities;

/// <summary>What the views of a running level need of whoever runs it.</summary>
public interface ILevelViewOwner : IEngineObject
{
    IGlobalOptions Options { get; }

    /// <summary>Scene units for each unit of the lawn.</summary>
    float LawnToTransScale { get; }

    /// <summary>Where a point of the lawn lies in the scene.</summary>
    Vector3 LawnToTrans(Vector3 position);
    Vector3 LawnToTransDistance(Vector3 distance);

    /// <summary>The point of the lawn at this height that is seen at a place on the screen.</summary>
    Vector3 ScreenToLawnPositionByY(Vector2 screenPosition, float y);

    Camera? GetCamera();

    /// <summary>The colour that things have now which a held item would act on.</summary>
    Color GetTwinkleColor();

    /// <summary>Whether the player can act: started, neither paused nor over.</summary>
    bool IsGameRunning();

    bool ShouldShowHPBars();
    void AddHPBarSource(IHPBarSource source);
    void RemoveHPBarSource(IHPBarSource source);

    EntityController? GetEntityController(Entity entity);
    Model? GetHeldItemModel();
}

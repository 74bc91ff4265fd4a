using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>The cards that are in the air.</summary>
public sealed class MovingBlueprintList : Component
{
    public MovingBlueprint? movingBlueprintTemplate;
    public SceneObject? movingBlueprintRoot;

    public MovingBlueprint CreateMovingBlueprint()
    {
        var item = movingBlueprintTemplate!.Object.Copy(movingBlueprintRoot);
        item.Active = true;
        return item.Get<MovingBlueprint>()!;
    }

    public void RemoveMovingBlueprint(MovingBlueprint? holder)
    {
        if (holder.Exists())
            holder.Object.Destroy();
    }
}

/*
 * Keeps AboveCloudBuff in step with an entity's position on every entity update, with an exception
 * for those that fall.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Who stands on clouds, and who falls off them.</summary>
[ModGlobalCallbacks]
public class CloudGlobalCallbacks : VanillaGlobalCallbacks
{
    private const float FALLING_DEPTH = 20;

    public override void Apply(Mod mod) => mod.AddTrigger(LevelCallbacks.POST_ENTITY_UPDATE, EntityUpdateCallback);

    private void EntityUpdateCallback(EntityCallbackParams param, CallbackResult result) => UpdateCloud(param.entity);

    private static void UpdateCloud(Entity entity)
    {
        var above = entity.IsAboveCloud();
        // Nothing to do while buff and position agree, so the buff is not added a second time.
        if (above == entity.HasBuff<AboveCloudBuff>())
            return;
        if (above)
            entity.AddBuff<AboveCloudBuff>();
        else if (entity.GetAirInteraction() != AirInteraction.FALL_OFF || entity.GetRelativeY() >= -FALLING_DEPTH)
            entity.RemoveBuffs<AboveCloudBuff>();
    }
}

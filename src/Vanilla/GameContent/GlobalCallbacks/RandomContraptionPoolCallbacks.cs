/*
 * Works out at the start of a level which contraptions may be drawn at random and stores them in
 * the level. The choice depends on what the player has unlocked and on the daylight and water of
 * the area.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Which contraptions chance may bring.</summary>
[ModGlobalCallbacks]
public class RandomContraptionPoolCallbacks : VanillaGlobalCallbacks
{
    public override void Apply(Mod mod) => mod.AddTrigger(LevelCallbacks.POST_LEVEL_START, PostLevelStartCallback);

    private void PostLevelStartCallback(LevelCallbackParams param, CallbackResult result) =>
        param.level.SetRandomContraptionPool(GetRandomContraptionPool(param.level));

    public static NamespaceID[] GetRandomContraptionPool(LevelEngine level)
    {
        var day = level.IsDay();
        // Missing area tags (null) count as not dry, so aquatic contraptions stay in.
        var dry = level.GetAreaTags()?.Contains(LogicAreaTags.noWater) == true;
        // Every test must pass, so the array can be empty. A nocturnal contraption is in the pool
        // at night but not by day, and an upgrade is never in it.
        return
        [
            .. Global.Saves.GetUnlockedContraptions().Distinct().Where(id =>
                level.Content.GetEntityDefinition(id) is { } contraption
                && Global.Almanac.IsContraptionInAlmanac(id)
                && !contraption.IsUpgradeBlueprint()
                && !(day && contraption.IsNocturnal())
                && !(dry && contraption.GetPlacementID() == VanillaPlacementID.aquatic)),
        ];
    }
}

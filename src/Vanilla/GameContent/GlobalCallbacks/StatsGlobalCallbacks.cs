/*
 * Turns events of a level into statistics in the player's save. Apply registers one handler per
 * event; each picks a category, or none, and nearly all end in Count, which adds 1 under the
 * entity's definition ID. Puzzle levels, where the player places enemies instead of contraptions,
 * mostly have categories of their own, so the two modes do not mix there. Evocations go into the
 * same category in both modes.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Counts what the player does and meets.</summary>
[ModGlobalCallbacks]
public class StatsGlobalCallbacks : VanillaGlobalCallbacks
{
    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LogicLevelCallbacks.POST_USE_ENTITY_BLUEPRINT, PostUseEntityBlueprintCallback);
        mod.AddTrigger(VanillaLevelCallbacks.POST_CONTRAPTION_DESTROY, PostContraptionDestroyCallback);
        mod.AddTrigger(VanillaLevelCallbacks.POST_CONTRAPTION_EVOKE, PostContraptionEvokeCallback);
        mod.AddTrigger(LevelCallbacks.POST_ENEMY_SPAWNED, PostEnemySpawnedCallback);
        mod.AddTrigger(VanillaLevelCallbacks.POST_ENEMY_NEUTRALIZE, PostEnemyNeutralizeCallback);
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostEnemyDeathCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));
        mod.AddTrigger(LevelCallbacks.POST_GAME_OVER, PostGameOverCallback);
    }

    private void PostUseEntityBlueprintCallback(LogicLevelCallbacks.PostUseEntityBlueprintParams param, CallbackResult result)
    {
        if (param.placeOutput.entity is not { } entity)
            return;
        var puzzle = entity.Level.IsIZombie();
        // Only the player's own side is counted: enemies in the puzzle mode, plants elsewhere. A
        // plant placed in a puzzle level adds nothing.
        if (puzzle && entity.Type == EntityTypes.ENEMY)
            Count(VanillaStats.CATEGORY_IZ_ENEMY_PLACE, entity);
        else if (!puzzle && entity.Type == EntityTypes.PLANT)
            Count(VanillaStats.CATEGORY_CONTRAPTION_PLACE, entity);
    }

    /// <summary>
    /// Counted in both modes, but in separate categories, since in a puzzle level a destroyed
    /// contraption is the player's success.
    /// </summary>
    private void PostContraptionDestroyCallback(EntityCallbackParams param, CallbackResult result) => Count(
        param.entity.Level.IsIZombie() ? VanillaStats.CATEGORY_IZ_CONTRAPTION_DESTROY : VanillaStats.CATEGORY_CONTRAPTION_DESTROY, param.entity);

    private void PostContraptionEvokeCallback(EntityCallbackParams param, CallbackResult result) =>
        Count(VanillaStats.CATEGORY_CONTRAPTION_EVOKE, param.entity);

    private void PostEnemySpawnedCallback(EntityCallbackParams param, CallbackResult result)
    {
        // Enemies in a puzzle level are placed by the player and counted by the blueprint handler
        // instead.
        if (!param.entity.Level.IsIZombie())
            Count(VanillaStats.CATEGORY_ENEMY_SPAWN, param.entity);
    }

    private void PostEnemyNeutralizeCallback(EntityCallbackParams param, CallbackResult result)
    {
        // Outside the puzzle mode an enemy counts when it is neutralized, and only if it was not
        // on the player's side. In the puzzle mode its death counts instead, so no enemy enters
        // both categories.
        if (!param.entity.Level.IsIZombie() && !param.entity.IsFriendlyEntity())
            Count(VanillaStats.CATEGORY_ENEMY_NEUTRALIZE, param.entity);
    }

    private void PostEnemyDeathCallback(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        if (param.entity.Level.IsIZombie())
            Count(VanillaStats.CATEGORY_IZ_ENEMY_DEATH, param.entity);
    }

    private void PostGameOverCallback(LevelCallbacks.PostGameOverParams param, CallbackResult result)
    {
        // A lost puzzle is recorded under the stage, as no single enemy is to blame. Elsewhere it
        // goes to the killer, and a defeat without one is not counted.
        if (param.level.IsIZombie())
            Global.Saves.AddStat(VanillaStats.CATEGORY_IZ_GAME_OVER, param.level.StageID, 1);
        else if (param.killer is { } killer)
            Count(VanillaStats.CATEGORY_ENEMY_GAME_OVER, killer);
    }

    private static void Count(NamespaceID category, Entity entity) => Global.Saves.AddStat(category, entity.GetDefinitionID(), 1);
}

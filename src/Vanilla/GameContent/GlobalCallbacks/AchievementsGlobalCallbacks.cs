namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Achievements that no single thing could see.</summary>
[ModGlobalCallbacks]
public class AchievementsGlobalCallbacks : VanillaGlobalCallbacks
{
    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostContraptionDeathCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostEnemyDeathCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));
        mod.AddTrigger(VanillaLevelCallbacks.POST_OBSIDIAN_FIRST_AID, PostAnvilObsidianFirstAidCallback, 0, VanillaContraptionID.anvil);
    }

    private void PostContraptionDeathCallback(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        if (!param.entity.IsFriendlyEntity())
            CheckMesmerisedMatchup(param, EntityTypes.ENEMY, param.entity.Level.IsFriendlyFaction);
    }

    private void PostEnemyDeathCallback(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        var enemy = param.entity;
        if (enemy.IsEntityOf(VanillaEnemyID.skeleton) && param.deathInfo.HasEffect(VanillaDamageEffects.FALL_DAMAGE) && !enemy.Level.IsIZombie())
            Global.Saves.UnlockAndSave(VanillaUnlockID.bonebreaker);
        if (enemy.IsFriendlyEntity())
            CheckMesmerisedMatchup(param, EntityTypes.PLANT, enemy.Level.IsHostileFaction);
    }

    private void PostAnvilObsidianFirstAidCallback(EntityCallbackParams param, CallbackResult result) => Global.Saves.UnlockAndSave(VanillaUnlockID.reforged);

    // Both sides have changed sides.
    private static void CheckMesmerisedMatchup(LevelCallbacks.EntityDeathParams param, int killerType, Func<int, bool> isKillerFaction)
    {
        var level = param.entity.Level;
        if (!level.IsIZombie() && param.deathInfo.Source.IsEntitySpawnedByEntity(
                level, (reference, definition) => definition.Type == killerType && isKillerFaction(reference.Faction), true))
            Global.Saves.UnlockAndSave(VanillaUnlockID.mesmerisedMatchup);
    }
}

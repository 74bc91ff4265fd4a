/*
 * Carries out the explosion when something else, such as a fuse, calls Explode through the
 * interface. The evoked mark chooses between a blast with a radius and a strike on the whole
 * level, each followed by its own effects. After that the tile may break, and last of all the
 * detonation callback runs.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Clears a great part of the lawn; evoked, all of it. The ground under it breaks.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.nuke)]
public partial class Nuke(string nsp, string name) : AIEntityBehaviour(nsp, name), IExplodeContraptionBehaviour
{
    /// <summary>
    /// Compared strictly with the height from GetRelativeY: at 63 the tile breaks, at 64 it stays
    /// whole.
    /// </summary>
    public const float BREAK_TILE_HEIGHT = 64;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION,
        VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN,
        VanillaDamageEffects.MUTE,
        VanillaDamageEffects.NO_DEATH_EFFECTS,
        VanillaDamageEffects.REMOVE_ON_DEATH);
    private static readonly DamageEffectList evokedDeathEffects = new(
        VanillaDamageEffects.INSTA_KILL,
        VanillaDamageEffects.MUTE,
        VanillaDamageEffects.NO_DEATH_EFFECTS,
        VanillaDamageEffects.REMOVE_ON_DEATH);
    private static readonly DamageEffectList tileDeathEffects = new(VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.INSTA_KILL);

    void IExplodeContraptionBehaviour.Explode(Entity contraption, float range, float damage)
    {
        // The mark is read at the moment of the blast, so it must still be set when the fuse runs
        // out.
        if (contraption.IsEvoked())
        {
            ExplodeEvoked(contraption, range, damage);
            ExplodeEffectsEvoked(contraption);
        }
        else
        {
            Explode(contraption, range, damage);
            ExplodeEffects(contraption);
        }

        if (contraption.GetRelativeY() < BREAK_TILE_HEIGHT)
            BreakTile(contraption);
        contraption.Level.Triggers.RunCallbackFiltered(
            VanillaLevelCallbacks.POST_CONTRAPTION_DETONATE, new(contraption), contraption.GetDefinitionID());
    }

    public static void Explode(Entity entity, float range, float damage) =>
        entity.Explode(entity.GetCenter(), range, entity.GetFaction(), damage, blastEffects).ClearExplosionCorpses();

    /// <summary>Nobody hostile is left, wherever they are; bosses take the damage.</summary>
    public static void ExplodeEvoked(Entity entity, float range, float damage)
    {
        // Hostile entities that are invulnerable or invincible are left out before the boss check,
        // so a boss in that state takes no damage either.
        foreach (var target in entity.Level.FindEntities(e => e.IsHostile(entity) && e.IsVulnerableEntity() && !e.IsInvincible()))
        {
            if (target.Type == EntityTypes.BOSS)
                target.TakeDamage(damage, blastEffects, entity);
            else
                target.DieOrRemove(evokedDeathEffects, entity);
        }
    }

    public static void BreakTile(Entity entity)
    {
        // Outside the grid there is no tile to break, and nobody is killed.
        if (entity.GetGrid() is not { } grid)
            return;
        DestroyEntitiesInGrid(grid, entity);
        BrokenTileBuff.Break(grid);
    }

    public static void DestroyEntitiesInGrid(LawnGrid grid, Entity source)
    {
        foreach (var entity in grid.GetEntities())
        {
            // The source is spared because the caller still needs it: Explode hands it to the
            // detonation callback after the tile is broken.
            if (entity != source)
                entity.DieOrRemove(tileDeathEffects, source);
        }
    }
}

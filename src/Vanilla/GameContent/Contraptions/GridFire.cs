/*
 * Sets fire to projectiles that touch its cell, checking anew on every update. Fires are made
 * through Spawn, which refuses unsuitable or already burning cells, and Init may show the player a
 * hint the first time.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>A fire on a cell: shots that fly through it burn. The player clicks it out, and wind blows it out.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.gridFire)]
public class GridFire(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IBeBlownBehaviour
{
    private const int ADVICE_PRIORITY = 100;
    private const int ADVICE_TIME = 120;
    private const int BLOWN_TIMEOUT = 15;

    /// <summary>
    /// Only projectiles are looked for, but of any faction, so shots from both sides catch fire.
    /// </summary>
    private readonly Detector detector = new HellfireIgniteDetector(0)
    {
        mask = EntityCollisionHelper.MASK_PROJECTILE,
        factionTarget = FactionTarget.Any,
    };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        var level = entity.Level;
        // The hint belongs to one stage, is skipped on a rerun, and is shown once per level
        // because the flag is set along with it.
        if (level.StageID != VanillaStageID.ship11 || level.IsRerun || level.IsGridFireAdviced())
            return;
        level.SetGridFireAdviced(true);
        level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_CLICK_TO_EXTINGUISH, ADVICE_PRIORITY, ADVICE_TIME);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        using var lease = ListPool<Entity>.Rent(out var igniteBuffer);
        detector.DetectEntities(entity, igniteBuffer);
        foreach (var other in igniteBuffer)
            other.HellfireIgnite(entity, false);
    }

    /// <summary>
    /// Wind can only shorten the fire's life: a timeout of 100 drops to 15, while one of 8 stays 8.
    /// </summary>
    public void BeBlown(Entity entity, Entity source) => entity.Timeout = Math.Min(entity.Timeout, BLOWN_TIMEOUT);

    /// <summary>At most one burns on a cell, and none on water or air.</summary>
    public static Entity? Spawn(LawnGrid grid, Entity source, SpawnParams? spawnParam)
    {
        // The search goes through the level for a fire whose grid is this one; callers must expect
        // null.
        if (!grid.IsLand() || grid.Level.EntityExists(e => e.IsEntityOf(VanillaEffectID.gridFire) && e.GetGrid() == grid))
            return null;
        return source.Spawn(VanillaEffectID.gridFire, grid.GetEntityPosition(), spawnParam);
    }
}

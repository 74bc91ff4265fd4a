/*
 * Runs a low-flying enemy that splits when it dies and burns away if it touches land. DeathEffects
 * spawns two halves of the same enemy type through SpawnHalf, and a buff marks them as small.
 * PostDeath replaces the body with black particles.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Two small ones come out of a big one.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.shadowCell)]
public class ShadowCell(string nsp, string name) : AIEntityBehaviour(nsp, name), IDeathEffectsBehaviour
{
    public const float GROUND_DAMAGE_PER_SECOND = 100;
    public const float CHANGE_LANE_SPEED = 10;

    private const float FLY_HEIGHT = 20;

    private static readonly DamageEffectList burnEffects = new(
        VanillaDamageEffects.MUTE, VanillaDamageEffects.SELF_DAMAGE, VanillaDamageEffects.IGNORE_ARMOR);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // The rate is per second, so it is converted to one tick's share before it is dealt.
        if (entity.IsOnGround && entity.IsAboveLand())
            entity.TakeDamage(Ticks.FromPerSecond(GROUND_DAMAGE_PER_SECOND), burnEffects, entity);
        entity.SetAnimationFloat("AnimationSpeed", entity.IsAIFrozen() ? 0 : 1);
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        // The small ones end here; without this check every half would split again without end.
        if (entity.HasBuff<SmallShadowCellBuff>())
            return;
        var lane = entity.GetLane();
        SpawnHalf(entity, lane - 1);
        SpawnHalf(entity, lane + 1);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // A body that is to be removed anyway gets no particles and no second removal.
        if (entity.WillRemoveOnDeath(deathInfo))
            return;
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.TINT, Color.Black);
        entity.Spawn(VanillaEffectID.bloodParticles, entity.GetCenter(), param);
        entity.Remove();
    }

    private static void SpawnHalf(Entity entity, int lane)
    {
        if (entity.SpawnWithParams(VanillaEnemyID.shadowCell, entity.Position) is not { } half)
            return;
        // At the edge the lane is clamped: a cell that dies in lane 0 sends one half to lane 0 and
        // one to lane 1.
        half.StartChangingLane(Math.Clamp(lane, 0, entity.Level.GetMaxLaneCount() - 1), CHANGE_LANE_SPEED);
        half.AddBuff<SmallShadowCellBuff>();
    }
}

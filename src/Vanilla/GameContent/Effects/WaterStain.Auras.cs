/*
 * Picks the targets of a puddle's two auras: sliding goes to light enemies touching it, wetness to
 * the grid it lies on. Both start from the aura's source entity and give nothing when it is gone.
 * Freezing stops the wetness alone, and fading stops the sliding alone.
 */
namespace Lumo.Vanilla.GameContent.Effects;

public partial class WaterStain
{
    /// <summary>
    /// Exclusive bound: an enemy of mass 1 slides, one of mass 2 keeps its footing.
    /// </summary>
    private const float STEADY_MASS = 2;

    public class SlideAura() : AuraEffectDefinition(VanillaBuffID.Enemy.waterStainSlide, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is not { } stain || IsDisappearing(stain))
                return;
            using var lease = ListPool<EntityCollision>.Rent(out var collisions);
            stain.GetCurrentCollisions(collisions);
            foreach (var collision in collisions)
            {
                var other = collision.Other;
                if (collision.OtherCollider.IsForMain() && other is { Type: EntityTypes.ENEMY, IsOnGround: true }
                    && other.GetGravity() > 0 && other.GetMass() < STEADY_MASS)
                    results.Add(other);
            }
        }
    }

    public class WetGridAura() : AuraEffectDefinition(VanillaBuffID.Grid.waterStainWet, 7)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is { } stain && !IsStainFrozen(stain) && stain.GetGrid() is { } grid)
                results.Add(grid);
        }
    }
}

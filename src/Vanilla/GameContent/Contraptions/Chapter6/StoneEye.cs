/*
 * Slows what its detector finds by way of an aura, while UpdateLogic only tells the model whether
 * the eye is awake and how long its ray looks. Both check for frozen AI, so look and effect stop
 * together.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Who it looks at gets slow.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.stoneEye)]
public class StoneEye : AIEntityBehaviour
{
    public const float RANGE_OFFSET = 20;
    public static readonly Vector3 shootOffset = new(20, 24, 0);

    public StoneEye(string nsp, string name) : base(nsp, name) => AddAura(new Aura());

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("Active", !entity.IsAIFrozen());
        entity.SetAnimationFloat("RayRange", GetRealRange(entity));
    }

    /// <summary>
    /// Length of the drawn ray: a range of 200 gives 220.
    /// </summary>
    public static float GetRealRange(Entity entity) => entity.GetRange() + RANGE_OFFSET;

    public class Aura() : AuraEffectDefinition(VanillaBuffID.Entity.stoneEyeSlowing, 2)
    {
        private static readonly Detector detector = new StoneEyeDetector(shootOffset) { canDetectInvisible = true };

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // A frozen eye adds no targets to the list.
            if (auraEffect.Source.GetEntity() is not { } eye || eye.IsAIFrozen())
                return;
            // The rented list goes back to the pool when the method ends, so its contents are
            // copied into results before that.
            using var lease = ListPool<Entity>.Rent(out var detectorBuffer);
            detector.DetectEntities(eye, detectorBuffer);
            results.AddRange(detectorBuffer);
        }
    }
}

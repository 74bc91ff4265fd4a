/*
 * Looks for plants and enemies of the same side in a cube, then measures from centre to centre. A
 * large target may touch the cube and still be refused, because its centre is too far away.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Subjects near enough that still need a shield.</summary>
public class EmperorZombieShieldDetector : Detector
{
    private readonly float radius;

    public EmperorZombieShieldDetector(float radius)
    {
        this.radius = radius;
        factionTarget = FactionTarget.Friendly;
    }

    protected override Bounds GetDetectionBounds(Entity self) => GetCubeAround(self, radius);

    /// <summary>
    /// The base check runs first and rules out null, which the rest relies on. A shield that is
    /// still on cooldown excludes the target too.
    /// </summary>
    protected override bool ValidateTarget(DetectionParams self, Entity? target) =>
        base.ValidateTarget(self, target)
        && target!.Type is EntityTypes.PLANT or EntityTypes.ENEMY
        && !target.HasBuff<DivineShieldBuff>()
        && !target.HasBuff<DivineShieldCooldownBuff>()
        && !target.IsNotActiveEnemy()
        && !target.IsEntityOf(VanillaEnemyID.emperorZombie)
        && (target.GetCenter() - self.entity.GetCenter()).Magnitude <= radius;
}

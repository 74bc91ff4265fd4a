/*
 * Lowers the projectiles its detector finds above the pad, and lends a gravity buff to enemies
 * through an aura. UpdateAI moves the projectiles itself, while GravityAura just lists the enemies
 * that are to carry the buff. Both use a GravityPadDetector of the same height, built with true
 * for enemies and false for projectiles. Evocation spawns an anvil high above the pad.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Pulls down the shots above it and weighs on enemies. Evoked, it calls an anvil.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.gravityPad)]
public class GravityPad : ContraptionBehaviour
{
    public const float AFFECT_HEIGHT = 64;
    public const float MIN_HEIGHT = GravityPadDetector.MIN_HEIGHT;
    public const float PULL_DOWN_SPEED = -3.333f;

    private const float ANVIL_HEIGHT = 600;
    private const float ARTIFACT_HEIGHT = 700;

    private readonly Detector projectileDetector = new GravityPadDetector(false, AFFECT_HEIGHT);

    public GravityPad(string nsp, string name) : base(nsp, name) => AddAura(new GravityAura());

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // The list returns to the pool when the method ends, so no reference to it may be kept.
        using var lease = ListPool<Entity>.Rent(out var detectBuffer);
        projectileDetector.DetectEntities(entity, detectBuffer);
        foreach (var projectile in detectBuffer)
        {
            var position = projectile.Position;
            // Changes the position and leaves the velocity alone. A shot at Y 50 goes to 46.667,
            // unless MIN_HEIGHT above the pad is higher than that.
            projectile.Position = position with { Y = MathF.Max(position.Y + PULL_DOWN_SPEED, entity.Position.Y + MIN_HEIGHT) };
        }
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("IsOn", !entity.IsAIFrozen());
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SpawnUnlockArtifactPickup(
            VanillaAreaID.castle, VanillaUnlockID.brokenLantern, VanillaArtifactID.brokenLantern, entity.Position + Vector3.Up * ARTIFACT_HEIGHT);
        entity.SpawnWithParams(VanillaContraptionID.anvil, entity.Position + Vector3.Up * ANVIL_HEIGHT);
    }

    public class GravityAura() : AuraEffectDefinition(VanillaBuffID.Enemy.gravityPadGravity, 7)
    {
        private readonly Detector enemyDetector = new GravityPadDetector(true, AFFECT_HEIGHT);

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // A frozen pad adds no targets, in step with the "IsOn" model property.
            if (auraEffect.Source.GetEntity() is not { } pad || pad.IsAIFrozen())
                return;
            using var lease = ListPool<Entity>.Rent(out var detectBuffer);
            enemyDetector.DetectEntities(pad, detectBuffer);
            // Copied out, because detectBuffer goes back to the pool on return.
            results.AddRange(detectBuffer);
        }
    }
}

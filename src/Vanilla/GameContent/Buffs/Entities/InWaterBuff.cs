/*
 * Makes an entity in water either float or drown, depending on its water interaction. PostUpdate
 * measures how far it is below ground height, and writes a gravity change that the modifier from
 * the constructor reads.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Floats, or drowns.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.inWater)]
public class InWaterBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_GRAVITY_ADDITION = new("GravityAddition");

    private const float FLOAT_THRESHOLD = 0.33333f;
    private const float GROUND_LIMIT_OFFSET = -100;

    private static readonly DamageEffectList drownEffects = new(
        VanillaDamageEffects.DROWN, VanillaDamageEffects.NO_DEATH_EFFECTS, VanillaDamageEffects.NO_REVIVAL);

    public InWaterBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.AddMultiple, PROP_GRAVITY_ADDITION, Priorities.BUOYANCY));
        AddModifier(new FloatModifier(EngineEntityProps.FRICTION, NumberOperator.Add, 0.15f, 0));
        // Lowers the ground limit so that the entity can sink below ground height, which the depth
        // in PostUpdate relies on.
        AddModifier(new FloatModifier(EngineEntityProps.GROUND_LIMIT_OFFSET, NumberOperator.Add, GROUND_LIMIT_OFFSET, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.BLOW_MASS_OFFSET, NumberOperator.Add, 1, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity)
            return;
        var gravity = 0f;
        var height = entity.GetScaledSize().Y;
        var below = entity.GetGroundY() - entity.Position.Y;
        if (below > 0 && height > 0)
        {
            // Depth is 1 when a third of the height is under. With height 60 and 10 below, it is
            // about 0.5, so the gravity addition is -0.5 and vertical speed is cut by a quarter.
            var depth = below / height / FLOAT_THRESHOLD;
            if (!entity.IsDead && entity.GetWaterInteraction() != WaterInteraction.DROWN)
                gravity = -depth;
            else if (!entity.IsDead && entity.Position.Y <= -FLOAT_THRESHOLD * height)
                entity.Die(drownEffects, entity);
            // Damping stops at half the speed per update, while the gravity addition keeps growing
            // with depth.
            entity.Velocity = entity.Velocity with { Y = entity.Velocity.Y * (1 - 0.5f * MathF.Min(depth, 1)) };
        }

        // Written in every case, so that the lift returns to zero once the entity is out or dead.
        buff.SetProperty(PROP_GRAVITY_ADDITION, gravity);
    }
}

/*
 * Gives a bolt a looping sound and a random animation pace at the start, then picks a new sideways
 * speed on every update.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Zigzags between the lanes.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.chargedBolt)]
public class ChargedBolt(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float SIDE_SPEED = 5;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.chargedBolt, entity.ID);
        entity.SetAnimationFloat("Speed", 0.5f + 1.5f * entity.RNG.NextFloat());
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // The upper bound is exclusive, so Z becomes -5, 0 or 5, while X and Y stay as they were.
        entity.Velocity = entity.Velocity with { Z = SIDE_SPEED * entity.RNG.Next(-1, 2) };
    }
}

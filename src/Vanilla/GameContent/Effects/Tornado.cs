/*
 * Throws vulnerable entities upward on contact and, once lit by dragon fire, leaves fire on the
 * cell it is over. The variant is the one source of truth: PostCollision switches it, and
 * UpdateVariant derives the light flag from it in Init and in every Update.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Lifts whoever it meets, and catches fire from a dragon's breath.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.tornado)]
public class Tornado : EntityBehaviourDefinition, IBeBlownBehaviour
{
    public const int VARIANT_NORMAL = 0;
    public const int VARIANT_FIRE = 1;
    public static readonly VanillaEntityPropertyMeta<bool> PROP_IS_LIGHT_SOURCE = new("is_light_source");

    private const float LIFT = 1.5f;
    private const int MASK = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_ENEMY | EntityCollisionHelper.MASK_EFFECT;

    public Tornado(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, PROP_IS_LIGHT_SOURCE, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.tornado, entity.ID);
        // Both masks are widened so that it meets friend and foe alike; effects are included or
        // the dragon's breath would go unnoticed.
        entity.CollisionMaskHostile |= MASK;
        entity.CollisionMaskFriendly |= MASK;
        UpdateVariant(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateVariant(entity);
        if (entity.GetVariant() == VARIANT_FIRE && entity.GetGrid() is { } grid)
            GridFire.Spawn(grid, entity, entity.GetSpawnParams());
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (state == EntityCollisionHelper.STATE_EXIT)
            return;
        var (tornado, other) = (collision.Entity, collision.Other);
        if (other.IsVulnerableEntity())
        {
            // Adds up with every collision report except the exit: three of them give 4.5 upward.
            other.Velocity += Vector3.Up * LIFT;
            // Checked first so that repeated contact does not stack the buff.
            if (!other.HasBuff<ClearGridOnLandBuff>())
                other.AddBuff<ClearGridOnLandBuff>();
        }
        else if (tornado.GetVariant() == VARIANT_NORMAL && other.IsEntityOf(VanillaEffectID.dragonFireBreath))
        {
            // One way only, as nothing here turns it back. The light flag follows at the next
            // Update.
            tornado.SetVariant(VARIANT_FIRE);
        }
    }

    /// <summary>
    /// Turns the tornado to the source's facing but keeps its speed, so one at rest stays at rest.
    /// </summary>
    public void BeBlown(Entity entity, Entity source) => entity.Velocity = source.GetFacingDirection() * entity.Velocity.Magnitude;

    public static void UpdateVariant(Entity entity) => entity.SetBehaviourField(PROP_IS_LIGHT_SOURCE, entity.GetVariant() == VARIANT_FIRE);
}

/*
 * Makes worn armor and shields blink when they are damaged. When one is destroyed, it is taken off
 * the entity and a broken piece is spawned in its place, which flies away from the destroyer.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>A worn armor blinks when hit, and flies off when it breaks.</summary>
[AutoEntityBehaviourDefinition("armor_entity")]
public class ArmorEntityBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float FLY_SPEED = 10;
    private const float MIN_DISTANCE = 0.00001f;

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        Blink(result.ArmorResult);
        Blink(result.ShieldResult);
    }

    public override void PostDestroyArmor(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo result)
    {
        base.PostDestroyArmor(entity, slot, armor, result);
        // Stands before the no-discard check, so the armor comes off even when no piece is to fly.
        entity.RemoveArmor(slot);
        if (armor.HasNoDiscard())
            return;

        var id = armor.Definition.GetID();
        var param = entity.GetSpawnParams();
        // Together with the armor's position and model, this makes the piece look like the one
        // just worn.
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, entity.GetArmorDisplayScale(slot, id));
        if (entity.Spawn(VanillaEffectID.brokenArmor, entity.GetArmorDisplayPosition(slot, id), param) is not { } piece)
            return;
        piece.Velocity = FLY_SPEED * GetFlyDirection(entity, result.Source.GetEntity(entity.Level));
        piece.ChangeModel(armor.Definition.GetModelID());
    }

    private static void Blink(ArmorDamageResult? result)
    {
        // A null result, where that slot has nothing to report, fails the pattern just as an
        // amount of zero does.
        if (result is { Amount: > 0 } && !result.HasEffect(VanillaDamageEffects.NO_DAMAGE_BLINK))
            result.Armor.DamageBlink();
    }

    /// <summary>
    /// Gives a vector of length 1 away from the destroyer: from x 0 to x 4 it is 1 along x, so the
    /// piece flies at 10. At nearly the same spot it gives zero, which avoids dividing by almost
    /// nothing.
    /// </summary>
    private static Vector3 GetFlyDirection(Entity entity, Entity? destroyer)
    {
        if (destroyer is null)
            return entity.GetFacingDirection();
        var distance = entity.Position - destroyer.Position;
        var length = distance.Magnitude;
        return length > MIN_DISTANCE ? distance / length : Vector3.Zero;
    }
}

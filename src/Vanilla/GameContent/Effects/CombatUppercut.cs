/*
 * All hits happen once, in Init; afterwards the entity only rises and slows. Range, faction and
 * damage must therefore be in place when it is spawned, since values set later come too late for
 * the strike.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Sends everybody around a cell into the air.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.combatUppercut)]
public class CombatUppercut(string nsp, string name) : CombatStrike(nsp, name)
{
    private const float SPEED = 30;
    private const float SLOWING = 0.8f;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Velocity = Vector3.Up * SPEED;
        SpawnTrail(entity, VanillaEffectID.combatUppercutTrail);

        var bounds = entity.GetBounds();
        // The search sphere is centred on the top of the bounds, not on the middle.
        var top = bounds.Center with { Y = bounds.Max.Y };
        var param = OverlapParams.Hostile(entity.GetFaction(), EntityCollisionHelper.MASK_VULNERABLE);
        foreach (var collider in entity.Level.OverlapSphere(top, entity.GetRange(), param))
        {
            Strike(entity, collider, 10, 20);
            collider.Entity.PlaySound(VanillaSoundID.punch);
            collider.Entity.PlaySound(VanillaSoundID.impact);
            entity.Level.ShakeScreen(10, 0, 15);
        }
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Starting from 30, the speed becomes 24, then 19.2, fading without ever reversing.
        entity.Velocity *= SLOWING;
    }
}

/*
 * Lets an enemy sink gently while it holds an umbrella shield. Gravity is switched off and
 * PostUpdate steers the velocity instead, until the umbrella is gone or the ground is reached. The
 * shield's colliders are off for that time and come back in PostRemove.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Floats down under an umbrella.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.paratroop)]
public class ParatroopBuff : BuffDefinition
{
    public const float FALL_SPEED = 7;

    internal const float SAFE_FALL_RESISTANCE = 10000;

    private const float STEERING = 0.3f;

    public ParatroopBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.FALL_RESISTANCE, NumberOperator.Add, SAFE_FALL_RESISTANCE, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        AddModifier(new IntModifier(VanillaEnemyProps.STATE_OVERRIDE, IntegerOperator.Set, LogicEnemyStates.IDLE, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.GetEntity()?.DeactivateArmorColliders(LogicArmorSlots.shield);
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        buff.GetEntity()?.ActivateArmorColliders(LogicArmorSlots.shield);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var entity = buff.GetEntity();
        var hasUmbrella = entity?.GetArmorAtSlot(LogicArmorSlots.shield)?.Definition.GetID() == VanillaArmorID.umbrellaShield;
        if (hasUmbrella)
            entity!.Velocity = entity.Velocity * (1 - STEERING) + new Vector3(0, -FALL_SPEED * STEERING, 0);
        // Without an entity hasUmbrella is false, so the right side is not reached with null.
        if (!hasUmbrella || entity!.IsOnGround)
            buff.Remove();
    }

    public static bool IsParachuting(Entity entity) => entity.HasBuff<ParatroopBuff>();
}

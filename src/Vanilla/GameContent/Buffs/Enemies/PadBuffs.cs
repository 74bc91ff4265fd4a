/*
 * Holds the buffs that change how an enemy is tied to the ground: climbing, being dragged by a pad
 * and being made heavy. They consist of fixed modifiers, and their priorities decide which gravity
 * wins when several meet.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.spiderClimb)]
public class SpiderClimbBuff : BuffDefinition
{
    public SpiderClimbBuff(string nsp, string name) : base(nsp, name)
    {
        // Set at priority 0, so a modifier of higher priority can still change gravity afterwards.
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Set, 0, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.KEEP_GROUND_FRICTION, true, 0));
    }
}

/// <summary>Stays exactly where the pad puts it.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.forcePadDrag)]
public class ForcePadDragBuff : BuffDefinition
{
    /// <summary>
    /// Lies above the 900 of the gravity pad: an enemy with both gets its 2 gravity first and is
    /// then set to 0.
    /// </summary>
    internal const int LATE = 1000;

    public ForcePadDragBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, Vector3.One, LATE));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Set, 0, LATE));
    }
}

/// <summary>Heavy feet.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.gravityPadGravity)]
public class GravityPadGravityBuff : BuffDefinition
{
    public GravityPadGravityBuff(string nsp, string name) : base(nsp, name)
    {
        // At 900 the addition follows the modifiers at 0, so gravity multiplied by 0 there still
        // ends up at 2.
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Add, 2, 900));
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.BLOW_MASS_OFFSET, NumberOperator.Add, 2, 0));
    }
}

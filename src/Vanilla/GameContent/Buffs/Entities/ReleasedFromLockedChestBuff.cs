/*
 * Makes an entity grow from nothing to full size over a short timer, during which it cannot be
 * hurt or collide. OnCreate stores the timer, and PostUpdate turns its progress into PROP_SCALE,
 * which the three scale modifiers read. Size, invisibility and protection end together when the
 * timer runs out and the buff is removed.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Grows out of the chest, and cannot be touched meanwhile.</summary>
[AutoBuffDefinition("released_from_locked_chest")]
public class ReleasedFromLockedChestBuff : BuffDefinition
{
    public const int TIMEOUT = 15;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE = new("scale");

    public ReleasedFromLockedChestBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // BitOr adds this one flag and leaves the entity's other detection bits as they are.
        AddModifier(new IntModifier(EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, 0));
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var goesOn = buff.RunTimerOrRemove(PROP_TIMER);
        // With 3 of the 15 frames passed the scale is 0.2 on each axis.
        if (goesOn)
            buff.SetProperty(PROP_SCALE, Vector3.One * buff.GetProperty(PROP_TIMER)!.GetPassedPercentage());
    }
}

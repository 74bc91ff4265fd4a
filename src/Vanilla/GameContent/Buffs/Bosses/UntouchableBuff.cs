namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

/// <summary>Cannot be touched, as long as the state lasts that gave the buff.</summary>
public abstract class UntouchableBuff : BuffDefinition
{
    protected UntouchableBuff(string nsp, string name, int priority) : base(nsp, name) => AddModifier(new IntModifier(
        EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, priority));
}

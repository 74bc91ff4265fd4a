/*
 * Multiplies the gravity of its entity by zero, so it doesn't fall while the buff is on.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

[AutoBuffDefinition(VanillaBuffNames.Entity.draggedByBalloon)]
public class DraggedByBalloonBuff : BuffDefinition
{
    public DraggedByBalloonBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
}

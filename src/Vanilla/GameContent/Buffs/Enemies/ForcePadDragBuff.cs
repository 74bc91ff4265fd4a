/*
 * Pins an enemy by setting its gravity to 0 and its velocity dampening to one on each axis. Set at
 * a late priority overrides what earlier modifiers made of these values.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Stays exactly where the pad puts it.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.forcePadDrag)]
public class ForcePadDragBuff : BuffDefinition
{
    public ForcePadDragBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, Vector3.One, Priorities.LATE));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Set, 0, Priorities.LATE));
    }
}

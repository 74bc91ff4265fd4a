/*
 * Shrinks its bearer to 0.8 of its size through SizeBuff and halves its maximum health.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition("small_shadow_cell")]
public class SmallShadowCellBuff : SizeBuff
{
    public SmallShadowCellBuff(string nsp, string name) : base(nsp, name, 0.8f) =>
        AddModifier(new FloatModifier(EngineEntityProps.MAX_HEALTH, NumberOperator.Multiply, 0.5f, 0));
}

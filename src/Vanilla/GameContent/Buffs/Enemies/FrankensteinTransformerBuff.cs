/*
 * Makes the bearer invisible and invincible for as long as the buff stays; it has no timer here,
 * so its removal must come from elsewhere.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Is just becoming something else.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.frankensteinTransformer)]
public class FrankensteinTransformerBuff : BuffDefinition
{
    public FrankensteinTransformerBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}

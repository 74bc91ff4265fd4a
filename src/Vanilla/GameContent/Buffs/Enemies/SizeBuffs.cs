/*
 * Scales an enemy's body, picture and shadow by one factor, fixed when the definition is
 * constructed. The SizeBuff constructor registers the three scale modifiers before the derived
 * constructor's body runs, so a subclass states only its factor and its own extras, such as health
 * or voice. The two zombie buffs also pass a matching buff on to the bearer's main armor, through
 * ResizeArmor in each update.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Makes its bearer larger or smaller: body, picture and shadow.</summary>
public abstract class SizeBuff : BuffDefinition
{
    protected SizeBuff(string nsp, string name, float factor) : base(nsp, name)
    {
        var scale = Vector3.One * factor;
        // The three properties are scaled together; with one left out, the body, picture and
        // shadow would no longer match in size.
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, scale, 0));
    }

    /// <summary>A helmet put on later changes with its bearer.</summary>
    protected static void ResizeArmor<T>(Buff buff) where T : BuffDefinition
    {
        // This runs on every update, so the HasBuff check keeps a new buff from being stacked each
        // time. A bearer that is gone or wears no main armor is skipped.
        if (buff.GetEntity()?.GetMainArmor() is { } armor && !armor.HasBuff<T>())
            armor.AddBuff<T>();
    }
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.bigTrouble)]
public class BigTroubleBuff : SizeBuff
{
    public BigTroubleBuff(string nsp, string name) : base(nsp, name, 2)
    {
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 4, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 4, 0));
        // Voice runs against size: twice as big means half the pitch, while the little zombie
        // below has half the size and twice the pitch.
        AddModifier(new FloatModifier(LogicEnemyProps.CRY_PITCH, NumberOperator.Multiply, 0.5f, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        ResizeArmor<BigTroubleArmorBuff>(buff);
    }
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.littleZombie)]
public class LittleZombieBuff : SizeBuff
{
    public LittleZombieBuff(string nsp, string name) : base(nsp, name, 0.5f)
    {
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.25f, 0));
        AddModifier(new FloatModifier(LogicEnemyProps.CRY_PITCH, NumberOperator.Multiply, 2, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        ResizeArmor<LittleZombieArmorBuff>(buff);
    }
}

[AutoBuffDefinition("small_shadow_cell")]
public class SmallShadowCellBuff : SizeBuff
{
    public SmallShadowCellBuff(string nsp, string name) : base(nsp, name, 0.8f) =>
        AddModifier(new FloatModifier(EngineEntityProps.MAX_HEALTH, NumberOperator.Multiply, 0.5f, 0));
}

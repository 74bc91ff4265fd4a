namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Cannot be hurt or put to sleep while it does its one trick.</summary>
public abstract class BusyBuff : BuffDefinition
{
    protected BusyBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.CAN_DEACTIVE, false, 0));
    }
}

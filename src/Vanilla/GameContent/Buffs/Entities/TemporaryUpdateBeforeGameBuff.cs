namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>May act for a moment before the battle begins.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.temporaryUpdateBeforeGame)]
public class TemporaryUpdateBeforeGameBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    private const int TIME = 32;

    public TemporaryUpdateBeforeGameBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(LogicEntityProps.UPDATE_BEFORE_GAME, true, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIME));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.RunTimerOrRemove(PROP_TIMER);
    }
}

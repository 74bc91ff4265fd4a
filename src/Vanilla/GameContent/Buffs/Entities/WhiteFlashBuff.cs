namespace Lumo.Vanilla.GameContent.Buffs.Entities;

[AutoBuffDefinition(VanillaBuffNames.Entity.whiteFlash)]
public class WhiteFlashBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR = new("Color");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<int> PROP_MAX_TIMEOUT = new("MaxTimeout");

    public WhiteFlashBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR, 0));
        AddModifier(new ColorModifier(EngineEntityProps.HELMET_COLOR_OFFSET, PROP_COLOR, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var remaining = buff.CountDown(PROP_TIMEOUT);
        var max = buff.GetProperty(PROP_MAX_TIMEOUT);
        buff.SetProperty(PROP_COLOR, new Color(1, 1, 1, max > 0 ? remaining / (float)max : 0));
        if (remaining <= 0)
            buff.Remove();
    }

    public static Buff AddToEntity(Entity entity, int timeout)
    {
        var buff = entity.NewBuff<WhiteFlashBuff>();
        buff.SetProperty(PROP_TIMEOUT, timeout);
        buff.SetProperty(PROP_MAX_TIMEOUT, timeout);
        entity.AddBuff(buff);
        return buff;
    }
}

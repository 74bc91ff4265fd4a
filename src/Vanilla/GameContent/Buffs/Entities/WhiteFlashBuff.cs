/*
 * Flashes an entity and its helmet white, then fades the flash as the countdown runs. AddToEntity
 * stores the length twice: PROP_TIMEOUT is counted down, while PROP_MAX_TIMEOUT stays as the
 * divisor for the fade.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

[AutoBuffDefinition(VanillaBuffNames.Entity.whiteFlash)]
public class WhiteFlashBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR = new("Color");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<int> PROP_MAX_TIMEOUT = new("MaxTimeout");

    public WhiteFlashBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT)
    {
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR, 0));
        AddModifier(new ColorModifier(EngineEntityProps.HELMET_COLOR_OFFSET, PROP_COLOR, 0));
    }

    protected override void Update(Buff buff, int remaining)
    {
        var max = buff.GetProperty(PROP_MAX_TIMEOUT);
        // The alpha is the share of time left: 5 of 20 gives 0.25. The cast prevents integer
        // division, and a maximum of 0 gives alpha 0 instead of dividing by zero.
        buff.SetProperty(PROP_COLOR, new Color(1, 1, 1, max > 0 ? remaining / (float)max : 0));
        base.Update(buff, remaining);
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

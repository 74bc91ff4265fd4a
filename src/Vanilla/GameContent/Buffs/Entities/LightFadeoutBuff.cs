/*
 * Dims the light of an entity as its timeout runs down, by writing a colour multiplier that the
 * modifier reads.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>The light goes with the life.</summary>
[AutoBuffDefinition("light_fadeout")]
public class LightFadeoutBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_MULTIPLIER = new("ColorMultiplier");
    public static readonly VanillaBuffPropertyMeta<float> PROP_SPEED_MULTIPLIER = new("speed_multiplier", 1f);

    public LightFadeoutBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicEntityProps.LIGHT_COLOR, PROP_COLOR_MULTIPLIER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Set at once, so that the multiplier is valid before the first update.
        UpdateMultiplier(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateMultiplier(buff);
    }

    private static void UpdateMultiplier(Buff buff)
    {
        if (buff.GetEntity() is not { } entity)
            return;
        // The cast avoids integer division; an entity without a maximum timeout keeps its full
        // light.
        var remaining = entity.GetMaxTimeout() > 0 ? entity.Timeout / (float)entity.GetMaxTimeout() : 1;
        // With 75 of 100 ticks left and a speed multiplier of 2, alpha is 1 - 2 * 0.25 = 0.5, and
        // the light is out at 50 ticks.
        var alpha = Math.Clamp(1 - buff.GetProperty(PROP_SPEED_MULTIPLIER) * (1 - remaining), 0, 1);
        buff.SetProperty(PROP_COLOR_MULTIPLIER, new Color(1, 1, 1, alpha));
    }
}

/*
 * Covers the screen in a flash that rises to white and then fades over a 90-step countdown, on top
 * of what LevelClearedBuff does.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A flash that fades into the end.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.witherCleared)]
public class WitherClearedBuff : LevelClearedBuff
{
    public const int MAX_TIMEOUT = 90;
    public const int FADEOUT_TIMEOUT = 60;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_SCREEN_COVER = new("ScreenCover");

    public WitherClearedBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT) =>
        AddModifier(new ColorModifier(LogicLevelProps.SCREEN_COVER, PROP_SCREEN_COVER, 0));

    protected override void Update(Buff buff, int remaining)
    {
        if (remaining > 0)
        {
            // The rise runs at double speed: 90 left gives 0, 75 gives 1, and the clamp holds 1
            // down to 60. From there it falls evenly, so 30 gives 0.5.
            var light = remaining > FADEOUT_TIMEOUT
                ? Math.Clamp(2 - 2 * (remaining - FADEOUT_TIMEOUT) / (float)(MAX_TIMEOUT - FADEOUT_TIMEOUT), 0, 1)
                : remaining / (float)FADEOUT_TIMEOUT;
            buff.SetProperty(PROP_SCREEN_COVER, new Color(light, light, light, light));
        }

        base.Update(buff, remaining);
    }
}

namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The nightmare ends: black, then white, then a friendly morning.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.nightmareCleared)]
public class NightmareClearedBuff : LevelClearedBuff
{
    public const int MAX_TIMEOUT = 210;
    public const int LIGHT_TIMEOUT = 90;
    public const int LIGHT_FADE_TIMEOUT = 60;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_SCREEN_COVER = new("ScreenCover");

    private const int DARK_TIME = 60;

    public NightmareClearedBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT) =>
        AddModifier(new ColorModifier(LogicLevelProps.SCREEN_COVER, PROP_SCREEN_COVER, 0));

    protected override void Update(Buff buff, int remaining)
    {
        if (remaining == LIGHT_TIMEOUT)
            Dream.SetToDream(buff.Level);
        if (remaining == LIGHT_FADE_TIMEOUT)
        {
            Global.Saves.Relock(VanillaUnlockID.dreamIsNightmare);
            buff.Level.Clear();
        }

        buff.SetProperty(PROP_SCREEN_COVER, GetCover(remaining));
        if (remaining <= 0)
            buff.Remove();
    }

    private static Color GetCover(int remaining)
    {
        if (remaining > LIGHT_TIMEOUT)
            return new Color(0, 0, 0, 1 - Math.Clamp((remaining - LIGHT_TIMEOUT) / (float)DARK_TIME - 1, 0, 1));
        if (remaining <= LIGHT_FADE_TIMEOUT)
            return new Color(1, 1, 1, Math.Clamp(remaining / (float)LIGHT_FADE_TIMEOUT, 0, 1));
        return LevelLight.Gray(1 - (remaining - LIGHT_FADE_TIMEOUT) / (float)(LIGHT_TIMEOUT - LIGHT_FADE_TIMEOUT));
    }
}

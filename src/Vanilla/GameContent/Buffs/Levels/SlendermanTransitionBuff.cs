namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The watching eyes close, it gets dark, and somebody tall breaks through the pool.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.slendermanTransition)]
public class SlendermanTransitionBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 270;
    public const int CREATE_DARKNESS_TIMEOUT = 180;
    public const int FADEOUT_TIMEOUT = 15;
    public const float LIGHT_SPEED = 0.07f;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_BACKGROUND_TINT = new("background_tint");

    private const int BOSS_COLUMN = 4;
    private const int BOSS_LANE = 2;
    private const float REVENGE_HEALTH = 1.5f;
    private static readonly Vector3 leap = new(0, 5, 0);

    public SlendermanTransitionBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
    {
        AddModifier(ColorModifier.Multiply(LogicAreaProps.BACKGROUND_TINT, PROP_BACKGROUND_TINT, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.PAUSE_DISABLED, true, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_BACKGROUND_TINT, Color.White);
    }

    protected override void Update(Buff buff, int remaining)
    {
        var level = buff.Level;
        UpdateTint(buff, remaining >= FADEOUT_TIMEOUT ? -LIGHT_SPEED : LIGHT_SPEED);
        if (remaining > CREATE_DARKNESS_TIMEOUT)
        {
            BossStaging.FadeEffects(level, VanillaEffectID.nightmareWatchingEye);
            BossStaging.FadeMusic(level);
        }
        else if (remaining == CREATE_DARKNESS_TIMEOUT)
        {
            level.Spawn(VanillaEffectID.nightmareDarkness, Vector3.Zero, null);
            BossStaging.PlayMusic(level, VanillaMusicID.nightmareBoss);
        }
        else if (remaining <= 0)
        {
            BringBoss(level);
            buff.Remove();
        }
    }

    private static void UpdateTint(Buff buff, float change)
    {
        var tint = buff.GetProperty(PROP_BACKGROUND_TINT);
        buff.SetProperty(PROP_BACKGROUND_TINT, new Color(
            Math.Clamp(tint.R + change, 0, 1), Math.Clamp(tint.G + change, 0, 1), Math.Clamp(tint.B + change, 0, 1), tint.A).Rounded);
    }

    private static void BringBoss(LevelEngine level)
    {
        var position = new Vector3(level.GetEntityColumnX(BOSS_COLUMN), 0, level.GetEntityLaneZ(BOSS_LANE));
        if (level.Spawn(VanillaBossID.slenderman, position, null) is { } boss)
        {
            boss.Velocity = leap;
            boss.PlaySound(VanillaSoundID.splashBig);
            boss.PlaySound(VanillaSoundID.glassBreakBig);
            boss.Spawn(VanillaEffectID.nightmareaperSplash, boss.Position);
            boss.ApplyBuffForBossRevenge(REVENGE_HEALTH);
        }

        level.ShakeScreen(30, 0, 30);
        level.SetProgressBarToBoss(VanillaProgressBarID.nightmare);
    }
}

namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The screen goes black, a glass appears, and out of it comes the reaper.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.nightmareaperTransition)]
public class NightmareaperTransitionBuff : CountdownBuffDefinition
{
    public const int MAX_TIMEOUT = 270;
    public const int CREATE_GLASS_TIMEOUT = 60;
    public const float BLACK_SCREEN_SPEED = 1 / 180f;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_SCREEN_COVER = new("ScreenCover");

    private const int BOSS_COLUMN = 4;
    private const int BOSS_LANE = 2;
    private const float REVENGE_HEALTH = 1.5f;

    public NightmareaperTransitionBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
    {
        AddModifier(new ColorModifier(LogicLevelProps.SCREEN_COVER, PROP_SCREEN_COVER, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.PAUSE_DISABLED, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ALL, true, 0));
    }

    protected override void Update(Buff buff, int remaining)
    {
        var level = buff.Level;
        buff.SetProperty(PROP_SCREEN_COVER, Color.Black with { A = Math.Clamp((MAX_TIMEOUT - remaining) * BLACK_SCREEN_SPEED, 0, 1) });
        if (remaining == CREATE_GLASS_TIMEOUT)
        {
            level.Spawn(VanillaEffectID.nightmareGlass, Vector3.Zero, null);
            level.PlaySound(VanillaSoundID.dialogJudge);
        }
        else if (remaining <= 0)
        {
            BringBoss(level);
            buff.Remove();
        }
    }

    private static void BringBoss(LevelEngine level)
    {
        level.PlayMusic(VanillaMusicID.nightmareBoss2);
        var position = new Vector3(level.GetEntityColumnX(BOSS_COLUMN), 0, level.GetEntityLaneZ(BOSS_LANE));
        if (level.Spawn(VanillaBossID.nightmareaper, position, null) is { } boss)
        {
            Nightmareaper.Appear(boss);
            boss.ApplyBuffForBossRevenge(REVENGE_HEALTH);
        }

        level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_CLICK_TO_STOP_WALLS, 100, 120);
    }
}

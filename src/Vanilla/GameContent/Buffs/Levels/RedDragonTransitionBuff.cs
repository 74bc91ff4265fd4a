namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Two growls from afar, then wings. The fight begins when the dragon has arrived.</summary>
[AutoBuffDefinition("red_dragon_transition")]
public class RedDragonTransitionBuff(string nsp, string name) : CountdownBuffDefinition(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    public const int MAX_TIMEOUT = 240;
    public const int ROAR_1_TIMEOUT = 180;
    public const int ROAR_2_TIMEOUT = 90;
    public const int FINISH_TIMEOUT = 0;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const float BOSS_X = -1000;
    private const float BOSS_Y = 160;
    private const float REVENGE_HEALTH = 0.8f;

    protected override void Update(Buff buff, int remaining)
    {
        var level = buff.Level;
        if (remaining > FINISH_TIMEOUT)
            BossStaging.FadeMusic(level);
        switch (remaining)
        {
            case ROAR_1_TIMEOUT: Growl(level, 10, 15); break;
            case ROAR_2_TIMEOUT: Growl(level, 15, 20); break;
            case FINISH_TIMEOUT: BringBoss(level); break;
            case < FINISH_TIMEOUT when HasArrived(level): BeginFight(buff); break;
        }
    }

    private static void Growl(LevelEngine level, float amplitude, int time)
    {
        level.ShakeScreen(amplitude, 0, time);
        level.PlaySound(VanillaSoundID.dragonGrowl);
    }

    private static void BringBoss(LevelEngine level)
    {
        level.ShakeScreen(20, 0, 30);
        if (level.Spawn(VanillaBossID.redDragon, new Vector3(BOSS_X, BOSS_Y, level.GetLawnCenterZ()), null) is not { } boss)
            return;
        RedDragon.SetAppear(boss);
        boss.ApplyBuffForBossRevenge(REVENGE_HEALTH);
    }

    private static bool HasArrived(LevelEngine level) =>
        level.EntityExists(static entity => entity.IsEntityOf(VanillaBossID.redDragon) && entity.State == VanillaBossStates.IDLE);

    private static void BeginFight(Buff buff)
    {
        var level = buff.Level;
        BossStaging.PlayMusic(level, VanillaMusicID.shipBoss);
        level.SetSubtrackWeight(0);
        level.SetProgressBarToBoss(VanillaProgressBarID.redDragon);
        buff.Remove();
    }
}

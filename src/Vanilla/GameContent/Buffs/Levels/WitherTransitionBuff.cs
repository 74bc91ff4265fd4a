/*
 * Leads from the ordinary level into the wither fight in three states. The first fades the old
 * effects and music until the timer expires, then spawns the summoners and starts the boss music.
 * The second waits, with no time limit, for a living hostile boss. The third holds a white screen
 * for a moment, then removes the buff. One timer serves the first and the last state.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Four summoners call; when their beast is there, the screen flashes.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.witherTransition)]
public class WitherTransitionBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 90;
    public const int STATE_START = 0;
    public const int STATE_SUMMONING = 1;
    public const int STATE_SUMMONED = 2;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");
    public static readonly VanillaBuffPropertyMeta<int> PROP_STATE = new("State");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_SCREEN_COVER = new("ScreenCover");

    private const float SUMMONERS_HEIGHT = 80;
    private const int FLASH_TIME = 2;

    public WitherTransitionBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(LogicLevelProps.SCREEN_COVER, PROP_SCREEN_COVER, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(MAX_TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var timer = buff.GetProperty(PROP_TIMER);
        // Runs before the states are looked at, so a state that resets the timer gets its first
        // count on the next update.
        timer?.Run();
        switch (buff.GetProperty(PROP_STATE))
        {
            case STATE_START: StartUpdate(buff, timer); break;
            case STATE_SUMMONING: SummoningUpdate(buff, timer); break;
            case STATE_SUMMONED when timer is { Expired: true }: buff.Remove(); break;
        }
    }

    private static void StartUpdate(Buff buff, FrameTimer? timer)
    {
        var level = buff.Level;
        BossStaging.FadeEffects(level, VanillaEffectID.castleTwilight);
        BossStaging.FadeMusic(level);
        // A null timer counts as not yet expired, so the fade goes on.
        if (timer is not { Expired: true })
            return;
        // Whole-number halves pick the middle: nine columns give 4, five lanes give 2.
        var x = level.GetEntityColumnX(level.GetMaxColumnCount() / 2);
        var z = level.GetEntityLaneZ(level.GetMaxLaneCount() / 2);
        level.Spawn(VanillaEffectID.witherSummoners, new Vector3(x, level.GetGroundY(x, z) + SUMMONERS_HEIGHT, z), null);
        BossStaging.PlayMusic(level, VanillaMusicID.witherBoss);
        buff.SetProperty(PROP_STATE, STATE_SUMMONING);
    }

    private static void SummoningUpdate(Buff buff, FrameTimer? timer)
    {
        var level = buff.Level;
        // Looks for any such boss on the level, not one this buff spawned itself; the summoners
        // are only an effect here.
        if (!level.EntityExists(static entity => entity.Type == EntityTypes.BOSS && entity.IsHostileEntity() && !entity.IsDead))
            return;
        level.SetProgressBarToBoss(VanillaProgressBarID.wither);
        level.ShakeScreen(30, 0, 30);
        buff.SetProperty(PROP_STATE, STATE_SUMMONED);
        buff.SetProperty(PROP_SCREEN_COVER, Color.White);
        // The timer had already run out in the first state, so without a new time the flash would
        // be gone at the next update.
        timer?.ResetTime(FLASH_TIME);
    }
}

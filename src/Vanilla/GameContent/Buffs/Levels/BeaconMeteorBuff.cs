/*
 * Drops a counted series of meteors on random cells of the level. Start fills in faction, damage,
 * count and random generator and adds the buff; the state then goes from waiting to falling. While
 * falling, PostUpdate spawns one meteor per interval through SpawnMeteor, and removes the buff
 * once the count is used up. All progress is kept in the buff's properties and none in this class,
 * so one definition can serve several showers.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A shower of meteors on random cells.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.beaconMeteor)]
public class BeaconMeteorBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public const float VELOCITY_X_MIN = -5;
    public const float VELOCITY_X_MAX = 5;
    public const float VELOCITY_Z_MIN = -5;
    public const float VELOCITY_Z_MAX = 5;
    /// <summary>
    /// Tied to START_HEIGHT and FALL_TIME: 25 * 30 = 750. Change one of the three and the others
    /// must follow, or meteors miss their cells.
    /// </summary>
    public const float VELOCITY_Y = -25;
    public const int STATE_WAIT = 0;
    public const int STATE_FALL = 1;
    public const int FALL_INTERVAL = 6;
    public const int VARIANT_DEFAULT = 0;
    public const int VARIANT_BOULDER = 1;

    public static readonly VanillaBuffPropertyMeta<float> PROP_DAMAGE = new("damage");
    public static readonly VanillaBuffPropertyMeta<int> PROP_FACTION = new("faction");
    public static readonly VanillaBuffPropertyMeta<int> PROP_COUNT = new("count");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_HSV_OFFSET = new("hsv_offset");
    public static readonly VanillaBuffPropertyMeta<int> PROP_VARIANT = new("variant");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<RandomGenerator> PROP_RNG = new("rng");
    public static readonly VanillaBuffPropertyMeta<int> PROP_STATE = new("state");

    private const int WAIT_TIME = 90;
    private const float START_HEIGHT = 750;
    private const float FALL_TIME = 30;

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        SetTimer(buff, new FrameTimer(WAIT_TIME));
        SetState(buff, STATE_WAIT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // In any other state the timer is not even run, so the shower stands still until the state
        // is set back.
        if (GetState(buff) is not (STATE_WAIT or STATE_FALL) || GetTimer(buff) is not { } timer || !timer.RunToExpired())
            return;
        // The same timer serves both states: 90 frames for the wait, then 6 between meteors.
        timer.ResetTime(FALL_INTERVAL);
        // The end of the wait only changes the state, so the first meteor comes one interval
        // later, after 90 + 6 frames.
        if (GetState(buff) == STATE_WAIT)
        {
            SetState(buff, STATE_FALL);
            return;
        }
        if (GetRNG(buff) is { } rng)
            SpawnMeteor(buff.Level, rng, GetFaction(buff), GetDamage(buff), GetHSVOffset(buff), GetVariant(buff));
        // The count drops even if no meteor was spawned, so a missing generator or a failed spawn
        // cannot keep the buff alive. As the check comes after the spawn, a count of 0 still lets
        // one meteor try to fall.
        var count = GetCount(buff) - 1;
        SetCount(buff, count);
        if (count <= 0)
            buff.Remove();
    }

    public static Buff Start(LevelEngine level, int faction, float damage, int count, int seed)
    {
        var buff = level.NewBuff<BeaconMeteorBuff>();
        SetFaction(buff, faction);
        SetDamage(buff, damage);
        SetCount(buff, count);
        // The shower has its own generator, so its cells and angles follow from the seed and the
        // size of the level.
        SetRNG(buff, new RandomGenerator(seed));
        level.AddBuff(buff);
        return buff;
    }

    /// <summary>The rest of the shower falls for others now.</summary>
    public static void TurnTo(Buff buff, int faction, float damage)
    {
        // Only the properties change, so meteors already in the air keep the faction and damage
        // they were spawned with. Count, timer and generator go on as before.
        SetFaction(buff, faction);
        SetDamage(buff, damage);
        SetHSVOffset(buff, Vector3.Zero);
        SetVariant(buff, VARIANT_DEFAULT);
    }

    public static Entity? SpawnMeteor(LevelEngine level, RandomGenerator rng, int faction, float damage, Vector3 hsvOffset, int variant)
    {
        // The four draws must keep their order, or the same seed gives another shower. They come
        // before the spawn, so a failed one uses up just as many numbers.
        var column = rng.Next(0, level.GetMaxColumnCount());
        var lane = rng.Next(0, level.GetMaxLaneCount());
        var x = rng.Next(VELOCITY_X_MIN, VELOCITY_X_MAX);
        var z = rng.Next(VELOCITY_Z_MIN, VELOCITY_Z_MAX);

        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.FACTION, faction);
        param.SetProperty(VanillaEntityProps.DAMAGE, damage);
        param.SetProperty(LogicEntityProps.HSV_OFFSET, hsvOffset);
        param.SetProperty(LogicEntityProps.VARIANT, variant);
        // Steps back from the target by 30 frames of sideways flight. With x = 5 the meteor starts
        // 150 to the left and 750 up, and at its steady velocity of (5, -25) it is back over the
        // cell's position after 30 frames.
        var start = level.GetEntityGridPosition(column, lane) + new Vector3(-x * FALL_TIME, START_HEIGHT, -z * FALL_TIME);
        // Faction, damage, colour shift and variant go in with the spawn parameters, so they are
        // known from the spawn on. If the level spawns nothing, the caller gets null.
        if (level.Spawn(VanillaProjectileID.beaconMeteor, start, null, param) is not { } meteor)
            return null;
        meteor.Velocity = new Vector3(x, VELOCITY_Y, z);
        meteor.PlaySound(VanillaSoundID.bombFalling);
        meteor.AddBuff(VanillaBuffID.Projectile.beaconMeteorNoDestroy);
        return meteor;
    }

    public static float GetDamage(Buff buff) => buff.GetProperty(PROP_DAMAGE);
    public static void SetDamage(Buff buff, float value) => buff.SetProperty(PROP_DAMAGE, value);
    public static int GetFaction(Buff buff) => buff.GetProperty(PROP_FACTION);
    public static void SetFaction(Buff buff, int value) => buff.SetProperty(PROP_FACTION, value);
    public static int GetCount(Buff buff) => buff.GetProperty(PROP_COUNT);
    public static void SetCount(Buff buff, int value) => buff.SetProperty(PROP_COUNT, value);
    public static Vector3 GetHSVOffset(Buff buff) => buff.GetProperty(PROP_HSV_OFFSET);
    public static void SetHSVOffset(Buff buff, Vector3 value) => buff.SetProperty(PROP_HSV_OFFSET, value);
    public static int GetVariant(Buff buff) => buff.GetProperty(PROP_VARIANT);
    public static void SetVariant(Buff buff, int value) => buff.SetProperty(PROP_VARIANT, value);
    public static FrameTimer? GetTimer(Buff buff) => buff.GetProperty(PROP_TIMER);
    public static void SetTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_TIMER, value);
    public static RandomGenerator? GetRNG(Buff buff) => buff.GetProperty(PROP_RNG);
    public static void SetRNG(Buff buff, RandomGenerator? value) => buff.SetProperty(PROP_RNG, value);
    public static int GetState(Buff buff) => buff.GetProperty(PROP_STATE);
    public static void SetState(Buff buff, int value) => buff.SetProperty(PROP_STATE, value);
}

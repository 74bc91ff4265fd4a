/*
 * Lets a buff shoot from its host on behalf of the faction stored in the buff, and optionally blow
 * up. PostUpdate shoots whenever the cooldown runs out, then follows one of two clocks: the
 * explosion time if it is set, otherwise the timeout. Both end in removal, but only the first in a
 * blast. HostDied handles a host that dies before that.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Carries a turret of the other side on its back.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.parabot)]
public class ParabotBuff : BuffDefinition
{
    public const int MAX_COOLDOWN = 45;
    public const int MAX_EXPLODE_TIME = 24;
    public const float RANGE = 280;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<int> PROP_COOLDOWN = new("Cooldown");
    public static readonly VanillaBuffPropertyMeta<int> PROP_FACTION = new("Faction");
    public static readonly VanillaBuffPropertyMeta<int> PROP_EXPLODE_TIME = new("ExplodeTime");

    private const float SHOT_SPEED = 10;
    private const float SHOT_DAMAGE = 20;
    private const float EXPLOSION_RADIUS = 50;
    private const float EXPLOSION_DAMAGE = 500;
    private const float INFESTED_PENALTY = 100_000_000;

    private static readonly DamageEffectList explosionEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BOTH_ARMOR_AND_BODY, VanillaDamageEffects.MUTE);

    /// <summary>
    /// Shared by all buffs of this definition, so it mustn't keep anything that belongs to one
    /// host.
    /// </summary>
    private readonly Detector detector = new ParabotDetector(RANGE);

    public ParabotBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.parabotInsected, VanillaModelID.parabotInsected);
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => HostDied(param.entity));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Starts with a full cooldown, so the first shot doesn't come at once.
        buff.SetProperty(PROP_COOLDOWN, MAX_COOLDOWN);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.CountDown(PROP_COOLDOWN) <= 0)
        {
            ShootTick(buff);
            buff.SetProperty(PROP_COOLDOWN, MAX_COOLDOWN);
        }

        if (GetExplodeTime(buff) > 0)
        {
            buff.GetInsertedModel(VanillaModelKeys.parabotInsected)?.SetAnimationBool("Exploding", true);
            // While the explosion time runs, the timeout stands still and can't remove the buff
            // before the blast.
            if (buff.CountDown(PROP_EXPLODE_TIME) > 0)
                return;
            ParabotExplode(buff);
            buff.Remove();
        }
        else if (buff.CountDown(PROP_TIMEOUT) <= 0)
        {
            buff.Remove();
        }
    }

    public void ShootTick(Buff buff)
    {
        if (buff.GetEntity() is not { } host)
            return;
        var center = host.GetCenter();
        // Searches with the faction of the buff, not of the host. The lowest score wins, so a
        // target without the buff at distance 250 beats one that has it at distance 10, since the
        // penalty outweighs any distance in range.
        if (detector.DetectEntityWithTheLeast(new DetectionParams(host, GetFaction(buff)), target => GetTargetPriority(center, target)) is not { } target)
            return;
        var shot = host.ShootProjectile(new ShootParams
        {
            projectileID = VanillaProjectileID.parabot,
            position = center,
            velocity = (target.GetCenter() - center).Normalized * SHOT_SPEED,
            soundID = VanillaSoundID.bow,
            damage = SHOT_DAMAGE,
            faction = GetFaction(buff),
            spawnParam = host.GetSpawnParams(),
        });
        // At 10 units per tick, 28 ticks cover the range of 280, so the shot ends about where
        // detection does.
        shot?.Timeout = (int)MathF.Ceiling(RANGE / SHOT_SPEED);
    }

    /// <summary>The nearest is best, but first those who carry none yet.</summary>
    public static float GetTargetPriority(Vector3 sourcePosition, Entity target) =>
        (target.GetCenter() - sourcePosition).Magnitude + (target.HasBuff<ParabotBuff>() ? INFESTED_PENALTY : 0);

    public static void ParabotExplode(Buff buff)
    {
        if (buff.GetEntity() is not { } host)
            return;
        var center = host.GetCenter();
        // Uses the buff's faction, so the blast counts as coming from the other side even though
        // the host sets it off.
        host.Explode(center, EXPLOSION_RADIUS, GetFaction(buff), EXPLOSION_DAMAGE, explosionEffects);
        Explosion.Spawn(host, center, EXPLOSION_RADIUS);
        host.PlaySound(VanillaSoundID.explosion);
        host.Level.ShakeScreen(10, 0, 15);
    }

    private static void HostDied(Entity host)
    {
        if (!host.HasBuff<ParabotBuff>())
            return;
        foreach (var buff in host.GetBuffs<ParabotBuff>())
        {
            // Death sets the blast off early only if the explosion time was already running; other
            // buffs go without one.
            if (GetExplodeTime(buff) > 0)
                ParabotExplode(buff);
        }

        // Removed together after the loop, so that the list isn't changed while it is being read.
        host.RemoveBuffs<ParabotBuff>();
    }

    public static int GetFaction(Buff buff) => buff.GetProperty(PROP_FACTION);
    public static int GetExplodeTime(Buff buff) => buff.GetProperty(PROP_EXPLODE_TIME);
}

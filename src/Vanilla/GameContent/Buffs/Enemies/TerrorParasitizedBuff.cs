/*
 * Grows a parasite inside a host and lets it out either when it is full-grown or when the host
 * dies. PROP_PARASITE_HEALTH climbs from -50 to 50, and above zero the inserted model wakes.
 * PostUpdate handles full growth and HostDied handles death; both remove the buff before calling
 * SpawnParasites, which wounds the host and passes the grown health on to the newcomers.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Something grows inside.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.terrorParasitized)]
public class TerrorParasitizedBuff : BuffDefinition
{
    /// <summary>
    /// At 1/6 per update, the way from -50 to 50 takes about 600 updates, and the parasite wakes
    /// about halfway.
    /// </summary>
    public const float HEALTH_SPEED = 1 / 6f;
    public const float MAX_PARASITE_HEALTH = 50;
    public const float DAMAGE = 100;

    public static readonly VanillaBuffPropertyMeta<float> PROP_PARASITE_HEALTH = new("ParasiteHealth");

    private static readonly DamageEffectList burstEffects = new(
        VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.SELF_DAMAGE, VanillaDamageEffects.MUTE);

    public TerrorParasitizedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.terrorParasitized, VanillaModelID.terrorParasitized);
        // The callback brings the dying entity and not the buff, so HostDied has to look for the
        // buff itself.
        AddTrigger(LogicLevelCallbacks.ENTITY_DEATH_EFFECTS, static (param, _) => HostDied(param.entity));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_PARASITE_HEALTH, -MAX_PARASITE_HEALTH);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } host)
            return;
        var health = buff.GetProperty(PROP_PARASITE_HEALTH) + HEALTH_SPEED;
        buff.SetProperty(PROP_PARASITE_HEALTH, health);
        buff.GetInsertedModel(VanillaModelKeys.terrorParasitized)?.SetAnimationBool("Awake", health > 0);
        if (health < MAX_PARASITE_HEALTH)
            return;
        // Gone before it bursts: the burst can kill the host, whose death would let them out twice.
        buff.Remove();
        SpawnParasites(host, health);
    }

    private static void HostDied(Entity host)
    {
        if (!host.HasBuff<TerrorParasitizedBuff>())
            return;
        foreach (var buff in host.GetBuffs<TerrorParasitizedBuff>())
        {
            var health = buff.GetProperty(PROP_PARASITE_HEALTH);
            buff.Remove();
            // A parasite that has not yet woken, at zero or below, dies with its host.
            if (health > 0)
                SpawnParasites(host, health);
        }
    }

    /// <summary>
    /// Expects the caller to have removed the buff already, since the damage dealt here can kill
    /// the host and set off HostDied.
    /// </summary>
    public static void SpawnParasites(Entity host, float health)
    {
        host.TakeDamage(DAMAGE, burstEffects, host);
        // The level decides how many come out. Each gets the whole health, not a share of it, and
        // a failed spawn is passed over.
        for (var i = host.Level.GetParasitizedTerrorCount(); i > 0; i--)
            host.SpawnWithParams(VanillaEnemyID.parasiteTerror, host.GetCenter())?.Health = health;
        host.PlaySound(VanillaSoundID.bloody);
        host.EmitBlood();
    }
}

/*
 * Plants a ParabotBuff on whoever a parabot hits, marked with the parabot's faction and a timeout
 * of 180.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Climbs into whoever it hits.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.parabot)]
public class Parabot : EntityBehaviourDefinition
{
    public const int MAX_TIMEOUT = 180;

    public Parabot(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var (parabot, host) = (param.hit.Projectile, param.hit.Other);
        // Shield is filled in by UnitCollide when a shield took the hit; the parabot then gets no
        // hold on the host.
        if (!parabot.HasBehaviour(this) || param.hit.Shield is not null)
            return;
        // A second parabot does not stack. It reuses the buff, renews the timeout and puts its own
        // faction in place of the earlier one.
        var buff = host.GetFirstBuff<ParabotBuff>() ?? host.AddBuff<ParabotBuff>();
        buff.SetProperty(ParabotBuff.PROP_FACTION, parabot.GetFaction());
        buff.SetProperty(ParabotBuff.PROP_TIMEOUT, MAX_TIMEOUT);
    }
}

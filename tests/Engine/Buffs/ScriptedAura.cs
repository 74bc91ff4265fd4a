/*
 * Passes the calls of an aura definition on to delegates that a test sets. They are read at each
 * call, so a test can exchange them while the aura is running; a hook left null does nothing.
 */
namespace Lumo.Engine.Tests.Buffs;

/// <summary>An aura whose targets the test names.</summary>
public class ScriptedAura(string buff, int interval = 1) : AuraEffectDefinition(new NamespaceID("test", buff), interval)
{
    /// <summary>
    /// Names nobody by default, which suits tests that need only the hooks.
    /// </summary>
    public Func<AuraEffect, IEnumerable<IBuffTarget>> Targets { get; set; } = _ => [];
    public Action<AuraEffect>? Added { get; set; }
    public Action<AuraEffect>? Removed { get; set; }
    public Action<AuraEffect, IBuffTarget, Buff>? BuffUpdated { get; set; }

    public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results) => results.AddRange(Targets(auraEffect));
    public override void PostAdd(AuraEffect auraEffect) => Added?.Invoke(auraEffect);
    public override void PostRemove(AuraEffect auraEffect) => Removed?.Invoke(auraEffect);
    public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff) => BuffUpdated?.Invoke(effect, target, buff);
}

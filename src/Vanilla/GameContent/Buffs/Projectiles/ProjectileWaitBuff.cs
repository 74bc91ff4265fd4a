/*
 * Sets the projectile's velocity dampening to one on each axis until a countdown ends. The giver
 * writes the timeout, as nothing here does.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Projectiles;

/// <summary>Hangs in the air for a moment, then flies on.</summary>
[AutoBuffDefinition(VanillaBuffNames.Projectile.projectileWait)]
public class ProjectileWaitBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public ProjectileWaitBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, Vector3.One, Priorities.LATE));

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // A count of exactly 0 still waits; only below zero does it end.
        if (buff.CountDown(PROP_TIMEOUT) < 0)
            buff.Remove();
    }
}

/*
 * Keeps a projectile's fire as a HellfireIgnitedBuff. Ignite adds or curses the buff, and Update
 * reads the buffs back, removes those that water puts out and passes the resulting state to
 * ShowIgnited, which a subclass supplies.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Burns once a hellfire has touched it. Water puts out any fire but a cursed one.</summary>
public abstract class IgnitedProjectile(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IHellfireIgniteBehaviour
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        using var lease = ListPool<Buff>.Rent(out var ignitedBuffBuffer);
        entity.GetBuffs<HellfireIgnitedBuff>(ignitedBuffBuffer);
        var inWater = ignitedBuffBuffer.Count > 0 && entity.IsInWater();
        var state = 0;
        for (var i = ignitedBuffBuffer.Count - 1; i >= 0; i--)
        {
            var buff = ignitedBuffBuffer[i];
            // A cursed buff wins in whatever order the buffs come, since a plain one can only
            // raise 0 to 1. A plain buff removed in water adds nothing, so the fire stops showing
            // in the same update.
            if (HellfireIgnitedBuff.GetCursed(buff))
                state = 2;
            else if (inWater)
                buff.Remove();
            else
                state = Math.Max(state, 1);
        }
        ShowIgnited(entity, state);
    }

    public void Ignite(Entity entity, Entity hellfire, bool cursed)
    {
        // A burning projectile keeps its one buff instead of stacking more. Plain fire can become
        // cursed, but a later plain ignition does not lift the curse.
        var buff = entity.GetFirstBuff<HellfireIgnitedBuff>() ?? entity.AddBuff<HellfireIgnitedBuff>();
        if (cursed && !HellfireIgnitedBuff.GetCursed(buff))
            HellfireIgnitedBuff.Curse(buff);
    }

    /// <summary>0 for none, 1 for fire, 2 for cursed fire.</summary>
    protected abstract void ShowIgnited(Entity entity, int state);
}

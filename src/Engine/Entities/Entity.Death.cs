namespace Lumo.Engine.Entities;

public partial class Entity
{
    private DeathInfo? lethalDeathInfo;

    /// <summary>A dead entity stays in the level and is updated until somebody removes it.</summary>
    public bool IsDead { get; private set; }

    /// <summary>The death that killed it.</summary>
    public DeathInfo? GetLethalDeathInfo() => lethalDeathInfo;

    public void Die(Entity? source = null, DamageResultValues? damage = null) => Die(new DamageEffectList(), source, damage);

    public void Die(DamageEffectList effects, Entity? source, DamageResultValues? damage = null) =>
        Die(effects, source is null ? null : new EntitySourceReference(source), damage);

    public void Die(DamageEffectList effects, ILevelSourceReference? source, DamageResultValues? damage = null) =>
        Die(new DeathInfo(this, effects, source, damage));

    public void Die(DeathInfo info)
    {
        if (IsDead || !PreDeath(info))
            return;
        IsDead = true;
        lethalDeathInfo = info;
        PostDeath(info);
    }

    /// <summary>Asks the behaviours and triggers whether the entity may die.</summary>
    public bool PreDeath(DeathInfo info)
    {
        var result = CallbackResult.Rent(true);
        Definition.PreDeath(this, info, result);
        if (!result.IsBreakRequested)
        {
            var param = new LevelCallbacks.EntityDeathParams(this, info);
            Level.Triggers.RunCallbackWithResultFiltered(LevelCallbacks.PRE_ENTITY_DEATH, param, result, typeFilter);
        }
        var mayDie = result.GetValue<bool>();
        result.GiveBack();
        return mayDie;
    }

    public void PostDeath(DeathInfo info)
    {
        Definition.PostDeath(this, info);
        Level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_ENTITY_DEATH, new LevelCallbacks.EntityDeathParams(this, info), typeFilter);
    }

    /// <summary>Makes a dead entity live again, with the health it has.</summary>
    public void Revive()
    {
        if (!IsDead)
            return;
        lethalDeathInfo = null;
        IsDead = false;
        Level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_ENTITY_REVIVE, new EntityCallbackParams(this), typeFilter);
    }
}

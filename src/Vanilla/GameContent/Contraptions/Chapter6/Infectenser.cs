namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Plants small machines on enemies. Evoked, all of them go off.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.infectenser)]
public class Infectenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int MAX_EXPLOSION_TIMEOUT = 24;

    private static readonly Func<Entity, bool> isInfected = static entity => entity.HasBuff<ParabotBuff>();

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!entity.IsEvoked())
            ShootTick(entity);
    }

    public override Entity? Shoot(Entity entity)
    {
        var projectile = base.Shoot(entity);
        // A shot that stands still keeps its own time.
        if (projectile is not null && entity.GetShotVelocity().Magnitude is > 0 and var speed)
            projectile.Timeout = (int)MathF.Ceiling(entity.GetRange() / speed);
        return projectile;
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        var armed = false;
        foreach (var host in entity.Level.FindEntities(isInfected))
        {
            foreach (var buff in host.GetBuffs<ParabotBuff>())
            {
                if (buff.GetProperty(ParabotBuff.PROP_FACTION) != entity.GetFaction())
                    continue;
                buff.SetProperty(ParabotBuff.PROP_EXPLODE_TIME, MAX_EXPLOSION_TIMEOUT);
                armed = true;
            }
        }
        if (armed)
            entity.PlaySound(VanillaSoundID.parabotTick);
    }
}

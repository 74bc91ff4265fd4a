namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Rises up the beam and shrinks. Shot down in time, the thief drops it.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.stolenByUFO)]
public class StolenByUFOBuff(string nsp, string name) : UFOBeamBuff(nsp, name, StolenByUFOBuff.PROP_SCALE)
{
    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_UFO = new("ufo");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE = new("scale");

    private const int TIME = 60;
    private const float KEPT_SPEED = 0.8f;
    private const float PULL = 0.4f;

    private static readonly DamageEffectList abductionEffects = new(
        VanillaDamageEffects.INSTA_KILL, VanillaDamageEffects.NO_DEATH_EFFECTS, VanillaDamageEffects.REMOVE_ON_DEATH);

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIME));
        buff.SetProperty(PROP_SCALE, Vector3.One);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity)
            return;
        if (GetUFO(buff)?.GetEntity(buff.Level) is not { } ufo || !ufo.ExistsAndAlive())
        {
            entity.DestroyConflictGridEntitiesOnLand();
            buff.Remove();
            return;
        }

        var pull = ufo.Position.Y >= entity.Position.Y ? PULL : -PULL;
        entity.Velocity = entity.Velocity with { Y = entity.Velocity.Y * KEPT_SPEED + pull };
        if (buff.GetProperty(PROP_TIMER) is { } timer)
        {
            timer.Run();
            buff.SetProperty(PROP_SCALE, Vector3.One * timer.GetTimeoutPercentage());
            if (!timer.Expired)
                return;
        }

        buff.Remove();
        if (entity.Level.IsIZombie())
        {
            entity.Die(abductionEffects, ufo);
            return;
        }

        entity.Remove();
        UFOBehaviourGreen.SetStolenEntityID(ufo, entity.GetDefinitionID());
    }

    public static EntityID? GetUFO(Buff buff) => buff.GetProperty(PROP_UFO);
    public static void SetUFO(Buff buff, EntityID? value) => buff.SetProperty(PROP_UFO, value);
}

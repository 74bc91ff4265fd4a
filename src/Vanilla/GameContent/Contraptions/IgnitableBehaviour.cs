/*
 * Waits until the ignited field is set, then runs the fuse timer from UpdateAI. Ignite, called by
 * the evoke and trigger behaviours, sets that field; Init must have stored the timer before. At
 * the end BehaviourExplode does the blast and the entity is removed.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>A fuse. Once lit it burns down, the contraption swells, and then it explodes the way its other behaviours say.</summary>
[AutoEntityBehaviourDefinition("ignitable")]
public class IgnitableBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_IGNITED = new("ignited");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EXPLOSION_TIMER = new("explosion_timer");

    private const int FUSE_TIME = 30;
    private const int SWELL_TIME = 5;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetExplosionTimer(entity, new FrameTimer(FUSE_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!IsIgnited(entity) || GetExplosionTimer(entity) is not { } timer)
            return;
        // Attack speed drives the fuse, so a faster contraption explodes sooner.
        timer.Run(entity.GetAttackSpeed());
        // In the last frames the size grows from 1 towards 2: frame 4 gives 1.2, frame 1 gives 1.8
        // and frame 0 gives 2. The clamp keeps it from passing 2.
        if (timer.Frame < SWELL_TIME)
            entity.SetDisplayScale(Vector3.One * (2 - Math.Clamp(timer.Frame / (float)SWELL_TIME, 0, 1)));
        if (!timer.Expired)
            return;
        // The explosion needs the entity's range and damage, so it must come before the removal.
        entity.BehaviourExplode(entity.GetRange(), entity.GetDamage());
        entity.Remove();
    }

    /// <summary>
    /// Does not touch the timer, which is still full because it runs only while lit. A second call
    /// would repeat the sound and add the buff again, so callers check first.
    /// </summary>
    public static void Ignite(Entity entity)
    {
        SetIgnited(entity, true);
        entity.PlaySound(VanillaSoundID.fuse);
        entity.AddBuff(VanillaBuffID.Contraption.tntIgnited);
    }

    public static bool IsIgnited(Entity entity) => entity.GetBehaviourField(PROP_IGNITED);
    public static void SetIgnited(Entity entity, bool value) => entity.SetBehaviourField(PROP_IGNITED, value);
    public static FrameTimer? GetExplosionTimer(Entity entity) => entity.GetBehaviourField(PROP_EXPLOSION_TIMER);
    public static void SetExplosionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_EXPLOSION_TIMER, timer);
}

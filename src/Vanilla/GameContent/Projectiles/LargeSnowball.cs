/*
 * Drives the snowball from one stored number, its scale. Init sets it to the minimum, Update
 * raises it and derives size, shadow and damage from it, and Ignite lowers it until a cobble takes
 * the ball's place. The trigger set in the constructor only adds a grinding sound when a snowball
 * kills somebody.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Rolls, grows, and hits the harder for it. Fire melts it down to the stone inside.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.largeSnowball)]
public class LargeSnowball : EntityBehaviourDefinition, IHellfireIgniteBehaviour
{
    public const float MIN_SCALE = 1;
    public const float MAX_SCALE = 10;
    /// <summary>
    /// Growth for each update, so going from scale 1 to 10 takes about 90 updates without fire.
    /// </summary>
    public const float SCALE_SPEED = 0.1f;
    public const float IGNITE_SCALE_REDUCTION = 0.2f;
    public static readonly VanillaEntityPropertyMeta<float> PROP_SNOWBALL_SCALE = new("SnowballScale");

    private const float DAMAGE_PER_SCALE = 300;
    private const float COBBLE_DAMAGE = 10;

    public LargeSnowball(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, PostEntityTakeDamage);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetSnowballScale(entity, MIN_SCALE);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.Velocity += entity.Velocity.Normalized / 3;
        // Growth is stored first and everything below is set from the same value, so size and
        // damage cannot drift apart.
        var scale = Math.Clamp(GetSnowballScale(entity) + SCALE_SPEED, MIN_SCALE, MAX_SCALE);
        SetSnowballScale(entity, scale);
        entity.RenderRotation += new Vector3(0, 0, -2.5f * entity.Velocity.X);
        entity.SetScale(new Vector3(scale, scale, 1));
        entity.SetDisplayScale(new Vector3(scale, scale, 1));
        entity.SetShadowScale(new Vector3(scale, scale, 1) * 0.5f);
        // Damage counts from MIN_SCALE: scale 1 deals 0, scale 2 deals 300 and scale 10 deals
        // 2700. It is overwritten on every update, so damage set elsewhere does not last.
        entity.SetDamage(MathF.Max(0, (scale - MIN_SCALE) * DAMAGE_PER_SCALE));
    }

    public void Ignite(Entity entity, Entity hellfire, bool cursed)
    {
        // Plain fire takes 0.2 and cursed fire 0.4. A ball at 1.3 survives plain fire at 1.1, but
        // cursed fire brings it to 0.9 and melts it.
        var scale = GetSnowballScale(entity) - IGNITE_SCALE_REDUCTION * (cursed ? 2 : 1);
        SetSnowballScale(entity, scale);
        if (scale >= MIN_SCALE)
            return;
        var param = entity.GetSpawnParams();
        // A fixed damage, so the cobble hits equally hard however large the ball had grown.
        param.SetProperty(VanillaEntityProps.DAMAGE, COBBLE_DAMAGE);
        var level = entity.Level;
        // The cobble is credited to the snowball's own spawner, or to nobody if that reference is
        // not an entity. It takes over the ball's velocity only if the spawn succeeded.
        level.Spawn(VanillaProjectileID.cobble, entity.Position, (entity.SpawnerReference as EntitySourceReference)?.GetEntity(level), param)
            ?.Velocity = entity.Velocity;
        entity.Remove();
    }

    private void PostEntityTakeDamage(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        // Only a fatal blow to the body counts, and the source must still lead to an entity in the
        // level, since the sound is played from the snowball.
        if (param.output.BodyResult is { Fatal: true, Source: EntitySourceReference source }
            && source.GetEntity(param.output.Entity.Level) is { } snowball && snowball.IsEntityOf(VanillaProjectileID.largeSnowball))
            snowball.PlaySound(VanillaSoundID.grind);
    }

    public static float GetSnowballScale(Entity entity) => entity.GetBehaviourField(PROP_SNOWBALL_SCALE);
    public static void SetSnowballScale(Entity entity, float value) => entity.SetBehaviourField(PROP_SNOWBALL_SCALE, value);
}

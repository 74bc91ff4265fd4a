/*
 * Burns a fuse that kills the entity when it runs out. UpdateLogic advances the fuse, plays its
 * sounds and makes the entity die by its own hand; DeathEffects sets off the blast and removes the
 * entity, without asking for the cause of death. The glow goes from GetFuseColor through
 * PROP_COLOR_OFFSET into the colour modifier. The blast itself is Berserker.Explode with more
 * damage and its own effects.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Brings its own bed, and a ten-second fuse.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.bedserker)]
public class Bedserker : AIEntityBehaviour, IDeathEffectsBehaviour
{
    public const int EXPLOSION_TIMEOUT = 300;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EXPLOSION_TIMER = new("ExplosionTimer");
    public static readonly VanillaEntityPropertyMeta<Color> PROP_COLOR_OFFSET = new("ColorOffset");

    private const int FUSE_SOUND_FRAME = 30;
    private const int TICK_SOUND_FRAME = 20;
    private const int FLASH_TIME = 30;
    /// <summary>
    /// A damage of 10 makes a blast of 180.
    /// </summary>
    private const float DAMAGE_FACTOR = 18;
    private const float SHAKE = 20;
    private const int SHAKE_TIME = 30;

    private static readonly DamageEffectList fuseEffects = new(VanillaDamageEffects.NO_NEUTRALIZE);
    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION,
        VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN,
        VanillaDamageEffects.MUTE,
        VanillaDamageEffects.BYPASS_BOSS_ARMOR);

    public Bedserker(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetExplosionTimer(entity, new FrameTimer(EXPLOSION_TIMEOUT));
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (entity.IsDead)
            return;
        // Written even without a fuse, so that a removed timer leaves no glow behind.
        var color = default(Color);
        if (GetExplosionTimer(entity) is { } fuse)
        {
            fuse.Run();
            if (fuse.PassedFrame(FUSE_SOUND_FRAME))
                entity.PlaySound(VanillaSoundID.fuse);
            if (fuse.PassedFrame(TICK_SOUND_FRAME))
                entity.PlaySound(VanillaSoundID.parabotTick);
            if (fuse.Expired)
                entity.Die(fuseEffects, entity);
            color = GetFuseColor(fuse);
        }

        entity.SetBehaviourField(PROP_COLOR_OFFSET, color);
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        // Nobody's side: everybody gets it.
        Berserker.Explode(entity, entity.GetDamage() * DAMAGE_FACTOR, blastEffects, VanillaFactions.NEUTRAL);
        entity.Level.ShakeScreen(SHAKE, 0, SHAKE_TIME);
        // Comes last, since the blast reads the entity's centre, scale and range.
        entity.Remove();
    }

    // A red glow that beats faster and faster, and white flashes in the last second.
    private static Color GetFuseColor(FrameTimer fuse)
    {
        var left = fuse.Frame;
        // Two frames white, two red: 29 and 28 flash, 27 and 26 don't.
        if (left <= FLASH_TIME && left % 4 is 0 or 1)
            return Color.White;
        // Goes from 0 to 5 over the fuse. Its cube is the angle of the cosine, so the beats crowd
        // together towards the end, while the opacity swings between 0 and 0.5. At 150 of 300
        // left, burnt is 2.5, the cube 15.6 and the opacity about 0.5.
        var burnt = (fuse.MaxFrame - left) / (fuse.MaxFrame / 5f);
        return new Color(1, 0, 0, (1 - MathF.Cos(burnt * burnt * burnt)) * 0.25f);
    }

    public static FrameTimer? GetExplosionTimer(Entity entity) => entity.GetBehaviourField(PROP_EXPLOSION_TIMER);
    public static void SetExplosionTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_EXPLOSION_TIMER, value);
}

/*
 * Stings what is on the spikes at intervals, and by default far faster while evoked. UpdateAI
 * chooses between AttackUpdate and EvokedUpdate by the evoked flag. OnEvoke sets that flag and
 * gives the attack timer its evoked time; EvokedUpdate gives back the normal time and clears the
 * flag when the evocation timer runs out. Both updates share the one attack timer, so its time
 * must change together with the flag. Subclasses tune times and particles through the virtual
 * properties.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Hurts whoever walks over it and wrecks what rolls over it. Evoked, it pulls the whole lane in.</summary>
public abstract class SpikesBehaviour(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    [EntityPropertyRegistry("spikes")]
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_ATTACK_TIMER = new("AttackTimer");
    [EntityPropertyRegistry("spikes")]
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");

    private const float PULL_SPEED = 10;
    private const int PARTICLES_PER_TICK = 5;

    private static readonly DamageEffectList spikeEffects = new(VanillaDamageEffects.GROUND_SPIKES);
    private static readonly DamageEffectList crushEffects = new(VanillaDamageEffects.GRIND);

    private readonly Detector detector = new SpikeBlockDetector(false);
    private readonly Detector detectorEvoked = new SpikeBlockDetector(true) { canDetectInvisible = true };

    public virtual int AttackCooldown => 30;
    public virtual int EvocationDuration => 120;
    public virtual int EvocationAttackCooldown => 4;
    public virtual int DetectInterval => 4;
    public virtual NamespaceID SpikeParticleID => VanillaEffectID.spikeParticles;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetAttackTimer(entity, new FrameTimer(AttackCooldown) { Frame = 1 });
        SetEvocationTimer(entity, new FrameTimer(EvocationDuration));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        else
            AttackUpdate(entity);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        GetEvocationTimer(entity)?.ResetTime(EvocationDuration);
        // With the default values this is 4 frames against 30, so at an attack speed of 1 about 30
        // stings fit into the 120 frames.
        GetAttackTimer(entity)?.ResetTime(EvocationAttackCooldown);
    }

    private void AttackUpdate(Entity entity)
    {
        // The timer is reset only after a hit, so while nobody is there the detector is asked
        // again at every DetectInterval, not after a whole cooldown.
        if (!GetAttackTimer(entity).RunToExpiredAndNotNull(entity.GetAttackSpeed()) || !entity.IsTimeInterval(DetectInterval))
            return;
        using var lease = ListPool<IEntityCollider>.Rent(out var detectBuffer);
        detector.DetectMultiple(entity, detectBuffer);
        if (detectBuffer.Count == 0)
            return;
        foreach (var collider in detectBuffer)
        {
            Sting(entity, collider);
            // What the spikes destroy costs them crush damage, once for each such collider.
            if (collider.TryDestroyBySpikes(entity))
                TakeCrushDamage(entity, collider.Entity);
        }
        entity.TriggerAnimation("Attack");
        GetAttackTimer(entity)?.Reset();
    }

    private void EvokedUpdate(Entity entity)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var detectBuffer);
        // Detection runs every tick here, because pulling needs the targets even between stings.
        detectorEvoked.DetectMultiple(entity, detectBuffer);
        if (GetAttackTimer(entity) is { } timer && timer.RunToExpired(entity.GetAttackSpeed()))
        {
            timer.Reset();
            foreach (var collider in detectBuffer)
                Sting(entity, collider);
            entity.TriggerAnimation("Attack");
        }

        foreach (var collider in detectBuffer)
        {
            // Normalizing makes the step 10 units long whatever the distance. Other types are
            // stung but stay put.
            if (collider.Entity is { Type: EntityTypes.ENEMY } enemy)
                enemy.Position += (entity.Position - enemy.Position).Normalized * PULL_SPEED;
        }
        SpawnParticles(entity);

        // Attack speed is left out, so it hastens the stings but does not shorten the evocation.
        if (!GetEvocationTimer(entity).RunToExpiredAndNotNull())
            return;
        // Without this the normal attack would keep the evoked pace.
        GetAttackTimer(entity)?.ResetTime(AttackCooldown);
        entity.SetEvoked(false);
    }

    private static void Sting(Entity entity, IEntityCollider collider) => collider.TakeDamage(entity.GetDamage(), spikeEffects, entity);

    private static void TakeCrushDamage(Entity entity, Entity source)
    {
        // The sound is kept for a blow that is fatal to the spikes; without a body result there is
        // none.
        if (entity.TakeDamage(entity.GetTakenCrushDamage(), crushEffects, source).BodyResult?.Fatal == true)
            entity.PlaySound(VanillaSoundID.smash);
    }

    private void SpawnParticles(Entity entity)
    {
        var level = entity.Level;
        // A quarter of a cell stays free at both ends of the lane: 20 units if a cell is 80 wide.
        var margin = level.GetGridWidth() * 0.25f;
        for (var i = 0; i < PARTICLES_PER_TICK; i++)
        {
            var x = entity.RNG.Next(level.GetGridLeftX() + margin, level.GetGridRightX() - margin);
            entity.Spawn(SpikeParticleID, new Vector3(x, level.GetGroundY(x, entity.Position.Z), entity.Position.Z));
        }
    }

    public static FrameTimer? GetAttackTimer(Entity entity) => entity.GetBehaviourField(PROP_ATTACK_TIMER);
    public static void SetAttackTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_ATTACK_TIMER, timer);
    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_EVOCATION_TIMER, timer);
}

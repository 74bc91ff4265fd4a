/*
 * Shoots at range, breathes fire at close targets and throws a javelin when evoked. UpdateAI
 * chooses between ShootTick and EvokedUpdate, which steps through a fixed timetable counted in
 * EvocationTime. FireBreathUpdate is called from UpdateLogic instead, so the breath works in both
 * modes. The breath is an entity of its own, remembered by ID, and State says whether it should be
 * burning.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Shoots far and breathes fire near. Evoked, it throws one javelin that few survive.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.totenser)]
public class Totenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int STATE_IDLE = 0;
    public const int STATE_FIRE_BREATH = 10000;
    public const int FIRE_DETECT_INTERVAL = 7;
    /// <summary>
    /// This and the next three are points on one count that starts at evocation: the hatch opens at
    /// 1, the javelin flies at 30, the hatch closes at 45 and all ends at 48. A step placed after
    /// the end would not be reached.
    /// </summary>
    public const int HATCH_OPEN_TIME = 1;
    public const int THROW_JAVELIN_TIME = 30;
    public const int HATCH_CLOSE_TIME = 45;
    public const int MAX_EVOCATION_TIME = 48;

    public static readonly NamespaceID ID = VanillaContraptionID.totenser;
    public static readonly VanillaEntityPropertyMeta<int> PROP_EVOCATION_TIME = new("EvocationTime");
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_FIRE_BREATH = new("FireBreath");

    private const float JAVELIN_DAMAGE = 1800;
    private const float JAVELIN_SPEED = 33;

    private readonly Detector fireBreathDetector = new FireBreathDetector(VanillaEffectID.fireBreath);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        else
            ShootTick(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        FireBreathUpdate(entity);
        entity.SetAnimationFloat("SpearSpeed", entity.IsAIFrozen() ? 0 : 1);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        entity.TriggerAnimation("Throw");
        SetEvocationTime(entity, 0);
    }

    private static void EvokedUpdate(Entity entity)
    {
        // Counted up before the comparisons, so the first evoked update sees 1, not 0.
        var time = GetEvocationTime(entity) + 1;
        if (time is HATCH_OPEN_TIME or HATCH_CLOSE_TIME)
            entity.PlaySound(VanillaSoundID.stoneHatch);
        if (time == THROW_JAVELIN_TIME)
            ThrowJavelin(entity);
        if (time >= MAX_EVOCATION_TIME)
        {
            entity.SetEvoked(false);
            time = 0;
        }
        SetEvocationTime(entity, time);
    }

    private static void ThrowJavelin(Entity entity)
    {
        var param = entity.GetShootParams();
        param.projectileID = VanillaProjectileID.poisonJavelin;
        // Multiplying by the facing puts the start in front of the entity whichever way it looks.
        param.position = entity.Position + new Vector3(80 * entity.GetFacingX(), 80, 0);
        param.velocity = entity.GetFacingDirection() * JAVELIN_SPEED;
        // A fixed value: the entity's own damage does not change it, unlike that of the fire
        // breath.
        param.damage = JAVELIN_DAMAGE;
        param.soundID = VanillaSoundID.fling;
        entity.ShootProjectile(param);
        entity.PlaySound(VanillaSoundID.poisonCast);
    }

    private void FireBreathUpdate(Entity entity)
    {
        // The state holds between checks, so freezing or losing the target puts the fire out at
        // the next interval, not at once.
        if (entity.IsTimeInterval(FIRE_DETECT_INTERVAL))
            entity.State = !entity.IsAIFrozen() && fireBreathDetector.DetectExists(entity) ? STATE_FIRE_BREATH : STATE_IDLE;

        var breath = GetFireBreath(entity)?.GetEntity(entity.Level);
        if (entity.State != STATE_FIRE_BREATH)
        {
            // The breath is detached here, not removed. Forgetting its ID makes the next breath
            // spawn a new effect.
            breath?.SetParent(null);
            if (GetFireBreath(entity) is not null)
                SetFireBreath(entity, null);
            return;
        }

        var position = entity.Position + new Vector3(0, 5, 0);
        // True both when there was no breath yet and when the remembered one has been removed.
        if (breath is not { Removed: false })
        {
            breath = entity.Spawn(VanillaEffectID.fireBreath, position);
            breath?.SetParent(entity);
            // A failed spawn stores null, so the next update in this state tries again.
            SetFireBreath(entity, breath is null ? null : new EntityID(breath));
        }
        if (breath is null)
            return;
        // Two thirds of the entity's damage, so 30 gives 20. Damage, flip, position and faction
        // are copied on each update so that the breath follows later changes of its owner.
        breath.SetDamage(2 * entity.GetDamage() / 3);
        breath.SetFlipX(entity.IsFlipX());
        breath.Position = position;
        breath.SetFaction(entity.GetFaction());
    }

    public static int GetEvocationTime(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIME);
    public static void SetEvocationTime(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIME, value);
    public static EntityID? GetFireBreath(Entity entity) => entity.GetBehaviourField(ID, PROP_FIRE_BREATH);
    public static void SetFireBreath(Entity entity, EntityID? value) => entity.SetBehaviourField(ID, PROP_FIRE_BREATH, value);
}

/*
 * Runs a beam through three phases: for 30 ticks it is a thin line, then it widens and deals
 * damage on each update, and in its last 15 ticks it collapses. The start is timed by the entity's
 * age and the end by its timeout. Each phase only writes the size multiplier, which modifiers
 * apply to display scale and size alike, so the two change together. The beam is removed when its
 * parent is dead or has its AI frozen.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Aims for a second, burns in all colours, and collapses.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.masterSpark)]
public class MasterSpark : EntityBehaviourDefinition
{
    public const int EXPAND_TIME = 30;
    public const int SHRINK_TIME = 15;
    public const float HUE_SPEED = 10;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_SOUND_PLAYED = new("sound_played");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SIZE_MULTIPLIER = new("size_multiplier");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_HSV_OFFSET = new("hsv_offset");

    /// <summary>
    /// Full length along X and a hundredth of the other two sizes.
    /// </summary>
    private static readonly Vector3 aimingSize = new(1, 0.01f, 0.01f);

    /// <summary>
    /// One detector serves all beams of this behaviour; what belongs to a single beam is kept in
    /// its fields.
    /// </summary>
    private readonly Detector detector = new CollisionDetector(true);

    public MasterSpark(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.HSV_OFFSET, NumberOperator.Add, PROP_HSV_OFFSET, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.kazuriLaser);
        // Set before the first Update, so that the beam doesn't show up with another size.
        SetSizeMultiplier(entity, aimingSize);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.Parent.ExistsAndAlive() || entity.Parent.IsAIFrozen())
        {
            entity.Remove();
            return;
        }
        SetHSVOffset(entity, GetHSVOffset(entity) + new Vector3(HUE_SPEED, 0, 0));
        // Aiming is tested first, so a beam in its first 30 ticks neither collapses nor burns,
        // whatever its timeout.
        if (entity.GetEntityTime() < EXPAND_TIME)
            SetSizeMultiplier(entity, aimingSize);
        else if (IsShrinking(entity))
            SetSizeMultiplier(entity, Vector3.Lerp(GetSizeMultiplier(entity), Vector3.Right, entity.Timeout / (float)SHRINK_TIME));
        else
            Burn(entity);
    }

    /// <summary>
    /// A timeout of 14 is the first to shrink; at 15 the beam still burns.
    /// </summary>
    public static bool IsShrinking(Entity entity) => entity.Timeout < SHRINK_TIME;

    private void Burn(Entity entity)
    {
        // Burn runs on each update of the middle phase, and the field keeps the sound to the first
        // of them.
        if (!IsSoundPlayed(entity))
        {
            entity.PlaySound(VanillaSoundID.masterSpark);
            SetSoundPlayed(entity, true);
        }
        entity.Level.ShakeScreen(1, 0, 15);
        // Starts from the present multiplier, so the beam widens from the aiming line over several
        // updates.
        SetSizeMultiplier(entity, Ticks.SmoothDamp(GetSizeMultiplier(entity), Vector3.One, 0.75f));

        using var lease = ListPool<IEntityCollider>.Rent(out var detected);
        detector.DetectMultiple(entity, detected);
        // An entity without damage effects gets an empty list, and one list serves all hits of
        // this update.
        var effects = new DamageEffectList(entity.GetDamageEffects() ?? []);
        // Damage goes to colliders, so an entity caught with two of them is hit through both;
        // Distinct only drops a collider that was found twice.
        foreach (var collider in detected.Distinct().ToArray())
            collider.TakeDamage(entity.GetDamage(), effects, entity);
    }

    public static bool IsSoundPlayed(Entity entity) => entity.GetBehaviourField(PROP_SOUND_PLAYED);
    public static void SetSoundPlayed(Entity entity, bool value) => entity.SetBehaviourField(PROP_SOUND_PLAYED, value);
    public static Vector3 GetSizeMultiplier(Entity entity) => entity.GetBehaviourField(PROP_SIZE_MULTIPLIER);
    public static void SetSizeMultiplier(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_SIZE_MULTIPLIER, value);
    public static Vector3 GetHSVOffset(Entity entity) => entity.GetBehaviourField(PROP_HSV_OFFSET);
    public static void SetHSVOffset(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_HSV_OFFSET, value);
}

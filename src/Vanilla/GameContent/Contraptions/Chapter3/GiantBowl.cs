/*
 * Collects points up to five and spawns one starshard for each when it dies. Points come from
 * ProductionUpdate, which runs a timer in UpdateAI, and from evocation; both add them through
 * AddPointCount. UpdateAI also advances two angles for the display, and UpdateLogic passes these,
 * the count and a glow to the model and the colour modifier.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

/// <summary>Gathers up to five starshards and gives them back when it breaks.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.giantBowl)]
public class GiantBowl : ContraptionBehaviour
{
    public static readonly NamespaceID ID = VanillaContraptionID.giantBowl;
    /// <summary>
    /// Counts down, so its Frame is the time left until the next point.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<FrameTimer> FIELD_PRODUCTION_TIMER = new("ProductionTimer");
    public static readonly VanillaEntityPropertyMeta<int> FIELD_POINT_COUNT = new("PointCount");
    public static readonly VanillaEntityPropertyMeta<float> FIELD_POINTS_ANGLE = new("PointsAngle");
    public static readonly VanillaEntityPropertyMeta<float> FIELD_POINTS_RADIAL = new("PointsRadial");
    public static readonly VanillaEntityPropertyMeta<Color> PROP_PRODUCE_COLOR = new("ProduceColor");

    private const int PRODUCTION_TIME = 1800;
    /// <summary>
    /// The glow starts when this much time is left, halfway through a production of 1800.
    /// </summary>
    private const int GLOW_TIME = 900;
    private const int MAX_POINTS = 5;

    public GiantBowl(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_PRODUCE_COLOR, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetProductionTimer(entity, new FrameTimer(PRODUCTION_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (GetProductionTimer(entity) is { } timer)
            ProductionUpdate(entity, timer);
        // A full turn takes 120 updates; the remainder keeps the angle below 360.
        SetPointsAngle(entity, (GetPointsAngle(entity) + 3) % 360);
        // In radians, with one cycle in about 126 updates. UpdateLogic takes its sine and maps the
        // range from -1 to 1 onto 0 to 1.
        SetPointsRadial(entity, (GetPointsRadial(entity) + 0.05f) % MathF.Tau);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetBehaviourField(ID, PROP_PRODUCE_COLOR, GetGlow(GetProductionTimer(entity)?.Frame ?? 0));
        entity.SetModelProperty("Count", GetPointCount(entity));
        entity.SetModelProperty("Angle", GetPointsAngle(entity));
        entity.SetModelProperty("Radial", (MathF.Sin(GetPointsRadial(entity)) + 1) * 0.5f);
    }

    /// <summary>
    /// Refusing a full bowl is what keeps OnEvoke within the limit, as AddPointCount has none of
    /// its own.
    /// </summary>
    public override bool CanEvoke(Entity entity) => GetPointCount(entity) < MAX_POINTS && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        AddPointCount(entity, 1);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        for (var i = GetPointCount(entity); i > 0; i--)
            entity.Spawn(VanillaPickupID.starshard, entity.Position);
        // Cleared after the starshards are spawned, so that the same points cannot be paid out
        // twice.
        SetPointCount(entity, 0);
    }

    private static void ProductionUpdate(Entity entity, FrameTimer timer)
    {
        if (GetPointCount(entity) >= MAX_POINTS)
        {
            // A full bowl holds its timer at 1800, which also keeps the glow off.
            timer.ResetTime(PRODUCTION_TIME);
            return;
        }
        if (!timer.RunToExpired(entity.GetProduceSpeed()))
            return;
        timer.ResetTime(PRODUCTION_TIME);
        AddPointCount(entity, 1);
        entity.PlaySound(VanillaSoundID.starshardUse);
    }

    /// <summary>A flicker that quickens until the next point.</summary>
    private static Color GetGlow(int remaining)
    {
        // Zero at 900 remaining and negative before that, which gives a clear colour. It reaches
        // 900 / 144 = 6.25 when the timer runs out.
        var time = (GLOW_TIME - remaining) / 144f;
        // Cubing the time makes the cosine swing ever faster: its argument is about 30.5 at 450
        // remaining and 244 at the end. One minus the cosine lies between 0 and 2, so alpha stays
        // between 0 and 0.5.
        return time > 0 ? Color.White with { A = (1 - MathF.Cos(time * time * time)) * 0.25f } : Color.Clear;
    }

    public static FrameTimer? GetProductionTimer(Entity entity) => entity.GetBehaviourField(ID, FIELD_PRODUCTION_TIMER);
    public static void SetProductionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, FIELD_PRODUCTION_TIMER, timer);
    public static int GetPointCount(Entity entity) => entity.GetBehaviourField(ID, FIELD_POINT_COUNT);
    public static void SetPointCount(Entity entity, int value) => entity.SetBehaviourField(ID, FIELD_POINT_COUNT, value);
    /// <summary>
    /// Does not clamp; both callers make sure beforehand that the count is below MAX_POINTS.
    /// </summary>
    public static void AddPointCount(Entity entity, int value) => SetPointCount(entity, GetPointCount(entity) + value);
    public static float GetPointsAngle(Entity entity) => entity.GetBehaviourField(ID, FIELD_POINTS_ANGLE);
    public static void SetPointsAngle(Entity entity, float value) => entity.SetBehaviourField(ID, FIELD_POINTS_ANGLE, value);
    public static float GetPointsRadial(Entity entity) => entity.GetBehaviourField(ID, FIELD_POINTS_RADIAL);
    public static void SetPointsRadial(Entity entity, float value) => entity.SetBehaviourField(ID, FIELD_POINTS_RADIAL, value);
}

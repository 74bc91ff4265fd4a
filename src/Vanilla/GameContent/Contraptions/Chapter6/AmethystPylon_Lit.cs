/*
 * At short intervals the light sources reaching the entity are counted, and the count becomes a
 * damage multiplier that a modifier applies to its DAMAGE property. AmethystPylon derives its
 * laser's size from that damage, so light makes the beam both stronger and thicker. Between two
 * counts the last result stays in force.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Counts the lights that reach it, the sun among them.</summary>
[AutoEntityBehaviourDefinition("amethyst_pylon/lit")]
public class AmethystPylon_Lit : EntityBehaviourDefinition
{
    public const int MAX_LIGHT_SOURCE_COUNT = 3;
    public const float CHECK_SECONDS = 0.23333333f;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_CHECK_TIMER = new("check_timer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_DAMAGE_MULTIPLIER = new("damage_multiplier");

    /// <summary>
    /// The modifier reads the property from the entity, so writing the property is all it takes to
    /// change the damage.
    /// </summary>
    public AmethystPylon_Lit(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, PROP_DAMAGE_MULTIPLIER, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Created at the first update, so the first count comes only after one full interval.
        if (GetCheckTimer(entity) is not { } timer)
            SetCheckTimer(entity, timer = new FrameTimer(Ticks.FromSeconds(CHECK_SECONDS)));
        if (!timer.RunToExpired())
            return;
        var count = CountLightSources(entity);
        // No light leaves the damage as it is; 1, 2 and 3 sources give 2, 4 and 6 times the
        // damage.
        SetDamageMultiplier(entity, count == 0 ? 1 : 2 * count);
        entity.SetModelProperty("LightSourceCount", count);
        timer.Reset();
    }

    private static int CountLightSources(Entity entity)
    {
        var level = entity.Level;
        // A pooled set, given back when the method returns.
        using var lease = SetPool<long>.Rent(out var lightSourceBuffer);
        level.GetIlluminationLightSourcesNonAlloc(entity, lightSourceBuffer);
        // Daylight takes one of the three places, so by day only two more sources can count.
        var count = level.IsDay() ? 1 : 0;
        foreach (var id in lightSourceBuffer)
        {
            if (count >= MAX_LIGHT_SOURCE_COUNT)
                break;
            // An ID may belong to an entity that no longer exists, hence the lookup and the check
            // for life. Of the living, only vulnerable entities and carts count.
            if (level.FindEntityByID(id) is { } source && source.ExistsAndAlive() && (source.IsVulnerableEntity() || source.Type == EntityTypes.CART))
                count++;
        }
        return count;
    }

    public static FrameTimer? GetCheckTimer(Entity entity) => entity.GetBehaviourField(PROP_CHECK_TIMER);
    public static void SetCheckTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_CHECK_TIMER, timer);
    public static float GetDamageMultiplier(Entity entity) => entity.GetBehaviourField(PROP_DAMAGE_MULTIPLIER);
    public static void SetDamageMultiplier(Entity entity, float value) => entity.SetBehaviourField(PROP_DAMAGE_MULTIPLIER, value);
}

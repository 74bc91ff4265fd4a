/*
 * The arc lives in its model's properties: the source follows the entity every tick, while the
 * destination stays where Connect last put it. Connect also sets how many points the line has.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A jagged line of light from where it stands to a point.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.electricArc)]
public class ElectricArc(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const int MIN_POINTS = 3;
    private const int MAX_POINTS = 50;
    private const float MAX_POINTS_DISTANCE = 500;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.SetModelProperty("Source", entity.Position);
        SetPointCount(entity, MAX_POINTS);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("Source", entity.Position);
    }

    public static void Connect(Entity arc, Vector3 destination)
    {
        arc.SetModelProperty("Source", arc.Position);
        arc.SetModelProperty("Dest", destination);
        // Detail grows with length and stops at 500 units: length 0 gives 3 points, 250 gives 26
        // (26.5 rounded down), and 500 or more gives 50.
        var share = MathF.Min((destination - arc.Position).Magnitude / MAX_POINTS_DISTANCE, 1);
        SetPointCount(arc, (int)MathF.Floor(share * (MAX_POINTS - MIN_POINTS) + MIN_POINTS));
    }

    public static void SetPointCount(Entity arc, int count) => arc.SetModelProperty("PointCount", count);
    public static void UpdateArc(Entity arc) => arc.TriggerModel("Update");
}

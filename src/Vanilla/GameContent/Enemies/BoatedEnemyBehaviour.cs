/*
 * Gives an enemy a boat at birth when its lane is water or air, then shows the boat for as long as
 * the buff lasts.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Comes by boat where there is no land.</summary>
[AutoEntityBehaviourDefinition("boated_enemy")]
public class BoatedEnemyBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_SPAWN_WITH_BOAT = new("spawn_with_boat", true);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        var lane = entity.GetLane();
        if (!entity.GetBehaviourField(PROP_SPAWN_WITH_BOAT) || !(entity.Level.IsWaterLane(lane) || entity.Level.IsAirLane(lane)))
            return;
        entity.AddBuff<BoatBuff>();
        entity.SetModelProperty("HasBoat", true);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // The buff decides and the model follows, so removing BoatBuff takes the boat away.
        entity.SetModelProperty("HasBoat", entity.HasBuff<BoatBuff>());
    }
}

/*
 * Evoking spawns the master spark and ties it to the pylon; from then on AmethystPylon steers it
 * and ends the evocation.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>One long beam, and then half a minute of darkness.</summary>
[AutoEntityBehaviourDefinition("amethyst_pylon/evoke")]
public class AmethystPylon_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.FLIP_X, entity.IsFacingLeft());
        // If the spawn fails, the evoked flag stays unset, so the pylon is not shut down for a
        // beam it never had.
        if (entity.Spawn(VanillaEffectID.masterSpark, AmethystPylon.GetLaserPosition(entity), param) is not { } spark)
            return;
        // The ID has to be there once the pylon is evoked: an update without it would take the
        // beam for finished and cut the power.
        AmethystPylon.SetMasterSparkID(entity, new EntityID(spark));
        spark.SetParent(entity);
        entity.SetEvoked(true);
    }
}

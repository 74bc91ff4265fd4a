/*
 * Puts DreamSilkBuff on one contraption in its own grid cell as soon as it is initialised. Init
 * walks dreamSilkLayers in order and stops at the first occupant that passes CanSleep; if none
 * does, just the sound plays.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Wraps a contraption in sleep.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.dreamSilk)]
public class DreamSilk(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.sparkle);
        foreach (var layer in VanillaGridLayers.dreamSilkLayers)
        {
            if (entity.GetGrid()?.GetLayerEntity(layer) is not { } sleeper || !CanSleep(sleeper))
                continue;
            sleeper.AddBuff<DreamSilkBuff>();
            return;
        }
    }

    public override bool CanEvoke(Entity entity) => false;

    /// <summary>
    /// An entity whose AI is already frozen is refused, so Init goes on to the next layer.
    /// </summary>
    public static bool CanSleep(Entity entity) =>
        entity.ExistsAndAlive() && entity.Type == EntityTypes.PLANT && !entity.IsAIFrozen() && entity.CanDeactive() && entity.IsFriendlyEntity();
}

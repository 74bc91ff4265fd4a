/*
 * Copies the presence of FireworkDispenserEvokedBuff into the model on each update, so the evoked
 * look ends with the buff.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Sends fireworks to those who fly.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.fireworkDispenser)]
public class FireworkDispenser(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("Evoked", entity.HasBuff<FireworkDispenserEvokedBuff>());
    }
}

/*
 * Evokes the firework dispenser: it puts on the evoked buff and sets off one blast at the
 * dispenser's centre, as wide as its range.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>One big firework right here, and bigger ones from now on.</summary>
[AutoEntityBehaviourDefinition("contraption_evoke_firework_dispenser")]
public class ContraptionEvokeBehaviour_FireworkDispenser(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    /// <summary>
    /// The buff doubles as the mark of having been evoked, so a second evocation is refused while
    /// it is on.
    /// </summary>
    public override bool CanEvoke(Entity entity) => !entity.HasBuff<FireworkDispenserEvokedBuff>() && base.CanEvoke(entity);

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        entity.AddBuff<FireworkDispenserEvokedBuff>();
        FireworkBlast.SpawnFireworkBlast(entity, entity.GetCenter(), entity.GetRange(), entity.RNG);
        entity.PlaySound(VanillaSoundID.fireworkLargeBlast);
        entity.PlaySound(VanillaSoundID.fireworkTwinkle);
        entity.PlaySound(VanillaSoundID.fireworkLaunch);
    }
}

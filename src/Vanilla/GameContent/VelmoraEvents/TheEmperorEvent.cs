/*
 * Shields living contraptions on the triggering contraption's side.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theEmperor)]
public class TheEmperorEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theEmperor, VelmoraEventDescriptions.theEmperor, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        // Entities of type PLANT are the contraptions here; the lambda captures the source to
        // compare sides.
        var friends = contraption.Level.FindEntities(
            entity => entity.Type == EntityTypes.PLANT && entity.IsFriendly(contraption) && entity.ExistsAndAlive());
        foreach (var friend in friends)
        {
            // One that already has the shield does not get a second.
            if (!friend.HasBuff<DivineShieldBuff>())
                friend.AddBuff<DivineShieldBuff>();
        }
    }
}

/*
 * Picks one random enemy and one random contraption and charms both, for good, into the same
 * separate faction. Run gathers the two candidate lists first and changes nothing unless both have
 * someone in them.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theLovers)]
public class TheLoversEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theLovers, VelmoraEventDescriptions.theLovers, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var enemies = FindCandidates(contraption, EntityTypes.ENEMY);
        var contraptions = FindCandidates(contraption, EntityTypes.PLANT);
        // A lone half of a pair is not charmed; the buzzer tells the player that nothing happened.
        if (enemies.Length == 0 || contraptions.Length == 0)
        {
            contraption.PlaySound(VanillaSoundID.buzzer);
            return;
        }

        FallInLove(enemies.Random(rng), contraption);
        FallInLove(contraptions.Random(rng), contraption);
        contraption.PlaySound(VanillaSoundID.charmed);
        contraption.PlaySound(VanillaSoundID.floop);
    }

    /// <summary>
    /// The triggering contraption cannot choose itself, and loyal or already charmed entities are
    /// left out.
    /// </summary>
    private static Entity[] FindCandidates(Entity source, int type) => source.Level.FindEntities(
        entity => entity.Type == type && entity != source && entity.ExistsAndAlive() && !entity.IsLoyal() && !entity.IsCharmed());

    private static void FallInLove(Entity entity, Entity source)
    {
        entity.CharmPermanent(VanillaFactions.THE_LOVERS, new EntitySourceReference(source));
        entity.Spawn(VanillaEffectID.mindControlLines, entity.GetCenter());
    }
}

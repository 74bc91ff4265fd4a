/*
 * Four events that differ in the pickup they leave at the target's position: a TNT blueprint, an
 * emerald, a redstone or a starshard. AceAbstractEvent picks the targets and removes them, so
 * Transform here only spawns, and all four have the same weight of 1.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition("ace_of_clubs")]
public class AceOfClubsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfClubs, VelmoraEventDescriptions.aceOfClubs, 1)
{
    protected override void Transform(Entity target, Entity source)
    {
        var param = source.GetSpawnParams();
        // The blueprint pickup learns from this property what it contains, so it has to be set
        // before the spawn.
        param.SetProperty(VanillaPickupProps.CONTENT_ID, LogicBlueprintID.FromEntity(VanillaContraptionID.tnt));
        source.Spawn(VanillaPickupID.blueprintPickup, target.Position, param)?.Velocity = popVelocity;
    }
}

[VelmoraEventDefinition("ace_of_diamonds")]
public class AceOfDiamondsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfDiamonds, VelmoraEventDescriptions.aceOfDiamonds, 1)
{
    /// <summary>
    /// The upward velocity is set only if the spawn gives an entity; with null the assignment is
    /// skipped, and the target is removed all the same.
    /// </summary>
    protected override void Transform(Entity target, Entity source) =>
        source.Spawn(VanillaPickupID.emerald, target.Position)?.Velocity = popVelocity;
}

[VelmoraEventDefinition("ace_of_hearts")]
public class AceOfHeartsEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfHearts, VelmoraEventDescriptions.aceOfHearts, 1)
{
    protected override void Transform(Entity target, Entity source) =>
        source.Spawn(VanillaPickupID.redstone, target.Position)?.Velocity = popVelocity;
}

[VelmoraEventDefinition("ace_of_spades")]
public class AceOfSpadesEvent(string nsp, string path)
    : AceAbstractEvent(nsp, path, VelmoraEventNames.aceOfSpades, VelmoraEventDescriptions.aceOfSpades, 1)
{
    /// <summary>
    /// The starshard gets no pop velocity, unlike the other three rewards.
    /// </summary>
    protected override void Transform(Entity target, Entity source) => source.Spawn(VanillaPickupID.starshard, target.Position);
}

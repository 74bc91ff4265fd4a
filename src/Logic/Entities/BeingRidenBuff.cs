/*
 * Marks a horse and remembers its passenger by EntityID. LogicEnemyExt adds and removes it
 * together with the passenger's RidingPassengerBuff, and its own update ends rides that are no
 * longer valid.
 */
namespace Lumo.Logic.Entities;

/// <summary>Carried by whoever is ridden.</summary>
[AutoBuffDefinition(FrameworksBuffNames.Enemy.beingRiden)]
public class BeingRidenBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public static readonly PropertyMeta<EntityID> PROP_TARGET = new("Target");

    public static void SetPassenger(Buff buff, Entity entity) => buff.SetProperty(PROP_TARGET, new EntityID(entity));
    public static Entity? GetPassenger(Buff buff) => buff.GetProperty(PROP_TARGET)?.GetEntity(buff.Level);

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } horse)
            return;
        var passenger = GetPassenger(buff);
        // A passenger that is gone, dead or now hostile to the horse ends the ride; this call also
        // removes the buff being updated.
        if (!passenger.ExistsAndAlive() || passenger.IsHostile(horse))
            LogicEnemyExt.GetOffHorse(horse);
    }
}

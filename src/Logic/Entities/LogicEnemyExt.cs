/*
 * Starts and ends rides between two entities. RideOn first frees both sides from earlier rides,
 * then adds a buff to each, and either GetOff method undoes the pair from its own side. The
 * getters follow the link stored in an entity's buff and give null without one.
 */
namespace Lumo.Logic.Entities;

/// <summary>Riding: two buffs, each pointing at the other's carrier, hold passenger and horse together.</summary>
public static class LogicEnemyExt
{
    public static void RideOn(this Entity? passenger, Entity? horse)
    {
        if (passenger is null || horse is null)
            return;
        // Old rides must end first: if the passenger still sat on another horse, that horse would
        // keep a buff pointing at it.
        GetOffPassenger(passenger);
        GetOffHorse(horse);

        RidingPassengerBuff.SetRidingEntity(passenger.AddBuff<RidingPassengerBuff>(), horse);
        UpdatePassengerPosition(passenger, horse);
        BeingRidenBuff.SetPassenger(horse.AddBuff<BeingRidenBuff>(), passenger);
    }

    public static void GetOffPassenger(this Entity? passenger)
    {
        if (passenger is null)
            return;
        // The partner is found through the passenger's own buff, so this has to come before that
        // buff is removed.
        passenger.GetRidingEntity()?.RemoveBuffs<BeingRidenBuff>();
        passenger.RemoveBuffs<RidingPassengerBuff>();
    }

    public static void GetOffHorse(this Entity? horse)
    {
        if (horse is null)
            return;
        // Same order as above; if the passenger no longer resolves, the horse still loses its
        // buff.
        horse.GetRideablePassenger()?.RemoveBuffs<RidingPassengerBuff>();
        horse.RemoveBuffs<BeingRidenBuff>();
    }

    /// <summary>The horse of this passenger.</summary>
    public static Entity? GetRidingEntity(this Entity entity) =>
        entity.GetFirstBuff<RidingPassengerBuff>() is { } buff ? RidingPassengerBuff.GetRidingEntity(buff) : null;

    /// <summary>The passenger of this horse.</summary>
    public static Entity? GetRideablePassenger(this Entity entity) =>
        entity.GetFirstBuff<BeingRidenBuff>() is { } buff ? BeingRidenBuff.GetPassenger(buff) : null;

    /// <summary>
    /// The offset is added unscaled: a horse at (300, 0, 100) with offset (0, 40, 0) puts the
    /// passenger at (300, 40, 100).
    /// </summary>
    public static void UpdatePassengerPosition(Entity passenger, Entity horse) => passenger.Position = horse.Position + horse.GetPassengerOffset();
}

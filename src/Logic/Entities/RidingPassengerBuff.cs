/*
 * Keeps a rider on its mount: after each update the buff's owner is moved to the entity stored in
 * PROP_TARGET and its velocity is cleared, until that entity is gone, dead or hostile and
 * GetOffPassenger is called instead.
 */
namespace Lumo.Logic.Entities;

/// <summary>Carried by whoever rides another entity.</summary>
[AutoBuffDefinition(FrameworksBuffNames.Enemy.ridingPassenger)]
public class RidingPassengerBuff : BuffDefinition
{
    public static readonly PropertyMeta<EntityID> PROP_TARGET = new("Target");

    public RidingPassengerBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEnemyProps.HARMLESS, true, 0));
    }

    /// <summary>
    /// Stores an ID, not the entity, so GetRidingEntity looks the mount up in the buff's level on
    /// each call.
    /// </summary>
    public static void SetRidingEntity(Buff buff, Entity entity) => buff.SetProperty(PROP_TARGET, new EntityID(entity));
    public static Entity? GetRidingEntity(Buff buff) => buff.GetProperty(PROP_TARGET)?.GetEntity(buff.Level);

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } passenger)
            return;
        var horse = GetRidingEntity(buff);
        if (!horse.ExistsAndAlive() || horse.IsHostile(passenger))
        {
            LogicEnemyExt.GetOffPassenger(passenger);
            return;
        }

        LogicEnemyExt.UpdatePassengerPosition(passenger, horse);
        passenger.Velocity = Vector3.Zero;
    }
}

namespace Lumo.Vanilla.HeldItems;

internal static class PlayerContraptions
{
    public static bool IsUsablePlayerContraption(this Entity entity) =>
        entity.ExistsAndAlive()
        && entity.Type == EntityTypes.PLANT
        && !entity.NoHeldTarget()
        && entity.GetFaction() == entity.Level.Option.LeftFaction;
}

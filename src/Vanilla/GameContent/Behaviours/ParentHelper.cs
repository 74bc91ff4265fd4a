namespace Lumo.Vanilla.GameContent.Behaviours;

internal static class ParentHelper
{
    public static bool HasLivingParent(this Entity entity) => entity.Parent.ExistsAndAlive();

    /// <summary>Runs the entity's time down by a tick. True when it is over; a negative time never is.</summary>
    public static bool RunTimeout(this Entity entity)
    {
        if (entity.Timeout < 0)
            return false;
        entity.Timeout--;
        return entity.Timeout <= 0;
    }
}

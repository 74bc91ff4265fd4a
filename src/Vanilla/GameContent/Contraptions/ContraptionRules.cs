/*
 * Conditions that the contraption base classes share; frozen AI forbids evoking and triggering
 * alike.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

internal static class ContraptionRules
{
    public static bool CanEvoke(Entity entity) => !entity.IsEvoked() && !entity.IsAIFrozen() && !entity.NoEvoke();
    public static bool CanTrigger(Entity entity) => entity.IsTriggerActive() && !entity.IsAIFrozen();
}

/*
 * Unlocks and saves the artifact held as the pickup's content ID, with advice only if it is new.
 * Sound, particles and removal follow in any case, so a pickup whose artifact is missing or
 * already unlocked still goes away.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Gives the player an artifact for good.</summary>
[AutoEntityBehaviourDefinition("pickup_collect_artifact")]
public class CollectBehaviour_Artifact(string nsp, string name) : CollectBehaviour(nsp, name)
{
    private const int ADVICE_TIME = 150;

    public override void PostCollect(Entity pickup)
    {
        base.PostCollect(pickup);
        var level = pickup.Level;
        if (pickup.GetPickupContentID() is { } artifact && !Global.Saves.IsArtifactUnlocked(artifact))
        {
            Global.Saves.UnlockAndSave(VanillaArtifactID.GetUnlockID(artifact));
            level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_FOUND_NEW_ARTIFACT, 0, ADVICE_TIME);
        }

        level.PlaySoundIfNotNull(pickup.GetCollectSound());
        pickup.Spawn(VanillaEffectID.starParticles, pickup.Position);
        pickup.Remove();
    }
}

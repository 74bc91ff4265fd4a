/*
 * Keeps a buff on the player's contraptions through its aura, and refreshes the aura whenever a
 * plant-type entity is initialised.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter4;

/// <summary>Half as often, but how.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.eyeOfTheGiant)]
public class EyeOfTheGiant : GlowingArtifact
{
    public EyeOfTheGiant(string nsp, string name) : base(nsp, name)
    {
        AddAura(new EyeOfTheGiantAura());
        AddTrigger(LevelCallbacks.POST_ENTITY_INIT, PostEntityInitCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));
    }

    /// <summary>
    /// The refresh covers the auras of the copies, so a new contraption does not wait for the next
    /// regular one.
    /// </summary>
    private void PostEntityInitCallback(EntityCallbackParams param, CallbackResult result) =>
        param.entity.Level.UpdateAuraOfCopies<EyeOfTheGiantAura>(this);

    public class EyeOfTheGiantAura() : FriendlyContraptionAura(VanillaBuffID.Contraption.eyeOfTheGiant);
}

/*
 * Gives a plant-type entity a shield buff right after it is placed, provided the level holds this
 * artifact.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter2;

/// <summary>Watches over whatever was just planted.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.dreamButterfly)]
public class DreamButterfly : ArtifactDefinition
{
    public static readonly NamespaceID ID = VanillaArtifactID.dreamButterfly;

    public DreamButterfly(string nsp, string name) : base(nsp, name) => AddTrigger(LogicLevelCallbacks.POST_PLACE_ENTITY, PostEntityPlaceCallback);

    private void PostEntityPlaceCallback(LogicLevelCallbacks.PostPlaceEntityParams param, CallbackResult result)
    {
        // The artifact is looked up once and not per copy, so one placement adds one buff however
        // many copies there are.
        if (param.entity.Type != EntityTypes.PLANT || param.entity.Level.GetArtifact(ID) is not { } artifact)
            return;
        param.entity.AddBuff<DreamButterflyShieldBuff>();
        artifact.Highlight();
    }
}

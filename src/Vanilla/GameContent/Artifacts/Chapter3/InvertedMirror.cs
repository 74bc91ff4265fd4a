/*
 * Puts a buff on each hostile projectile as it is shot, if the level holds at least one copy of
 * the artifact.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter3;

/// <summary>Enemy shots forget whose they are.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.invertedMirror)]
public class InvertedMirror : ArtifactDefinition
{
    public InvertedMirror(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_SHOT, PostProjectileShotCallback);

    private void PostProjectileShotCallback(EntityCallbackParams param, CallbackResult result)
    {
        if (!param.entity.IsHostileEntity())
            return;
        // Keeps the buff single: with three copies all three light up, but the projectile still
        // gets one buff.
        var found = false;
        foreach (var artifact in param.entity.Level.GetCopies(this))
        {
            artifact.Highlight();
            found = true;
        }

        if (found)
            param.entity.AddBuff<InvertedMirrorBuff>();
    }
}

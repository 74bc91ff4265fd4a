/*
 * Adds starshards when a level starts, once for each copy of the artifact, and keeps a buff on the
 * level itself through its aura.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter2;

/// <summary>Starshards at once, and everybody comes to see them.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.pagodaBranch)]
public class PagodaBranch : GlowingArtifact
{
    private const int STARSHARDS = 2;

    public PagodaBranch(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(LevelCallbacks.POST_LEVEL_START, PostLevelStartCallback);
        AddAura(new LevelAura());
    }

    private void PostLevelStartCallback(LevelCallbackParams param, CallbackResult result)
    {
        var level = param.level;
        foreach (var artifact in level.GetCopies(this))
        {
            // The count is read anew for each copy, so a copy that finds the slots full is passed
            // over, sound and highlight included.
            if (level.GetStarshardCount() >= level.GetStarshardSlotCount())
                continue;
            artifact.Highlight();
            level.PlaySound(VanillaSoundID.starshardUse);
            level.AddStarshardCount(STARSHARDS);
        }
    }

    public class LevelAura() : WholeLevelAura(VanillaBuffID.Level.pagodaBranchLevel);
}

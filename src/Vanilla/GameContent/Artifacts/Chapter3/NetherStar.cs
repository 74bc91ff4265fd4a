/*
 * Counts starshard uses in the number of each copy and, at the fourth, spawns a starshard pickup
 * at the position of the callback's entity.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter3;

/// <summary>Every fourth starshard comes back.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.netherStar)]
public class NetherStar : ArtifactDefinition
{
    private const int FULL = 3;

    public NetherStar(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_USE_STARSHARD, PostUseStarshardCallback);

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        // A number below zero would delay the reward by as many uses, so it is raised to 0 first.
        if (artifact.GetNumber() < 0)
            artifact.SetNumber(0);
        artifact.SetGlowing(artifact.GetNumber() == FULL);
    }

    private void PostUseStarshardCallback(EntityCallbackParams param, CallbackResult result)
    {
        foreach (var artifact in param.entity.Level.GetCopies(this))
        {
            var count = artifact.GetNumber();
            // Starting from 0, three uses leave 1, 2 and 3. The fourth finds 3, pays out and
            // leaves 3 - 3 = 0.
            if (count < FULL)
            {
                artifact.SetNumber(count + 1);
                continue;
            }

            artifact.Highlight();
            param.entity.Spawn(VanillaPickupID.starshard, param.entity.Position);
            artifact.SetNumber(count - FULL);
        }
    }
}

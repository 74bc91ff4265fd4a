/*
 * Puts together the ghost's spawn from level, preview and endless behaviours. Only the preview is
 * its own: it returns no counter tags by day and leaves the answer to the base otherwise.
 */
namespace Lumo.Vanilla.GameContent.Spawns;

[AutoSpawnDefinition(VanillaSpawnNames.ghost)]
public class GhostSpawnDefinition : LogicSpawnDefinition
{
    public GhostSpawnDefinition(string nsp, string name) : base(nsp, name) =>
        SetBehaviours(new SpawnInLevelBehaviour(), new GhostSpawnPreviewBehaviour(), new SpawnEndlessBehaviour());

    /// <summary>By day anybody can hit a ghost.</summary>
    private sealed class GhostSpawnPreviewBehaviour : SpawnPreviewBehaviour
    {
        public override NamespaceID[] GetCounterTags(SpawnDefinition definition, LevelEngine level) =>
            level.IsDay() ? [] : base.GetCounterTags(definition, level);
    }
}

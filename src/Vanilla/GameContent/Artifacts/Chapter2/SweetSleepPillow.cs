/*
 * Heals friendly plant-type entities on each update while the level is not cleared and enemies
 * remain, and glows for just as long.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter2;

/// <summary>Heals contraptions as long as there is somebody to fight.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.sweetSleepPillow)]
public class SweetSleepPillow(string nsp, string name) : ArtifactDefinition(nsp, name)
{
    /// <summary>
    /// The float suffix matters, as 1 / 3 in integers would be zero. Three updates ask for about
    /// one point of health.
    /// </summary>
    private const float HEALTH_PER_TICK = 1 / 3f;

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        var level = artifact.Level;
        var works = !level.IsAllEnemiesCleared() && !level.IsCleared;
        artifact.SetGlowing(works);
        if (!works)
            return;
        foreach (var contraption in level.EnumerateEntities(EntityTypes.PLANT))
        {
            if (contraption.IsFriendlyEntity())
                contraption.HealEffects(HEALTH_PER_TICK, contraption);
        }
    }
}

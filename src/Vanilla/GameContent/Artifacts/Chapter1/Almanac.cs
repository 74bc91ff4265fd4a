namespace Lumo.Vanilla.GameContent.Artifacts.Chapter1;

/// <summary>Who has read about the enemies has energy to begin with.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.almanac)]
public class Almanac : ArtifactDefinition
{
    public static readonly NamespaceID ID = VanillaArtifactID.almanac;

    private const int ENEMIES_PER_ENTRY = 2;
    private const int ENERGY_PER_ENTRY = 25;

    public Almanac(string nsp, string name) : base(nsp, name) => AddTrigger(LevelCallbacks.POST_LEVEL_START, PostLevelStartCallback);

    private void PostLevelStartCallback(LevelCallbackParams param, CallbackResult result)
    {
        var level = param.level;
        var energy = (level.GetEnemyPool()?.Length ?? 0) / ENEMIES_PER_ENTRY * ENERGY_PER_ENTRY;
        if (energy == 0)
            return;
        foreach (var artifact in level.GetCopies(this))
        {
            artifact.Highlight();
            level.AddEnergy(energy);
            level.PlaySound(VanillaSoundID.points);
        }
    }
}

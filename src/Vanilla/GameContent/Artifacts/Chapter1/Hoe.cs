namespace Lumo.Vanilla.GameContent.Artifacts.Chapter1;

/// <summary>Lies ready for the first enemy.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.hoe)]
public class Hoe : ArtifactDefinition
{
    private const int FIRST_COLUMN = 3;

    public Hoe(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(LevelCallbacks.POST_LEVEL_START, PostLevelStartCallback);
        AddTrigger(LevelCallbacks.POST_ENEMY_SPAWNED, PostEnemySpawnedCallback);
    }

    private void PostLevelStartCallback(LevelCallbackParams param, CallbackResult result)
    {
        foreach (var artifact in param.level.GetCopies(this))
            artifact.SetInactive(false);
    }

    private void PostEnemySpawnedCallback(EntityCallbackParams param, CallbackResult result)
    {
        var level = param.entity.Level;
        var artifact = level.GetCopies(this).FirstOrDefault(static artifact => !artifact.IsInactive());
        if (artifact is null || FindLand(level, param.entity.GetLane()) is not { } grid)
            return;
        var position = grid.GetEntityPosition();
        if (level.Spawn(VanillaEffectID.hoe, position, null) is { } hoe && level.Spawn(VanillaEffectID.smoke, position, null) is { } smoke)
            smoke.SetProperty(EngineEntityProps.SIZE, hoe.GetSize());
        artifact.Highlight();
        artifact.SetInactive(true);
    }

    private static LawnGrid? FindLand(LevelEngine level, int lane)
    {
        for (var column = FIRST_COLUMN; column >= 0 && level.GetGrid(column, lane) is { } grid; column--)
        {
            if (grid.IsLand())
                return grid;
        }

        return null;
    }
}

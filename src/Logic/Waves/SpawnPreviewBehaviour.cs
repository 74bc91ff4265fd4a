namespace Lumo.Logic.Waves;

/// <summary>How ordinary enemies show themselves before the battle.</summary>
public class SpawnPreviewBehaviour : ISpawnPreviewBehaviour
{
    public virtual Entity? SpawnPreviewEntity(SpawnDefinition definition, LevelEngine level, Vector3 pos, SpawnParams? spawnParams)
    {
        if (definition.GetPreviewEntity() is not { } entityID || !NamespaceID.IsValid(entityID))
            return null;
        spawnParams ??= new SpawnParams();
        spawnParams.SetProperty(LogicEntityProps.VARIANT, definition.GetPreviewVariant());
        return level.Spawn(entityID, pos, null, spawnParams);
    }

    public virtual NamespaceID[] GetCounterTags(SpawnDefinition definition, LevelEngine level) =>
        level.Content.GetEntityDefinition(definition.GetPreviewEntity())?.GetCounterTags() ?? [];
}

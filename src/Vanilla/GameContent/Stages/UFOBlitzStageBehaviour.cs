namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>One flying object comes with the very first wave.</summary>
public class UFOBlitzStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public override void Start(LevelEngine level)
    {
        base.Start(level);
        if (level.Content.GetSpawnDefinition(VanillaSpawnID.undeadFlyingObjectBlitz) is { } definition)
            UFOSpawnBuff.Prepare(level, definition.GetSpawnEntityVariant(), definition.GetSpawnLevel());
    }
}

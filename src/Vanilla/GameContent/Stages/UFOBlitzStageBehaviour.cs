namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>One flying object comes with the very first wave.</summary>
public class UFOBlitzStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public override void Start(LevelEngine level)
    {
        base.Start(level);
        if (level.Content.GetSpawnDefinition(VanillaSpawnID.undeadFlyingObjectBlitz) is not { } definition)
            return;
        // Where any kind may come, it is the one that finds something to do on an empty lawn.
        var variant = definition.GetSpawnEntityVariant();
        UFOSpawnBuff.Prepare(level, variant < 0 ? UndeadFlyingObject.VARIANT_RED : variant, definition.GetSpawnLevel());
    }
}

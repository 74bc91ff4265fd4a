namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Enemies hurry, more with each wave.</summary>
public class SpeedUpStageBehaviour(StageDefinition stageDef, float minSpeed, float maxSpeed) : StageBehaviour(stageDef)
{
    public float MinSpeed { get; set; } = minSpeed;
    public float MaxSpeed { get; set; } = maxSpeed;

    public override void PostEnemySpawned(Entity entity)
    {
        base.PostEnemySpawned(entity);
        MinigameEnemySpeedBuff.AddSpeedBuff(entity, MinSpeed, MaxSpeed);
    }
}

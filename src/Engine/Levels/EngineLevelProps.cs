namespace Lumo.Engine.Levels;

/// <summary>What the engine reads from any level. The level's own value wins, then its stage's, then its area's.</summary>
[PropertyRegistryRegion("level")]
public static class EngineLevelProps
{
    public static readonly PropertyMeta<float> START_ENERGY = new("startEnergy");
    /// <summary>The factor by which all seed packs recharge.</summary>
    public static readonly PropertyMeta<float> RECHARGE_SPEED = new("rechargeSpeed");

    public static float GetStartEnergy(this LevelEngine level) => level.GetProperty(START_ENERGY);
    public static void SetStartEnergy(this LevelEngine level, float value) => level.SetProperty(START_ENERGY, value);
    public static void SetStartEnergy(this StageDefinition stage, float value) => stage.SetProperty(START_ENERGY, value);

    public static float GetRechargeSpeed(this LevelEngine level) => level.GetProperty(RECHARGE_SPEED);
    public static void SetRechargeSpeed(this LevelEngine level, float value) => level.SetProperty(RECHARGE_SPEED, value);
    public static void SetRechargeSpeed(this StageDefinition stage, float value) => stage.SetProperty(RECHARGE_SPEED, value);
}

/*
 * Gives an enemy a speed multiplier between two bounds, by how far the waves have come when the
 * buff is added.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>The later in the game, the faster.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.minigameEnemySpeed)]
public class MinigameEnemySpeedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_SPEED_MULTIPLIER = new("SpeedMultiplier");

    public MinigameEnemySpeedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, PROP_SPEED_MULTIPLIER, 0));

    public static Buff AddSpeedBuff(Entity entity, float min, float max)
    {
        var waves = entity.Level.GetTotalWaveCount();
        // Wave 5 of 20 gives 0.25, so bounds of 1 and 3 make 1.5. A level without waves gets the
        // minimum, which also avoids dividing by zero. The result is not updated later.
        var progress = waves > 0 ? Math.Clamp(entity.Level.CurrentWave / (float)waves, 0, 1) : 0;
        var buff = entity.AddBuff<MinigameEnemySpeedBuff>();
        buff.SetProperty(PROP_SPEED_MULTIPLIER, min + (max - min) * progress);
        return buff;
    }
}

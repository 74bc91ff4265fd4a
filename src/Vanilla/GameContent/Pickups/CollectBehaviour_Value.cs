namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Pays energy and money. Both count at once, but show only when the pickup reaches its panel.</summary>
[AutoEntityBehaviourDefinition("pickup_collect_value")]
public class CollectBehaviour_Value(string nsp, string name) : CollectBehaviour(nsp, name)
{
    private const float MIN_RANDOM_PITCH = 0.95f;
    private const float MAX_RANDOM_PITCH = 1.5f;

    // Only the sound depends on it, so it need not be the same in a replay.
    private static readonly RandomGenerator pitchRNG = new(0);

    public override void PostCollect(Entity pickup)
    {
        base.PostCollect(pickup);
        var level = pickup.Level;
        var money = pickup.GetMoneyValue();
        pickup.Velocity = Vector3.Zero;
        level.AddEnergyDelayed(pickup, pickup.GetEnergyValue());
        level.AddDelayedMoney(pickup, money);
        pickup.SetGravity(0);
        var pitch = pickup.PlayRandomPitchOnCollect() ? pitchRNG.Next(MIN_RANDOM_PITCH, MAX_RANDOM_PITCH) : 1;
        pickup.PlaySoundIfNotNull(pickup.GetCollectSound(), pitch);
        if (money > 0)
            level.ShowMoney();
    }
}

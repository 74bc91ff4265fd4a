namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Carries something that the player gets once it is beaten.</summary>
public abstract class CarrierBuff : BuffDefinition
{
    protected CarrierBuff(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.ENEMY_DROP_REWARDS, DropRewards);

    private void DropRewards(EntityCallbackParams param, CallbackResult result)
    {
        if (!param.entity.HasBuff(this))
            return;
        foreach (var buff in param.entity.GetBuffs(this))
        {
            Drop(param.entity);
            buff.Remove();
        }
    }

    protected abstract void Drop(Entity enemy);
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.redstoneCarrier)]
public class RedstoneCarrierBuff(string nsp, string name) : CarrierBuff(nsp, name)
{
    private const int REDSTONES = 3;

    protected override void Drop(Entity enemy)
    {
        for (var i = 0; i < REDSTONES; i++)
        {
            var redstone = enemy.Spawn(VanillaPickupID.redstone, enemy.Position + new Vector3(0, 10, 0));
            redstone?.Velocity = new Vector3(redstone.RNG.Next(-1f, 1f), 2, 0);
        }
    }
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.gemCarrier)]
public class GemCarrierBuff(string nsp, string name) : CarrierBuff(nsp, name)
{
    public static readonly (NamespaceID Pickup, float Weight)[] gemWeights =
        [(VanillaPickupID.emerald, 100), (VanillaPickupID.ruby, 20), (VanillaPickupID.diamond, 1)];

    protected override void Drop(Entity enemy)
    {
        // The draw can fall on the very end of the range, where no gem lies: then it is the commonest.
        var index = enemy.DropRNG.WeightedRandom(gemWeights.Select(static gem => gem.Weight));
        enemy.Produce(gemWeights[index < 0 ? 0 : index].Pickup);
    }
}

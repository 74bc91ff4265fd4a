namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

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

/*
 * Gives each copy of the artifact a chance to add a drop of its own when an enemy drops its
 * rewards. The callback rolls that chance, then DropRewards picks one kind from a weighted pool
 * and produces it. Both steps draw from the random generator of the same artifact.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter5;

/// <summary>Finds more in the pockets of the fallen.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.dowsingRods)]
public class DowsingRods : ArtifactDefinition
{
    private const float CHANCE = 25;
    private const int REDSTONES = 3;

    private enum Reward
    {
        Emerald,
        Ruby,
        Diamond,
        Redstone,
        Blueprint,
    }

    /// <summary>
    /// The weights add up to 100, so each reads as a percentage. With one copy a diamond falls in
    /// 25% of 1% of the cases, or once in 400 enemies on average.
    /// </summary>
    private static readonly (Reward Kind, int Weight)[] rewardPool =
        [(Reward.Emerald, 35), (Reward.Ruby, 9), (Reward.Diamond, 1), (Reward.Redstone, 30), (Reward.Blueprint, 25)];

    public DowsingRods(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.ENEMY_DROP_REWARDS, EnemyDropRewardsCallback);

    private void EnemyDropRewardsCallback(EntityCallbackParams param, CallbackResult result)
    {
        // Comes before any roll, so an enemy without reward does not advance the generators.
        if (param.entity.HasNoReward())
            return;
        foreach (var artifact in param.entity.Level.GetCopies(this))
        {
            if (!artifact.RNG.NextPercent(CHANCE))
                continue;
            DropRewards(param.entity, artifact.RNG);
            artifact.Highlight();
        }
    }

    /// <summary>
    /// Makes no chance roll of its own: a direct call goes straight to the weighted pick, with the
    /// generator passed in.
    /// </summary>
    public static void DropRewards(Entity enemy, RandomGenerator rng)
    {
        switch (rewardPool.WeightedRandom(static reward => reward.Weight, rng).Kind)
        {
            case Reward.Emerald: enemy.Produce(VanillaPickupID.emerald); break;
            case Reward.Ruby: enemy.Produce(VanillaPickupID.ruby); break;
            case Reward.Diamond: enemy.Produce(VanillaPickupID.diamond); break;
            case Reward.Blueprint: enemy.ProduceBlueprint(enemy.Level.GetRandomContraptionFromPool(rng)); break;
            case Reward.Redstone:
                for (var i = 0; i < REDSTONES; i++)
                    enemy.Produce(VanillaPickupID.redstone);
                break;
        }
    }
}

namespace Lumo.Vanilla.GameContent.Stages;

// Which enemies the next round brings.
public partial class EndlessStageBehaviour
{
    private const int MAX_RANDOM_ENEMIES = 8;
    private const int MUTANT_FLAG = 10;
    private const int MEGA_MUTANT_FLAG = 20;

    protected virtual NamespaceID[] GenerateEnemyPool(LevelEngine level, int flag)
    {
        List<NamespaceID> pool = [VanillaSpawnID.zombie, VanillaSpawnID.leatherCappedZombie];
        if (flag is 2 or 3)
            return [.. pool, VanillaSpawnID.ironHelmettedZombie];

        var count = Math.Min(flag / 2, MAX_RANDOM_ENEMIES);
        if (flag < MUTANT_FLAG)
            count++;
        else
            pool.Add(VanillaSpawnID.mutantZombie);
        if (flag >= MEGA_MUTANT_FLAG)
        {
            pool.Add(VanillaSpawnID.megaMutantZombie);
            count--;
        }

        var candidates = GetCandidates(level, pool);
        var rng = level.GetRoundRNG();
        for (; count > 0 && candidates.Count > 0; count--)
        {
            var index = rng.Next(0, candidates.Count);
            pool.Add(candidates[index]);
            candidates.RemoveAt(index);
        }

        return [.. pool];
    }

    private static List<NamespaceID> GetCandidates(LevelEngine level, List<NamespaceID> pool)
    {
        var candidates = new List<NamespaceID>();
        foreach (var id in Global.Saves.GetUnlockedEnemies())
        {
            if (id != VanillaSpawnID.mutantZombie && id != VanillaSpawnID.megaMutantZombie && !pool.Contains(id)
                && level.Content.GetSpawnDefinition(id)?.CanAppearInEndless(level) == true)
                candidates.Add(id);
        }

        return candidates;
    }
}

namespace Lumo.Vanilla.GameContent.Areas;

// An area draws from a generator of its own, made when first needed and saved with the level.
internal static class AreaRandom
{
    public static RandomGenerator GetOrCreate(LevelEngine level, PropertyMeta<RandomGenerator> key)
    {
        if (level.GetProperty(key) is { } existing)
            return existing;
        var rng = level.CreateRNG();
        level.SetProperty(key, rng);
        return rng;
    }
}

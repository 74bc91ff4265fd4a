namespace Lumo.Vanilla.Levels;

public static partial class VanillaLevelExt
{
    private static readonly Vector3 rainPosition = new(700, 0, 0);

    /// <summary>A flash that shows every ghost.</summary>
    public static void Thunder(this LevelEngine level)
    {
        level.AddBuff(VanillaBuffID.Level.thunder);
        foreach (var entity in level.GetEntities())
        {
            foreach (var buff in entity.GetBuffs<GhostBuff>())
                GhostBuff.Illuminate(buff);
        }

        level.GetAreaModelInterface()?.TriggerAnimation("Thunder");
        level.PlaySound(VanillaSoundID.thunder);
    }

    public static void StartRain(this LevelEngine level) => level.Spawn(VanillaEffectID.rain, rainPosition, null);

    /// <summary>What the thing in the player's hand would plant.</summary>
    public static NamespaceID? GetHeldSeedEntityID(this LevelEngine level) => level.GetHeldItemData()?.GetSeedEntityID(level);

    /// <summary>An artifact to be found, where it belongs and only until it was.</summary>
    public static Entity? SpawnUnlockArtifactPickup(
        this LevelEngine level, NamespaceID areaID, NamespaceID unlockID, NamespaceID artifactID, Vector3 position, Entity? spawner)
    {
        if (level.AreaID != areaID
            || Global.Saves.IsUnlocked(unlockID)
            || level.EntityExists(e => e.IsEntityOf(VanillaPickupID.artifactPickup) && e.GetPickupContentID() == artifactID))
            return null;
        var pickup = level.Spawn(VanillaPickupID.artifactPickup, position, spawner);
        pickup?.SetPickupContentID(artifactID);
        return pickup;
    }

    public static NamespaceID GetRandomContraptionFromPool(this LevelEngine level, RandomGenerator rng) =>
        level.GetRandomContraptionPool() is { Length: > 0 } pool ? pool[rng.Next(0, pool.Length)] : VanillaContraptionID.dispenser;
}

using System.Collections.Concurrent;
using Lumo.Vanilla.GameContent.Enemies;

namespace Lumo.Playthrough;

/// <summary>What a player knows of contraptions, because he has tried each of them once against somebody who stands still.</summary>
public static class Experience
{
    private const int COLUMN = 2;
    private const int SECONDS = 20;
    private const float HEALTH = 100000;
    private const float HEIGHT = 80;
    private const int PAIR = 2;
    private const float STEP = 40;
    private const float ENOUGH = 0.5f;
    private const float NEXT_TO_NOTHING = 0.1f;

    // Near, in the middle and far away: some reach only a few cells, and on a slope an arrow flies over heads.
    private static readonly int[] distances = [2, 4, 6];
    private static readonly ConcurrentDictionary<
        (NamespaceID Area, NamespaceID? Contraption, NamespaceID Enemy, bool IsHigh, int Crowd), Lazy<float>> known = [];
    private static readonly ConcurrentDictionary<NamespaceID, NamespaceID[]> fliers = [];

    /// <summary>How much it hurts who walks, or whoever flies in this stage. A dispenser on a plain lawn counts 1.</summary>
    public static float GetPower(LevelEngine level, NamespaceID contraption, bool isHigh)
    {
        var damage = isHigh
            ? fliers.GetOrAdd(level.StageID, static (_, level) => FindFliers(level), level).Min(flier => GetDamage(level.AreaID, contraption, flier, true))
            : GetDamage(level.AreaID, contraption, VanillaEnemyID.zombie, false);
        return damage / GetDamage(VanillaAreaID.day, VanillaContraptionID.dispenser, VanillaEnemyID.zombie, false);
    }

    /// <summary>The same against one kind of enemy, who comes with his brother, for whoever has tried them all.</summary>
    public static float GetPower(LevelEngine level, NamespaceID contraption, NamespaceID enemy, bool isHigh) =>
        GetDamage(level.AreaID, contraption, enemy, isHigh, PAIR) / GetDamage(VanillaAreaID.day, VanillaContraptionID.dispenser, VanillaEnemyID.zombie, false);

    /// <summary>The same against all of them together, or nothing where it hurts nobody. Whoever is hard to beat counts most.</summary>
    public static float GetPower(LevelEngine level, NamespaceID contraption, IReadOnlyCollection<NamespaceID> enemies)
    {
        var powers = enemies.Where(enemy => level.Content.GetEntityDefinition(enemy) is not null)
            .Select(enemy => GetPower(level, contraption, enemy, level.Content.GetEntityDefinition(enemy)!.IsFlyingEnemy())).ToArray();
        if (powers.Length == 0)
            return GetPower(level, contraption, false);
        return powers.Max() < ENOUGH ? 0 : powers.Length / powers.Sum(static power => 1 / MathF.Max(NEXT_TO_NOTHING, power));
    }

    /// <summary>Whether it is one to rely on.</summary>
    public static bool IsShooter(LevelEngine level, NamespaceID contraption) =>
        GetPower(level, contraption, false) >= ENOUGH || GetPower(level, contraption, true) >= ENOUGH;

    /// <summary>The enemies that a player sees beside the lawn before he chooses.</summary>
    public static IEnumerable<NamespaceID> FindEnemies(LevelEngine level) => (level.GetEnemyPool() ?? []).Select(level.Content.GetSpawnDefinition)
        .Select(static spawn => spawn?.GetProperty(LogicSpawnProps.SPAWN_ENTITY) ?? spawn?.GetProperty(LogicSpawnProps.PREVIEW_ENTITY)).OfType<NamespaceID>();

    /// <summary>What helped against a boss the first time. Whoever meets it again brings one for each lane.</summary>
    public static IEnumerable<NamespaceID> FindLessons(LevelEngine level) => level.StageDefinition switch
    {
        _ when !level.IsBossRevenge() => [],
        // No shot goes through the one's armor, and the other flies over the machines.
        var stage when stage.HasBehaviour<WitherStageBehaviour>() || stage.HasBehaviour<NightmareStageBehaviour>() => [VanillaContraptionID.teslaCoil],
        // It stands behind the machines half of the time.
        var stage when stage.HasBehaviour<GiantStageBehaviour>() => [VanillaContraptionID.splitenser],
        _ => [],
    };

    private static NamespaceID[] FindFliers(LevelEngine level) =>
        FindEnemies(level).Where(enemy => level.Content.GetEntityDefinition(enemy)?.IsFlyingEnemy() == true).DefaultIfEmpty(VanillaEnemyID.zombie).ToArray();

    private static float GetDamage(NamespaceID area, NamespaceID contraption, NamespaceID enemy, bool isHigh, int crowd = 1) =>
        GetLoss(area, contraption, enemy, isHigh, crowd) - GetLoss(area, null, enemy, isHigh, crowd);

    // Some fade by themselves when they stand still.
    private static float GetLoss(NamespaceID area, NamespaceID? contraption, NamespaceID enemy, bool isHigh, int crowd) => known
        .GetOrAdd((area, contraption, enemy, isHigh, crowd), static key => new(() => Try(key.Area, key.Contraption, key.Enemy, key.IsHigh, key.Crowd))).Value;

    // In a task of its own, so that whoever plays meanwhile stays in his own game.
    private static float Try(NamespaceID area, NamespaceID? contraption, NamespaceID enemy, bool isHigh, int crowd) =>
        Task.Run(() => distances.Average(distance => Try(area, contraption, enemy, isHigh, crowd, distance))).Result;

    private static float Try(NamespaceID area, NamespaceID? contraption, NamespaceID enemy, bool isHigh, int crowd, int distance)
    {
        using var battle = new Battle(EndlessNight.ID, area, with: [new EndlessNight()]);
        battle.Game.ExpectsErrors = true;
        if (contraption is not null)
            battle.Spawn(contraption, COLUMN, 0);
        var targets = Enumerable.Range(0, crowd).Select(place => SpawnTarget(battle, enemy, isHigh, distance, place)).ToArray();
        var before = targets.Sum(GetHealth);
        battle.RunSeconds(SECONDS);
        return before - targets.Sum(GetHealth);
    }

    private static Entity SpawnTarget(Battle battle, NamespaceID enemy, bool isHigh, int distance, int place)
    {
        var target = battle.Spawn(enemy, COLUMN + distance, 0);
        // Nobody goes before him here.
        if (enemy == VanillaEnemyID.wickedHermitZombie)
            WickedHermitZombie.GetTalismanZombie(target)?.GetEntity(battle.Level)?.Remove();
        target.SetProperty(VanillaEntityProps.AI_FROZEN, true);
        target.SetProperty(EngineEntityProps.MAX_HEALTH, HEALTH);
        target.Health = HEALTH;
        target.Position += new Vector3(place * STEP, isHigh ? HEIGHT : 0, 0);
        if (isHigh)
            target.SetProperty(EngineEntityProps.GRAVITY, 0);
        return target;
    }

    // A cap must first be shot off.
    private static float GetHealth(Entity enemy) => enemy.Health + enemy.GetActiveArmorSlots().Sum(slot => enemy.GetArmorAtSlot(slot)!.Health);
}

using System.Collections.Concurrent;

namespace Lumo.Playthrough;

/// <summary>What a player knows of contraptions, because he has tried each of them once against somebody who stands still.</summary>
public static class Experience
{
    private const int COLUMN = 2;
    private const int SECONDS = 20;
    private const float HEALTH = 100000;
    private const float HEIGHT = 80;
    private const float ENOUGH = 0.5f;

    // Near, in the middle and far away: some reach only a few cells, and on a slope an arrow flies over heads.
    private static readonly int[] distances = [2, 4, 6];
    private static readonly ConcurrentDictionary<(NamespaceID Area, NamespaceID Contraption, bool IsHigh), Lazy<float>> known = [];

    /// <summary>How much it hurts who walks, or flies, in its lane. A dispenser on a plain lawn counts 1.</summary>
    public static float GetPower(NamespaceID area, NamespaceID contraption, bool isHigh) =>
        GetDamage(area, contraption, isHigh) / GetDamage(VanillaAreaID.day, VanillaContraptionID.dispenser, false);

    /// <summary>Whether it is one to rely on.</summary>
    public static bool IsShooter(NamespaceID area, NamespaceID contraption) =>
        GetPower(area, contraption, false) >= ENOUGH || GetPower(area, contraption, true) >= ENOUGH;

    private static float GetDamage(NamespaceID area, NamespaceID contraption, bool isHigh) =>
        known.GetOrAdd((area, contraption, isHigh), static key => new(() => Try(key.Area, key.Contraption, key.IsHigh))).Value;

    // In a task of its own, so that whoever plays meanwhile stays in his own game.
    private static float Try(NamespaceID area, NamespaceID contraption, bool isHigh) =>
        Task.Run(() => distances.Average(distance => Try(area, contraption, isHigh, distance))).Result;

    private static float Try(NamespaceID area, NamespaceID contraption, bool isHigh, int distance)
    {
        using var battle = new Battle(EndlessNight.ID, area, with: [new EndlessNight()]);
        battle.Game.ExpectsErrors = true;
        var tried = battle.Spawn(contraption, COLUMN, 0);
        var enemy = battle.Spawn(VanillaEnemyID.zombie, COLUMN + distance, 0);
        enemy.SetProperty(VanillaEntityProps.AI_FROZEN, true);
        if (isHigh)
        {
            enemy.SetProperty(EngineEntityProps.GRAVITY, 0);
            enemy.Position += new Vector3(0, HEIGHT, 0);
        }
        enemy.SetProperty(EngineEntityProps.MAX_HEALTH, HEALTH);
        enemy.Health = HEALTH;
        battle.RunSeconds(SECONDS);
        return HEALTH - enemy.Health;
    }
}

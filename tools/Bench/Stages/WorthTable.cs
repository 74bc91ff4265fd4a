using Lumo.Bench.Battle;

namespace Lumo.Bench.Stages;

/// <summary>What each contraption does alone against a small crowd, beside what it costs: for whoever sets prices.</summary>
internal static class WorthTable
{
    private const int COLUMN = 3;
    private const int LANE = 2;
    private const int ENEMIES = 10;
    private const int SPACING = 60;
    private const int SECONDS = 90;

    public static void Print()
    {
        var unhindered = Try(null).Arrival;
        Console.WriteLine($"{"contraption",-28} {"cost",5} {"damage",8} {"a unit",7} {"holds s",8} {"energy",7}");
        foreach (var contraption in Playthrough.FullGame.All<EntityDefinition>().Where(static d => d.Type == EntityTypes.PLANT))
        {
            var (damage, arrival, energy) = Try(contraption.GetID());
            var cost = contraption.GetCost();
            Console.WriteLine($"{contraption.GetID().Path,-28} {cost,5} {damage,8:0} {damage / Math.Max(cost, 1),7:0.0} {arrival - unhindered,8:0} {energy,7:0}");
        }
    }

    /// <summary>The health that the enemies lose, the second in which the first arrives behind the contraption, and the energy that it makes.</summary>
    private static (float Damage, float Arrival, float Energy) Try(NamespaceID? contraption)
    {
        using var battle = new Host.Battle(EndlessNight.ID, VanillaAreaID.halloween, with: [new EndlessNight()]);
        battle.Game.ExpectsErrors = true;
        var level = battle.Level;
        var made = 0;
        level.OnEntitySpawn += entity => made += entity.Type == EntityTypes.PICKUP ? entity.GetEnergyValue() : 0;
        var tried = contraption is null ? null : battle.Spawn(contraption, COLUMN, LANE);
        var enemies = Enumerable.Range(0, ENEMIES)
            .Select(i => level.Spawn(VanillaEnemyID.zombie, new(level.GetEntityColumnX(6) + i * SPACING, 0, level.GetEntityLaneZ(LANE)), null)!).ToArray();
        var (health, start, arrival) = (enemies.Sum(static enemy => enemy.Health), level.Energy, (float)SECONDS);
        for (var second = 0; second < SECONDS; second++)
        {
            battle.RunSeconds(1);
            var front = enemies.Where(static enemy => !enemy.IsDead && !enemy.Removed).Select(static enemy => enemy.Position.X).DefaultIfEmpty(float.MaxValue).Min();
            if (tried is { Removed: false } && front < tried.Position.X + level.GetGridWidth() && tried.CanTrigger())
                tried.Trigger();
            if (front < level.GetEntityColumnX(COLUMN - 1) && arrival == SECONDS)
                arrival = second;
        }
        return (health - enemies.Where(static enemy => !enemy.IsDead).Sum(static enemy => enemy.Health), arrival, level.Energy - start + made);
    }
}

using Lumo.Host;

namespace Lumo.Bench.Battle;

/// <summary>
/// A night on the real lawn that never ends: 45 contraptions, enemies without number, shots and smoke. Whoever falls is replaced, and whoever
/// comes through begins anew, so that the crowd stays as large as it was.
/// </summary>
internal sealed class CrowdedLawn : IDisposable
{
    // A lawn as players build it, column by column.
    private static readonly NamespaceID[] columns =
    [
        VanillaContraptionID.furnace, VanillaContraptionID.moonlightSensor, VanillaContraptionID.dispenser, VanillaContraptionID.silvenser,
        VanillaContraptionID.dispenser, VanillaContraptionID.smallDispenser, VanillaContraptionID.glowstone, VanillaContraptionID.punchton,
        VanillaContraptionID.obsidian,
    ];

    private static readonly NamespaceID[] enemies =
    [
        VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie, VanillaEnemyID.skeleton, VanillaEnemyID.ghost,
        VanillaEnemyID.mummy, VanillaEnemyID.gargoyle,
    ];

    private static readonly NamespaceID[] settlers = [VanillaContraptionID.furnace, VanillaContraptionID.glowstone, VanillaContraptionID.obsidian];

    private const int SETTLED_COLUMNS = 5;

    private readonly Crowd crowd;
    private readonly RandomGenerator random = new(1);
    private Lumo.Host.Battle battle;

    public CrowdedLawn(Crowd crowd)
    {
        this.crowd = crowd;
        battle = new(with: [new EndlessNight()], stage: EndlessNight.ID, area: VanillaAreaID.halloween);
        HideModels();
        if (crowd.Settled)
            Settle();
        else
            Refill();
    }

    public LevelEngine Level => battle.Level;

    public void Tick(int times)
    {
        battle.Game.Enter();
        var nearest = crowd.Settled ? Level.GetEntityColumnX(SETTLED_COLUMNS) : Level.GetGridLeftX();
        for (var i = 0; i < times; i++)
        {
            Level.Update();
            StepBack(nearest);
            if (!crowd.Settled)
                Refill();
        }
    }

    public byte[] Save()
    {
        battle.Game.Enter();
        return SaveFile.Write(Level.ToSerializable());
    }

    public void Restore(byte[] file)
    {
        var restored = battle.Restore(SaveFile.Read(file));
        battle.Dispose();
        battle = restored;
        HideModels();
    }

    public void Dispose() => battle.Dispose();

    // Everybody stays: nobody shoots, and nobody gets as far as the besieged.
    private void Settle()
    {
        Level.SetNoEnergy(true);
        for (var column = 0; column < SETTLED_COLUMNS; column++)
        {
            for (var lane = 0; lane < Level.GetMaxLaneCount(); lane++)
                battle.Spawn(settlers[column % settlers.Length], column, lane);
        }
        for (var i = 0; i < crowd.Walkers; i++)
            Spawn(enemies[i % 3], Level.GetEntityColumnX(SETTLED_COLUMNS), Level.GetEnemySpawnX());
        for (var i = 0; i < crowd.Missiles; i++)
        {
            var missile = Spawn(i % 3 == 0 ? VanillaEffectID.smoke : VanillaProjectileID.arrow,
                Level.GetEntityColumnX(0), Level.GetEntityColumnX(SETTLED_COLUMNS - 1));
            missile.Timeout = int.MaxValue;
        }
        foreach (var entity in Level.GetEntities())
            entity.Health = float.MaxValue;
    }

    private void StepBack(float nearest)
    {
        foreach (var entity in Level.EnumerateEntities())
        {
            if (entity.Type == EntityTypes.ENEMY && entity.Position.X < nearest)
                entity.Position = entity.Position with { X = Level.GetEnemySpawnX() };
        }
    }

    private void HideModels()
    {
        Level.OnEntitySpawn += static entity => entity.SetModelInterface(HiddenModel.Instance);
        foreach (var entity in Level.GetEntities())
            entity.SetModelInterface(HiddenModel.Instance);
    }

    private void Refill()
    {
        battle.Game.Enter();
        for (var column = 0; column < columns.Length; column++)
        {
            for (var lane = 0; lane < Level.GetMaxLaneCount(); lane++)
            {
                if (Level.GetGrid(column, lane)!.GetMainEntity() is null)
                    battle.Spawn(columns[column], column, lane);
            }
        }
        for (var count = Count(EntityTypes.ENEMY); count < crowd.Walkers; count++)
            Spawn(enemies[random.Next(enemies.Length)], Level.GetEntityColumnX(4), Level.GetEnemySpawnX());
        for (var count = Count(EntityTypes.PROJECTILE) + Count(EntityTypes.EFFECT); count < crowd.Missiles; count++)
        {
            if (count % 3 == 0)
                Spawn(VanillaEffectID.smoke, Level.GetEntityColumnX(0), Level.GetEntityColumnX(8));
            else
                Spawn(VanillaProjectileID.arrow, Level.GetEntityColumnX(0), Level.GetEntityColumnX(4)).Velocity = new(10, 0, 0);
        }
    }

    private int Count(int type) => Level.EnumerateEntities(type).Count;

    private Entity Spawn(NamespaceID id, float fromX, float toX)
    {
        var position = new Vector3(random.Next(fromX, toX), 0, Level.GetEntityLaneZ(random.Next(Level.GetMaxLaneCount())));
        if (id == VanillaProjectileID.arrow)
            position = position with { Y = 40 };
        return Level.Spawn(id, position, null) ?? throw new InvalidOperationException($"{id} did not come.");
    }
}

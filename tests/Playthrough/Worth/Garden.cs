/*
 * Runs one trial on a lawn of its own and reduces it to a single number. The constructor sets up
 * battle, cards and friends; the caller then adds what is tested, calls Play once and reads Result
 * before disposing. Play goes second by second, sending enemies, letting the trial act and
 * clearing pickups, while Note credits energy and starshards as they spawn. Damage is measured
 * against the health each enemy had when it was spawned here.
 */
namespace Lumo.Playthrough.Worth;

/// <summary>A lawn on which a contraption is tried.</summary>
public sealed class Garden : IDisposable
{
    public const int LANE = 2;

    /// <summary>
    /// Keeps Send finite: with a haste of 0.94, waits from 8 seconds down add up to only about 133
    /// seconds, and past that its loop would not end.
    /// </summary>
    private const float SHORTEST_WAIT = 0.5f;
    private const float CROWD_SPACE = 24;

    private readonly Trial trial;
    private readonly Battle battle;
    private readonly List<(Entity Enemy, float Health)> enemies = [];
    private readonly float startEnergy;
    private float energy;
    private int starshards;
    private int sent;
    private int held;
    private float nextSecond;

    public Garden(Trial trial, int seed)
    {
        this.trial = trial;
        battle = new Battle(EndlessNight.ID, trial.Area, seed, [new EndlessNight()]);
        startEnergy = Level.Energy;
        battle.GiveBlueprints([.. trial.Blueprints.Select(VanillaContraptionID.Get)]);
        foreach (var card in trial.Measure == Measure.Recharge ? Level.GetAllSeedPacks() : [])
            card?.SetRecharge(0);
        // Listens before the friends are planted, so that what they drop at once is counted.
        Level.OnEntitySpawn += Note;
        foreach (var bed in trial.Friends)
            Plant(bed);
        // Planting the friends has raised this; only what comes later is to be charged.
        Spent = 0;
    }

    public LevelEngine Level => battle.Level;

    /// <summary>What the contraptions cost that were put there, the friends excepted.</summary>
    public int Spent { get; private set; }

    /// <summary>
    /// Computed anew at each read. For energy, drops worth 200, a store that grew by 50 and 100
    /// spent give 150. Held is the last second that was begun, so 90 full seconds give 89.
    /// </summary>
    public float Result => trial.Measure switch
    {
        Measure.Held => held,
        Measure.Energy => energy + Level.Energy - startEnergy - Spent,
        Measure.Starshards => starshards,
        Measure.Recharge => Level.GetAllSeedPacks().Sum(static card => card?.GetRecharge() ?? 0),
        _ => enemies.Sum(static e => e.Health - GetHealth(e.Enemy)),
    };

    public static int GetCost(string kind) => FullGame.Find<EntityDefinition>(VanillaContraptionID.Get(kind))!.GetCost();

    /// <summary>Puts it there as a player would, by the rules of its placement.</summary>
    public Entity Plant(Bed bed)
    {
        // The cost is added before the placement is tried, so a failure that throws has already
        // raised Spent.
        battle.Game.Enter();
        Spent += GetCost(bed.Kind);
        return Level.GetGrid(bed.Column, bed.Lane)!.PlaceEntity(VanillaContraptionID.Get(bed.Kind), new PlaceParams()).entity
            ?? throw new InvalidOperationException($"There is no place for {bed}.");
    }

    /// <summary>Puts it there whatever the rules say.</summary>
    public Entity Put(Bed bed) => battle.Spawn(VanillaContraptionID.Get(bed.Kind), bed.Column, bed.Lane);

    /// <summary>Plants it if there is room.</summary>
    public void PlantIfFree(Bed bed)
    {
        // Without room nothing is spent either, so Trial goes on to its next bed with the same
        // budget.
        if (Level.GetGrid(bed.Column, bed.Lane)!.CanSpawnEntity(VanillaContraptionID.Get(bed.Kind)))
            Plant(bed);
    }

    public void Trigger(params string[] kinds)
    {
        foreach (var contraption in Find(kinds).Where(static entity => entity.CanTrigger()))
            contraption.Trigger();
    }

    public void Evoke(params string[] kinds)
    {
        foreach (var contraption in Find(kinds).Where(static entity => entity.CanEvoke()))
            contraption.Evoke();
    }

    public void Break(params string[] kinds)
    {
        foreach (var contraption in Find(kinds))
            contraption.Die();
    }

    /// <summary>Points out a cell of the lane to those who need to be told.</summary>
    public void Aim(int column)
    {
        // Beacons only store the target here, while cannons that can be clicked fire at once.
        foreach (var beacon in Find("skyward_beacon"))
        {
            SkywardBeacon.SetTargetColumn(beacon, column);
            SkywardBeacon.SetTargetLane(beacon, LANE);
        }
        foreach (var cannon in Find("brick_cannon").Where(static cannon => cannon.CanEmptyHandClick()))
            BrickCannon.Launch(cannon, Level.GetEntityGridPosition(column, LANE));
    }

    public void Play()
    {
        if (trial.Siege is { } siege)
            Gather(siege);
        // The house is checked between whole seconds, so an enemy that crosses the edge ends the
        // run only after its second is over.
        for (var second = 0; second < trial.Seconds && !IsHouseReached(); second++)
        {
            held = second;
            if (trial.Siege is { } more)
                Send(more, second);
            battle.Game.Enter();
            // With At 1 and Every 10 this acts in seconds 1, 11 and 21; with Every 0 only in
            // second 1, and the test for it also keeps the remainder from dividing by zero.
            if (second == trial.At || (second > trial.At && trial.Every > 0 && (second - trial.At) % trial.Every == 0))
                trial.Use?.Invoke(this);
            battle.RunSeconds(1);
            PickUp();
        }
    }

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// Returns an array, so the callers loop over a fixed list even when triggering or breaking
    /// changes the entities of the level.
    /// </summary>
    private Entity[] Find(params string[] kinds) =>
        [.. Level.GetEntities().Where(entity => kinds.Any(kind => entity.IsEntityOf(VanillaContraptionID.Get(kind))) && !entity.IsDead)];

    private void Gather(Siege siege)
    {
        foreach (var lane in siege.Lanes)
        {
            // A crowd of 3 stands at offsets 0, 24 and 48 to the right of its column, and kinds
            // repeat when there are fewer of them than places.
            for (var i = 0; i < siege.Crowd; i++)
                Spawn(siege.Kinds[i % siege.Kinds.Length], Level.GetEntityColumnX(siege.CrowdColumn) + i * CROWD_SPACE, lane);
        }
    }

    private void Send(Siege siege, int second)
    {
        // With a wait of 8 and a haste of 0.94, enemies are due at 0, 8, 15.52 and 22.59, and so
        // come in seconds 0, 8, 16 and 23. Several may come in one second. Kinds and lanes take
        // turns separately.
        for (; nextSecond <= second; sent++)
        {
            Spawn(siege.Kinds[sent % siege.Kinds.Length], Level.GetEnemySpawnX(), siege.Lanes[sent % siege.Lanes.Length]);
            nextSecond += MathF.Max(SHORTEST_WAIT, siege.Wait * MathF.Pow(siege.Haste, sent));
        }
    }

    private void Spawn(string kind, float x, int lane)
    {
        battle.Game.Enter();
        var enemy = Level.Spawn(VanillaEnemyID.Get(kind), new Vector3(x, Level.GetGroundY(x, Level.GetEntityLaneZ(lane)), Level.GetEntityLaneZ(lane)), null)!;
        enemies.Add((enemy, GetHealth(enemy)));
    }

    private bool IsHouseReached() => enemies.Any(e => GetHealth(e.Enemy) > 0 && e.Enemy.Position.X < Level.GetGridLeftX());

    // It was noted when it fell.
    private void PickUp()
    {
        // Removed instead of collected, or the same energy could enter Result twice, through Note
        // and through the level's store.
        foreach (var pickup in Level.FindEntities(static entity => entity.Type == EntityTypes.PICKUP && entity.GetEnergyValue() > 0))
            pickup.Remove();
    }

    private void Note(Entity entity)
    {
        energy += entity.Type == EntityTypes.PICKUP ? entity.GetEnergyValue() : 0;
        // A blueprint for nothing is worth what it would cost.
        if (entity.IsEntityOf(VanillaPickupID.blueprintPickup) && entity.GetPickupContentID() is { } blueprint)
            energy += GetCost(blueprint.Path);
        starshards += entity.IsEntityOf(VanillaPickupID.starshard) ? 1 : 0;
    }

    // Who fights for the house is beaten, too.
    private static float GetHealth(Entity enemy) => enemy.IsDead || enemy.Removed || !enemy.IsHostileEntity()
        ? 0
        : enemy.Health + enemy.GetActiveArmorSlots().Sum(slot => enemy.GetArmorAtSlot(slot)!.Health);
}

namespace Lumo.Host;

/// <summary>
/// A battle without screen and sound, ready for its first tick:
/// <code>
/// var battle = new Battle();
/// var block = battle.Spawn(SmallMod.BLOCK, column: 3, lane: 2);
/// battle.Run(30);
/// </code>
/// </summary>
public sealed partial class Battle : IDisposable
{
    private static readonly Lazy<BattleContent> small = new(static () =>
        new([new SmallMod()], SmallMod.LAWN, SmallMod.PEACE, SmallMod.NORMAL));
    private static BattleContent? content;

    /// <param name="with">Definitions of this battle only. They replace others with their names.</param>
    /// <param name="prepare">What happens on the lawn before the battle starts.</param>
    /// <param name="collisions">Finds the contacts in place of the engine's own system.</param>
    public Battle(
        NamespaceID? stage = null, NamespaceID? area = null, int seed = 1, IReadOnlyList<Definition>? with = null,
        NamespaceID? difficulty = null, Action<Battle>? prepare = null, ICollisionSystem? collisions = null)
    {
        Game = new TestGame(Content.Mods, with ?? []);
        Level = new LevelEngine(Game, Game, collisions ?? CreateCollisionSystem());
        AttachComponents();
        Level.SetDifficulty(difficulty ?? Content.Difficulty);
        Level.Init(area ?? Content.Area, stage ?? Content.Stage, new LevelOption { RightFaction = 1, MaxEnergy = 9990 }, seed);
        Level.SetArtifactRNG(Level.CreateRNG());
        Level.Setup();
        prepare?.Invoke(this);
        Level.Start();
        Game.ThrowErrors();
    }

    private Battle(TestGame game, SerializableLevel saved)
    {
        Game = game;
        Level = LevelEngine.CreateFromSerializable(saved, game, game, CreateCollisionSystem());
        AttachComponents();
        Level.InitComponentsFromSerializable(saved);
        Level.LoadComponentsFromSerializable(saved);
        Level.AreaDefinition.PostLoad(Level);
        Game.ThrowErrors();
    }

    /// <summary>What the battles of this process are made of. A test project with content of its own sets it before its first test.</summary>
    public static BattleContent Content
    {
        get => content ?? small.Value;
        set => content = value;
    }

    public TestGame Game { get; }
    public LevelEngine Level { get; }

    /// <summary>Goes on for that many ticks. Throws what the level logs as an error on the way.</summary>
    public void Run(int ticks = 1)
    {
        Game.Enter();
        for (var i = 0; i < ticks; i++)
        {
            Level.Update();
            Game.ThrowErrors();
        }
    }

    public void RunSeconds(float seconds) => Run((int)MathF.Round(seconds * Level.TPS));

    /// <summary>Goes on until something is so, and fails when it takes too long.</summary>
    public void RunUntil(Func<bool> condition, int mostTicks = 3600)
    {
        for (var i = 0; !condition(); i++)
        {
            if (i == mostTicks)
                throw new TimeoutException($"Not even after {mostTicks} ticks.");
            Run();
        }
    }

    /// <summary>Puts an entity on the ground of a cell, without asking whether it may be there.</summary>
    public Entity Spawn(NamespaceID id, int column, int lane, SpawnParams? param = null)
    {
        Game.Enter();
        return Level.Spawn(id, Level.GetEntityGridPosition(column, lane), null, param) ?? throw new ArgumentException($"There is no entity {id}.");
    }

    /// <summary>Fills the slots with blueprints, ready for use.</summary>
    public void GiveBlueprints(params NamespaceID[] blueprints)
    {
        Game.Enter();
        Level.GiveBlueprints(blueprints);
        Level.FullRechargeAll();
    }

    /// <summary>The battle as a file keeps it.</summary>
    public string Save()
    {
        Game.Enter();
        return SerializeHelper.ToBson(Level.ToSerializable());
    }

    /// <summary>Another battle that goes on from a saved one, in a copy of this one's game.</summary>
    public Battle Restore(string saved) => Restore(SerializeHelper.FromBson<SerializableLevel>(saved));
    public Battle Restore(SerializableLevel saved) => new(Game.Copy(), saved);

    public void Dispose() => Level.Dispose();

    private static BuiltinCollisionSystem CreateCollisionSystem() =>
        new(new QuadTreeParams { size = new Rect(0, -500, 1600, 1600), maxObjects = 3, collapseObjects = 1, maxDepth = 6 });
}

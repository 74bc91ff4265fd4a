using System.Collections;
using System.Collections.Immutable;

namespace Lumo.Host;

/// <summary>
/// The game around one battle: content, triggers and services of its own, so that tests run side by side. <see cref="Global"/> leads to
/// the game that the running test has used last.
/// </summary>
public sealed class TestGame : CallbackSystem, IGlobalGame
{
    private static readonly AsyncLocal<TestGame?> current = new();

    private readonly DefinitionGroup content = new();
    private readonly IReadOnlyList<Definition> more;
    private readonly Dictionary<Type, object> services = [];

    public TestGame(IReadOnlyList<Mod> mods, IReadOnlyList<Definition> more)
    {
        this.more = more;
        Enter();
        Mods = mods;
        Saves = new TestSaves(this);
        Use<IGlobalGame>(this);
        Use<IGlobalSaveData>(Saves);
        Use<IGlobalOptions>(Options);
        Use<IGlobalLocalization>(new SourceTexts());
        // The first one with a name is found, so a test can replace what the mods have.
        foreach (var definition in more.Concat(mods.SelectMany(mod => mod.GetDefinitions())))
            content.Add(definition);
        foreach (var trigger in mods.SelectMany(mod => mod.GetTriggers()).Concat(more.SelectMany(definition => definition.GetTriggers())))
            AddTrigger(trigger);
        foreach (var definition in more.OfType<ICachedDefinition>())
        {
            definition.ClearCaches();
            definition.CacheContents(this);
        }
    }

    public static TestGame Current => current.Value ?? throw new InvalidOperationException("This test has no game yet: make a battle first.");
    internal static TestGame? CurrentOrNone => current.Value;

    public IReadOnlyList<Mod> Mods { get; }
    public TestSaves Saves { get; }
    public TestOptions Options { get; } = new();

    /// <summary>The calls that the silent services got, in order.</summary>
    public List<ServiceCall> Calls { get; } = [];

    /// <summary>Errors in the log. The host throws them, unless the test expects some.</summary>
    public List<string> Errors { get; } = [];
    public bool ExpectsErrors { get; set; }

    string IGlobalGame.DefaultNamespace => GameSetup.NAMESPACE;

    /// <summary>Another game with the same content, options and progress. What happens in one does not reach the other.</summary>
    public TestGame Copy()
    {
        var copy = new TestGame(Mods, more);
        copy.Options.CopyFrom(Options);
        copy.Saves.CopyFrom(Saves);
        return copy;
    }

    /// <summary>Makes this the game that <see cref="Global"/> leads to.</summary>
    public void Enter() => current.Value = this;

    /// <summary>The service that answers for an interface; one that only records its calls, if there is no better one.</summary>
    public T Get<T>() where T : class
    {
        if (!services.TryGetValue(typeof(T), out var service))
            services[typeof(T)] = service = SilentService.Of<T>(this);
        return (T)service;
    }

    public void Use<T>(T service) where T : class => services[typeof(T)] = service;

    public void AddTrigger(ITrigger trigger) => AddCallback(trigger);
    public bool RemoveTrigger(ITrigger trigger) => RemoveCallback(trigger);

    public T? GetDefinition<T>(string type, NamespaceID? defRef) where T : Definition => content.GetDefinition<T>(type, defRef);
    public ImmutableArray<T> GetDefinitions<T>(string type) where T : Definition => content.GetDefinitions<T>(type);
    public ImmutableArray<Definition> GetDefinitions() => content.GetDefinitions();

    public bool IsMobile() => false;
    public bool UseMobileLayout() => false;
    public NamespaceID[] GetAllUnlockConditions() => [];

    public Task StartCoroutine(IEnumerator routine)
    {
        while (routine.MoveNext())
        {
        }
        return Task.CompletedTask;
    }

    internal void NoteLog(LogType type, string message, Exception? exception)
    {
        if (type is LogType.Error or LogType.Exception)
            Errors.Add(exception?.ToString() ?? message);
    }

    internal void ThrowErrors()
    {
        if (Errors.Count > 0 && !ExpectsErrors)
            throw new InvalidOperationException($"The log has errors, first this: {Errors[0]}");
    }
}

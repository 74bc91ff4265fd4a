using System.Collections.Immutable;

namespace Lumo.Logic.Modding;

/// <summary>A package of content under one namespace: its definitions, its global rules, and what it saves for each profile.</summary>
public abstract class Mod(string nsp) : IGameContent, IModLogic
{
    private readonly DefinitionGroup definitionGroup = new();
    private readonly List<ITrigger> triggers = [];

    public string Namespace { get; } = nsp;

    /// <summary>After all of the mod's content was added.</summary>
    public virtual void Init(IGlobalGame game) { }

    /// <summary>After every mod had its <see cref="Init"/>.</summary>
    public virtual void LateInit(IGlobalGame game) { }

    /// <summary>Once mods, options and saves are loaded.</summary>
    public virtual void PostGameInit() { }

    /// <summary>After all mods joined the game, and whenever content is loaded again.</summary>
    public virtual void PostReloadMods(IGlobalGame game)
    {
        foreach (var definition in GetDefinitions())
        {
            if (definition is not ICachedDefinition cached)
                continue;
            cached.ClearCaches();
            cached.CacheContents(game);
        }
    }

    public abstract ModSaveData CreateSaveData();

    /// <summary>Throws for a text that it cannot accept.</summary>
    public abstract ModSaveData LoadSaveData(string json);

    /// <summary>After the save data of every mod was loaded for a profile.</summary>
    public virtual void PostAllSaveDataLoaded() { }

    /// <summary>Adds a definition with the triggers that it declares.</summary>
    public void AddDefinition(Definition def)
    {
        ArgumentNullException.ThrowIfNull(def);
        definitionGroup.Add(def);
        triggers.AddRange(def.GetTriggers());
    }

    public void AddTrigger<T>(CallbackType<T> callbackID, Action<T, CallbackResult> action, int priority = 0, object? filter = null) =>
        triggers.Add(new Trigger<T>(callbackID, action, priority, filter));

    public void ApplyGlobalCallbacks(IGlobalCallbacks implements) => implements.Apply(this);

    public ImmutableArray<Definition> GetDefinitions() => definitionGroup.GetDefinitions();
    public T? GetDefinition<T>(string type, NamespaceID? defRef) where T : Definition => definitionGroup.GetDefinition<T>(type, defRef);
    public ImmutableArray<T> GetDefinitions<T>(string type) where T : Definition => definitionGroup.GetDefinitions<T>(type);
    public ITrigger[] GetTriggers() => [.. triggers];

    Definition[] IModLogic.GetDefinitions() => [.. GetDefinitions()];

    protected static string Serialize(object obj) => SerializeHelper.ToBson(obj);
    protected static T Deserialize<T>(string json) => SerializeHelper.FromBson<T>(json);

    /// <summary>Makes a class of the mod's save data known, in <see cref="Init"/>, before anything is saved or read.</summary>
    protected static void RegisterSerializableType<T>() => SerializeHelper.RegisterClass<T>();
}

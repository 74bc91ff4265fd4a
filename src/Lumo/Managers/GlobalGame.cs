using System.Collections;
using System.Collections.Immutable;

namespace Lumo.Managers;

/// <summary>The running game: every mod's definitions and triggers, and properties that belong to no level.</summary>
public sealed class GlobalGame(MainManager main) : CallbackSystem, IGlobalGame
{
    private readonly PropertyDictionary propertyDict = new();
    private readonly DefinitionGroup definitionGroup = new();

    public string DefaultNamespace => main.BuiltinNamespace;

    public bool IsMobile() => main.IsMobile();
    public bool UseMobileLayout() => main.UseMobileLayout();
    public Task StartCoroutine(IEnumerator routine) => main.CoroutineManager.ToTask(routine);
    public NamespaceID[] GetAllUnlockConditions() => main.ResourceManager.GetAllUnlockConditions();

    /// <summary>Takes in a mod's content. Of two definitions with one name, the first is found.</summary>
    public void AddMod(IModLogic mod)
    {
        foreach (var definition in mod.GetDefinitions())
            definitionGroup.Add(definition);
        foreach (var trigger in mod.GetTriggers())
            AddTrigger(trigger);
    }

    public T? GetDefinition<T>(string type, NamespaceID? defRef) where T : Definition => definitionGroup.GetDefinition<T>(type, defRef);
    public ImmutableArray<T> GetDefinitions<T>(string type) where T : Definition => definitionGroup.GetDefinitions<T>(type);
    public ImmutableArray<Definition> GetDefinitions() => definitionGroup.GetDefinitions();

    public void AddTrigger(ITrigger trigger) => AddCallback(trigger);
    public bool RemoveTrigger(ITrigger trigger) => RemoveCallback(trigger);

    public T? GetProperty<T>(PropertyKey<T> key) => propertyDict.GetProperty(key);
    public bool TryGetProperty<T>(PropertyKey<T> key, out T? value) => propertyDict.TryGetProperty(key, out value);
    public void SetProperty<T>(PropertyKey<T> key, T? value) => propertyDict.SetProperty(key, value);
    public IPropertyKey[] GetPropertyNames() => propertyDict.GetPropertyNames();
}

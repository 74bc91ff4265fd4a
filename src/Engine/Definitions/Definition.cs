namespace Lumo.Engine.Definitions;

/// <summary>
/// The static description of one kind of thing. A definition is made once, when its mod loads, and shared by everything of its kind:
/// it keeps no state of its own.
/// </summary>
public abstract class Definition(string nsp, string name)
{
    private readonly NamespaceID id = new(nsp, name);
    private readonly PropertyDictionary propertyDict = new();
    private readonly List<ITrigger> triggers = [];

    /// <summary>What things of this kind have asked for.</summary>
    internal PropertyAnswers Answers { get; private set; } = new();

    public string Namespace => id.SpaceName;
    public string Name => id.Path;

    public NamespaceID GetID() => id;

    /// <summary>The kind it is filed under, such as "entity".</summary>
    public abstract string GetDefinitionType();

    public bool TryGetProperty<T>(PropertyKey<T> key, out T? value) => propertyDict.TryGetProperty(key, out value);
    public bool TryGetPropertyObject(IPropertyKey key, out object? value) => propertyDict.TryGetPropertyObject(key, out value);
    public T? GetProperty<T>(PropertyKey<T> key) => propertyDict.GetProperty(key);
    public object? GetPropertyObject(IPropertyKey key) => propertyDict.GetPropertyObject(key);
    public void SetProperty<T>(PropertyKey<T> key, T? value)
    {
        if (propertyDict.SetProperty(key, value))
            ForgetAnswers();
    }

    public void SetPropertyObject(IPropertyKey key, object? value)
    {
        if (propertyDict.SetPropertyObject(key, value))
            ForgetAnswers();
    }

    /// <summary>Notes a trigger, which is registered when the definition's mod joins the game.</summary>
    public void AddTrigger<T>(CallbackType<T> callbackID, Action<T, CallbackResult> action, int priority = 0, object? filter = null) =>
        triggers.Add(new Trigger<T>(callbackID, action, priority, filter));

    public ITrigger[] GetTriggers() => [.. triggers];

    /// <summary>Things made from now on ask anew.</summary>
    protected void ForgetAnswers() => Answers = new();

    public override string ToString() => id.ToString();
}

/*
 * Ties a clickable object on a map to the definition that decides its behaviour, and answers
 * property queries for it. Init supplies the map and definition; until then a lookup sees only
 * values set on the element itself, and a click does nothing. The setters write to the element's
 * own dictionary, which GetPropertyObject asks before the definition.
 */
using Lumo.Platform.Scenes;
using Lumo.View.Maps;

namespace Lumo.Maps;

/// <summary>Something on a map that the rules decide about.</summary>
public sealed class MapElement : Component, IMapElement
{
    private readonly PropertyDictionary properties = new();

    public NamespaceIDReference? definitionID;
    public MapElementButton? button;

    public IMapInterface Map { get; private set; } = null!;
    public MapElementDefinition? Definition { get; private set; }

    public void Init(IMapInterface map, MapElementDefinition definition) => (Map, Definition) = (map, definition);
    public void SetActive(bool active) => Object.Active = active;

    /// <summary>Its own value; else that of its definition, or of the first behaviour that has one.</summary>
    public T? GetProperty<T>(PropertyKey<T> key) => GetPropertyObject(key) is T value ? value : default;

    public object? GetPropertyObject(IPropertyKey key)
    {
        // A successful lookup ends the search even if the value found is null.
        if (properties.TryGetPropertyObject(key, out var own))
            return own;
        if (Definition is null)
            return null;
        if (Definition.TryGetPropertyObject(key, out var defined))
            return defined;
        for (var i = 0; i < Definition.GetBehaviourCount(); i++)
        {
            if (Definition.GetBehaviourAt(i).TryGetPropertyObject(key, out var value))
                return value;
        }
        return null;
    }

    public void SetProperty<T>(PropertyKey<T> key, T? value) => properties.SetProperty(key, value);
    public void SetPropertyObject(IPropertyKey key, object? value) => properties.SetPropertyObject(key, value);

    /// <summary>
    /// Definition is read at the click, not here, so Init may run after OnCreate.
    /// </summary>
    protected override void OnCreate() => button?.OnClick += _ => Definition?.OnClick(this);
}

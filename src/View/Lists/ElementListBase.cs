using Lumo.Platform.Scenes;

namespace Lumo.View.Lists;

/// <summary>Like things in a row, each a copy of one template.</summary>
/// <typeparam name="T">What a thing is to its users: the object itself, or its box.</typeparam>
public abstract class ElementListBase<T> : Component where T : class
{
    /// <summary>Holds the things; the list's own object where nothing is named.</summary>
    public T? _listRoot;
    public T? _template;

    private readonly List<T> items = [];

    /// <summary>Sleeping ones included.</summary>
    public int Count => items.Count;

    public SceneObject ListRoot => _listRoot is null ? Object : ObjectOf(_listRoot);

    public T? getElement(int index) => (uint)index < (uint)items.Count ? items[index] : null;
    public TPart? getElement<TPart>(int index) where TPart : class => getElement(index) is { } item ? ObjectOf(item).Get<TPart>() : null;
    public T? getTemplate() => _template;
    public TPart? getTemplate<TPart>() where TPart : class => _template is null ? null : ObjectOf(_template).Get<TPart>();
    public IEnumerable<T> getElements() => items;
    public IEnumerable<TPart?> getElements<TPart>() where TPart : class => items.Select(item => ObjectOf(item).Get<TPart>());
    public int indexOf(T item) => items.IndexOf(item);
    public int indexOf(Component component) => items.FindIndex(item => ObjectOf(item) == component.Object);

    /// <summary>A copy of the template that is not in the list yet.</summary>
    public T CreateItem()
    {
        var item = ObjectOf(_template!).Copy(ListRoot);
        item.Active = true;
        return ItemOf(item);
    }

    public void Add(T item) => Insert(Count, item);

    public void Insert(int index, T item)
    {
        var thing = ObjectOf(item);
        thing.SetParent(ListRoot);
        items.Insert(index, item);
        if (index == Count - 1)
            thing.SiblingIndex = int.MaxValue;
        else
            SortChildren();
    }

    /// <summary>Takes it out of the list and leaves the object alone.</summary>
    public bool Remove(T item) => items.Remove(item);
    public void RemoveAt(int index) => items.RemoveAt(index);

    public bool DestroyItem(T item)
    {
        if (!items.Remove(item))
            return false;
        ObjectOf(item).Destroy();
        return true;
    }

    protected abstract SceneObject ObjectOf(T item);
    protected abstract T ItemOf(SceneObject thing);

    protected void HideTemplate()
    {
        if (_template is not null && ObjectOf(_template) is var template && template.Parent == ListRoot)
            template.Active = false;
    }

    /// <summary>Has so many items from now on, and tells of those that come, those that go, and each that is there.</summary>
    /// <param name="isPooled">Keeps things that are too many asleep, for when there are more again.</param>
    protected void Update(int count, bool isPooled, Action<int, T>? onUpdate, Action<T>? onCreateOrEnable, Action<T>? onDestroyOrDisable)
    {
        var most = Math.Max(Count, count);
        for (var i = 0; i < most; i++)
        {
            if (i >= count)
            {
                Dismiss(isPooled ? i : count, isPooled, onDestroyOrDisable);
                continue;
            }
            var item = Provide(i, isPooled, onCreateOrEnable);
            onUpdate?.Invoke(i, item);
        }
    }

    private T Provide(int index, bool isPooled, Action<T>? onCreateOrEnable)
    {
        var item = getElement(index);
        if (item is not null && (ObjectOf(item).Active || !isPooled))
            return item;
        if (item is null)
            Add(item = CreateItem());
        ObjectOf(item).Active = true;
        onCreateOrEnable?.Invoke(item);
        return item;
    }

    private void Dismiss(int index, bool isPooled, Action<T>? onDestroyOrDisable)
    {
        if (getElement(index) is not { } item || (isPooled && !ObjectOf(item).Active))
            return;
        if (isPooled)
            ObjectOf(item).Active = false;
        else
            DestroyItem(item);
        onDestroyOrDisable?.Invoke(item);
    }

    private void SortChildren()
    {
        foreach (var item in items)
            ObjectOf(item).SiblingIndex = int.MaxValue;
    }
}

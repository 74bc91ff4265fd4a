using Lumo.Platform.Scenes;

namespace Lumo.View.Lists;

/// <summary>Like things in a row, each a copy of one template.</summary>
public sealed class ElementList : Component
{
    public SceneObject? _listRoot;
    public SceneObject? _template;

    /// <summary>Keeps things that are too many asleep, for when there are more again.</summary>
    public bool pooled;

    private readonly List<SceneObject> itemList = [];

    /// <summary>Sleeping ones included.</summary>
    public int Count => itemList.Count;

    public SceneObject ListRoot => _listRoot ?? Object;

    public SceneObject? getElement(int index) => (uint)index < (uint)itemList.Count ? itemList[index] : null;
    public T? getElement<T>(int index) where T : class => getElement(index)?.Get<T>();
    public SceneObject? getTemplate() => _template;
    public T? getTemplate<T>() where T : class => _template?.Get<T>();
    public IEnumerable<SceneObject> getElements() => itemList;
    public IEnumerable<T?> getElements<T>() where T : class => itemList.Select(static item => item.Get<T>());
    public int indexOf(SceneObject item) => itemList.IndexOf(item);
    public int indexOf(Component component) => itemList.IndexOf(component.Object);

    public SceneObject CreateItem()
    {
        var item = _template!.Copy(ListRoot);
        item.Active = true;
        return item;
    }

    public void Add(SceneObject item) => Insert(Count, item);

    public void Insert(int index, SceneObject item)
    {
        item.SetParent(ListRoot);
        itemList.Insert(index, item);
        foreach (var other in itemList)
            other.SiblingIndex = int.MaxValue;
    }

    public bool Remove(SceneObject item) => itemList.Remove(item);
    public void RemoveAt(int index) => itemList.RemoveAt(index);

    public bool DestroyItem(SceneObject item)
    {
        if (!itemList.Remove(item))
            return false;
        item.Destroy();
        return true;
    }

    /// <summary>Has so many items from now on, and tells of those that come, those that go, and each that is there.</summary>
    public void updateList(
        int count, Action<int, SceneObject>? onUpdate = null, Action<SceneObject>? onCreateOrEnable = null, Action<SceneObject>? onDestroyOrDisable = null)
    {
        var most = Math.Max(Count, count);
        for (var i = 0; i < most; i++)
        {
            if (i < count)
                onUpdate?.Invoke(i, Provide(i, onCreateOrEnable));
            else
                Dismiss(i, count, onDestroyOrDisable);
        }
    }

    protected override void OnCreate()
    {
        if (_template?.Parent == ListRoot)
            _template.Active = false;
    }

    private SceneObject Provide(int index, Action<SceneObject>? onCreateOrEnable)
    {
        var item = getElement(index);
        if (item is not null && (item.Active || !pooled))
            return item;
        if (item is null)
            Add(item = CreateItem());
        item.Active = true;
        onCreateOrEnable?.Invoke(item);
        return item;
    }

    private void Dismiss(int index, int count, Action<SceneObject>? onDestroyOrDisable)
    {
        var item = getElement(pooled ? index : count);
        if (item is null || (pooled && !item.Active))
            return;
        if (pooled)
            item.Active = false;
        else
            DestroyItem(item);
        onDestroyOrDisable?.Invoke(item);
    }
}

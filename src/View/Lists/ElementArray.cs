using Lumo.Platform.Scenes;

namespace Lumo.View.Lists;

/// <summary>A fixed number of slots, each with a copy of the template or empty.</summary>
public sealed class ElementArray : Component, IElements
{
    /// <summary>Holds the things; the array's own object where nothing is named.</summary>
    public SceneObject? _listRoot;
    public SceneObject? _template;

    private SceneObject?[] itemArray = [];

    /// <summary>Empty slots included.</summary>
    public int Count => itemArray.Length;

    public SceneObject ListRoot => _listRoot ?? Object;

    public SceneObject? getElement(int index) => (uint)index < (uint)itemArray.Length ? itemArray[index] : null;
    public T? getElement<T>(int index) where T : class => getElement(index)?.Get<T>();
    public SceneObject? getTemplate() => _template;
    public T? getTemplate<T>() where T : class => _template?.Get<T>();
    public IEnumerable<SceneObject?> getElements() => itemArray;
    public IEnumerable<T?> getElements<T>() where T : class => itemArray.Select(static item => item?.Get<T>());
    public int indexOf(SceneObject item) => Array.IndexOf(itemArray, item);
    public int indexOf(Component component) => indexOf(component.Object);

    /// <summary>A copy of the template that is in no slot yet.</summary>
    public SceneObject CreateItem()
    {
        var item = _template!.Copy(ListRoot);
        item.Active = true;
        return item;
    }

    /// <summary>Destroys what stands in slots that go.</summary>
    public void SetCount(int count)
    {
        for (var i = count; i < Count; i++)
            DestroyAt(i);
        Array.Resize(ref itemArray, count);
    }

    /// <summary>Puts it into a slot in place of what was there, which goes on living outside.</summary>
    public void Insert(int index, SceneObject item)
    {
        item.SetParent(ListRoot);
        itemArray[index] = item;
        foreach (var other in itemArray)
            other?.SiblingIndex = int.MaxValue;
    }

    /// <summary>Takes it out of its slot and leaves the object alone.</summary>
    public bool Remove(SceneObject item)
    {
        var index = indexOf(item);
        RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        if ((uint)index < (uint)Count)
            itemArray[index] = null;
    }

    public bool DestroyItem(SceneObject item)
    {
        if (!Remove(item))
            return false;
        item.Destroy();
        return true;
    }

    public bool DestroyAt(int index) => getElement(index) is { IsDestroyed: false } item && DestroyItem(item);

    protected override void OnCreate()
    {
        if (_template?.Parent == ListRoot)
            _template.Active = false;
    }
}

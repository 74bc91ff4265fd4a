using Lumo.Platform.Scenes;

namespace Lumo.View.Lists;

/// <summary>Copies of one template that are known by their place.</summary>
public interface IElements
{
    int Count { get; }
    SceneObject ListRoot { get; }

    SceneObject CreateItem();
    void Insert(int index, SceneObject item);
    bool Remove(SceneObject item);
    T? getElement<T>(int index) where T : class;
    int indexOf(Component component);
}

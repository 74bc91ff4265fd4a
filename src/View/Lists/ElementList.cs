using Lumo.Platform.Scenes;

namespace Lumo.View.Lists;

/// <summary>Like things in a row, each a copy of one template.</summary>
public sealed class ElementList : ElementListBase<SceneObject>, IElements
{
    /// <summary>Keeps things that are too many asleep, for when there are more again.</summary>
    public bool pooled;

    /// <summary>Has so many items from now on, and tells of those that come, those that go, and each that is there.</summary>
    public void updateList(
        int count, Action<int, SceneObject>? onUpdate = null, Action<SceneObject>? onCreateOrEnable = null, Action<SceneObject>? onDestroyOrDisable = null) =>
        Update(count, pooled, onUpdate, onCreateOrEnable, onDestroyOrDisable);

    protected override SceneObject ObjectOf(SceneObject item) => item;
    protected override SceneObject ItemOf(SceneObject thing) => thing;
    protected override void OnCreate() => HideTemplate();
}

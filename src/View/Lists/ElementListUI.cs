using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Lists;

/// <summary>Like widgets in a row, which can have their places at once.</summary>
public sealed class ElementListUI : ElementListBase<Box>
{
    public int count => Count;

    /// <param name="dontDestroy">Keeps widgets that are too many asleep, for when there are more again.</param>
    /// <param name="rebuild">Gives all their places now, for those who cannot wait for the end of the frame.</param>
    public void updateList(
        int count, Action<int, Box>? onUpdate = null, Action<Box>? onCreateOrEnable = null, Action<Box>? onDestroyOrDisable = null,
        bool dontDestroy = false, bool rebuild = false)
    {
        HideTemplate();
        Update(count, dontDestroy, onUpdate, onCreateOrEnable, onDestroyOrDisable);
        if (rebuild)
            ItemOf(ListRoot).Rebuild();
    }

    protected override SceneObject ObjectOf(Box item) => item.Object;
    protected override Box ItemOf(SceneObject thing) => thing.Get<Box>() ?? thing.Add(new Box());
}

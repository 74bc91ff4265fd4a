using Lumo.Platform.Scenes;

namespace Lumo.View.Entities;

/// <summary>Gives everything that shows health a stack of bars, for as long as it does.</summary>
public sealed class HPBarCanvasController : Component
{
    public SceneObject? barItemRoot;
    public HPBarList? barItemTemplate;

    private readonly OrderedDictionary<IHPBarSource, HPBarList?> activeHPBarItems = [];
    private readonly List<IHPBarSource> updateBuffer = [];
    private readonly Pool<HPBarList> barItemPool;

    public HPBarCanvasController() => barItemPool = new(
        () => barItemTemplate!.Object.Copy(barItemRoot).Get<HPBarList>()!,
        taken: static list => list.SetActive(true),
        given: static list => list.SetActive(false),
        dropped: static list => list.Object.Destroy());

    public void AddHPBarSource(IHPBarSource source) => activeHPBarItems.TryAdd(source, null);

    public void RemoveHPBarSource(IHPBarSource source)
    {
        if (activeHPBarItems.Remove(source, out var list) && list.Exists())
            barItemPool.Give(list);
    }

    /// <summary>Once in each frame.</summary>
    public void UpdateHPBars()
    {
        // Sources may come and go meanwhile.
        updateBuffer.Clear();
        updateBuffer.AddRange(activeHPBarItems.Keys);
        foreach (var source in updateBuffer)
        {
            if (activeHPBarItems.TryGetValue(source, out var list))
                UpdateSource(source, list);
        }
    }

    private void UpdateSource(IHPBarSource source, HPBarList? list)
    {
        if (source.IsActive())
        {
            if (!list.Exists())
                activeHPBarItems[source] = list = barItemPool.Take();
            list.Object.Position = source.GetPosition();
            list.Object.LocalPosition = list.Object.LocalPosition with { Z = 0 };
            list.StandUpright();
            source.UpdateHPBarList(list);
        }
        else if (list.Exists())
        {
            activeHPBarItems[source] = null;
            barItemPool.Give(list);
        }
    }
}

namespace Lumo.Foundation.Collections;

/// <summary>Tells what is new, what stays and what has gone between what there is and what there should be.</summary>
public class ListUpdater<T>
{
    private readonly HashSet<T> currentBuffer = [];
    private readonly HashSet<T> removeBuffer = [];

    /// <summary>
    /// Adds and updates in the order of the targets, then removes in the order of the current items. The actions may change the
    /// collection that <paramref name="current"/> came from, but not the targets, and must not call this updater.
    /// </summary>
    public void Update(
        IEnumerable<T> targets, IEnumerable<T> current, Action<T>? addAction, Action<T>? removeAction, Action<T>? updateAction)
    {
        currentBuffer.Clear();
        removeBuffer.Clear();
        foreach (var item in current)
        {
            currentBuffer.Add(item);
            removeBuffer.Add(item);
        }
        foreach (var target in targets)
        {
            removeBuffer.Remove(target);
            if (!currentBuffer.Contains(target))
                addAction?.Invoke(target);
            updateAction?.Invoke(target);
        }
        if (removeAction is null)
            return;
        // Nothing was added after the first removal, so the set still has its order.
        foreach (var item in removeBuffer)
            removeAction(item);
    }
}

using System.Collections;

namespace Lumo.Foundation.Collections;

/// <summary>A list that follows a sequence of sources: what stays keeps its place, what is new comes last.</summary>
public class UpdateList<T> : IEnumerable<T>
{
    private readonly ListUpdater<T> updater = new();
    private readonly List<T> elements;

    public UpdateList() => elements = [];
    public UpdateList(IEnumerable<T> items) => elements = [.. items];

    public virtual IEnumerator<T> GetEnumerator() => elements.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public virtual void Update(IEnumerable<T> validSources) => UpdateElements(validSources);

    public void UpdateElements(IEnumerable<T> validSources) =>
        updater.Update(validSources, elements, AddElement, RemoveElement, null);

    public void AddElement(T element) => elements.Add(element);
    public void RemoveElement(T element) => elements.Remove(element);
}

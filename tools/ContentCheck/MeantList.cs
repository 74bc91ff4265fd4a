using Lumo.Platform.Documents;

namespace Lumo.ContentCheck;

/// <summary>A list of what is missing and meant so: a kind a line, and the names of it. A last * stands for all that begin alike.</summary>
/// <param name="kinds">Only these, where others look for the rest of the list.</param>
public sealed class MeantList(string file, IReadOnlyCollection<string>? kinds = null)
{
    private readonly (string Kind, string Name, int Line)[] items =
        [.. File.ReadLines(file).SelectMany((text, i) =>
            Read(text).Where(item => kinds is null || kinds.Contains(item.Kind)).Select(item => (item.Kind, item.Name, i + 1)))];

    public bool Holds(MissingContent content) => items.Any(item => Covers(item, content));

    /// <summary>What is there, and still stands in the list.</summary>
    public IEnumerable<Mistake> FindOutdated(IReadOnlyCollection<MissingContent> missing) =>
        from item in items
        where !missing.Any(content => Covers(item, content))
        select new Mistake(file, item.Line, item.Kind, $"{item.Name} is there now, so it can leave this list");

    private static bool Covers((string Kind, string Name, int Line) item, MissingContent content) =>
        item.Kind == content.Kind && (item.Name.EndsWith('*') ? content.Name.StartsWith(item.Name[..^1], StringComparison.Ordinal) : item.Name == content.Name);

    private static IEnumerable<(string Kind, string Name)> Read(string line) =>
        line.StartsWith('#') || line.Split(':', 2) is not [var kind, var names] ? []
            : names.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => (kind, name));
}

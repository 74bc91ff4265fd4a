using System.Reflection;
using Lumo.Engine.Definitions;

namespace Lumo.ContentCheck;

/// <summary>Finds the mistakes in a content folder: first those of each document, then what one says of another.</summary>
public sealed class Checker(string folder)
{
    private readonly List<ContentMistake> mistakes = [];
    private readonly ModResource mod = new(Global.BuiltinNamespace);
    private readonly List<XMLReadingReport> reports = [];

    public Catalogue Catalogue { get; private set; } = new(new ModResource(Global.BuiltinNamespace));
    public IReadOnlyList<ContentMistake> Mistakes => mistakes;
    public int FileCount { get; private set; }

    public void Run()
    {
        foreach (var source in MetaSource.FindAll($"{folder}/metas"))
        {
            FileCount += source.Files.Count;
            Read(source);
        }
        Catalogue = new Catalogue(mod);
        var groups = reports.SelectMany(r => r.Identifiers).Where(i => i.Value.Attribute is "requiredGroups" or "requiredNotGroups").Select(i => i.Key);
        foreach (var (id, kind) in Catalogue.GetStrangers(mod).Concat(Catalogue.GetStrangers("unlock group", groups)))
            AddMistake(id, $"there is no {kind} {id}");
        foreach (var group in UnlockCycles.Find(mod.UnlockMetaList))
            AddMistake(UnlockCycles.GetGroups(group).First(), $"the group {group.ID} depends on itself through others");
    }

    /// <summary>Behaviours that entities have in the documents, and no class implements yet.</summary>
    public IReadOnlyList<string> GetMissingBehaviours()
    {
        var written = Assembly.Load("Lumo.Vanilla").GetTypes()
            .Select(type => type.GetCustomAttribute<AutoEntityBehaviourDefinitionAttribute>(inherit: false)?.Name).ToHashSet();
        return [.. reports.SelectMany(report => report.Identifiers)
            .Where(i => i.Value.Node.Name == "behaviour" && i.Value.Attribute == "id" && !written.Contains(i.Key.Path))
            .Select(i => i.Key.Path).Distinct().Order(StringComparer.Ordinal)];
    }

    private void Read(MetaSource source)
    {
        if (!MetaXMLParser.IsKnown(source.Path))
        {
            mistakes.Add(new ContentMistake(source.Files[0], 1, source.Path, "there is no such kind of document"));
            return;
        }
        try
        {
            var document = source.Read();
            var report = XMLReadingReport.Attach(document);
            MetaXMLParser.LoadDocument(mod, source.Path, document, Global.BuiltinNamespace);
            PropertyCheck.Run(report);
            reports.Add(report);
            mistakes.AddRange(report.Finish(document.Root!));
        }
        catch (Exception error) when (error is InvalidDataException or InvalidOperationException or FormatException)
        {
            mistakes.Add(new ContentMistake(source.Files[0], 1, source.Path, error.Message));
        }
    }

    private void AddMistake(NamespaceID id, string message)
    {
        var node = reports.Select(r => r.Identifiers.GetValueOrDefault(id).Node).FirstOrDefault(n => n is not null);
        mistakes.Add(node is null ? new ContentMistake(folder, 0, id.ToString(), message) : new ContentMistake(node, message));
    }
}

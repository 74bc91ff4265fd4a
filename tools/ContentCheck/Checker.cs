/*
 * Loads the documents under the "metas" folder into one ModResource and gathers mistakes on the
 * way, then compares the documents with each other, with the code and with the files beside them.
 * Run does the reading and fills the shared state: the reports, which know where an identifier
 * stands, the nodes of entities and options, and the catalogue. GetMissing and GetBrokenContracts
 * draw on that state, so Run has to come first. Run adds to the lists without clearing them, so a
 * checker is meant for one run.
 */
using System.Reflection;
using System.Xml.Linq;
using Lumo.ContentCheck.Contract;
using Lumo.Engine.Definitions;
using Lumo.Logic.Modding;
using Lumo.Logic.Sprites;
using Lumo.Platform.Documents;

namespace Lumo.ContentCheck;

/// <summary>Finds the mistakes in a content folder: first those of each document, then what one says of another.</summary>
public sealed class Checker(string folder)
{
    // What the game takes of its models by itself.
    private const string MODEL_ICONS = "model_icon/";

    private readonly List<Mistake> mistakes = [];
    private readonly ModResource mod = new(Global.BuiltinNamespace);
    /// <summary>
    /// Holds the documents that were loaded and passed PropertyCheck without a caught error. The
    /// searches for the place of an identifier go through these in reading order, and the first hit
    /// wins.
    /// </summary>
    private readonly List<XMLReadingReport> reports = [];
    private readonly Dictionary<string, XElement> entities = [];
    private readonly Dictionary<string, XElement> options = [];
    private readonly TalkDirections directions = new();

    /// <summary>
    /// Never null, even before Run, but built from an empty resource until then: it knows the names
    /// in the code and no descriptions.
    /// </summary>
    public Catalogue Catalogue { get; private set; } = new(new ModResource(Global.BuiltinNamespace));
    public IReadOnlyList<Mistake> Mistakes => mistakes;
    public int FileCount { get; private set; }

    public void Run()
    {
        foreach (var source in MetaSource.FindAll($"{folder}/metas"))
        {
            FileCount += source.Files.Count;
            Read(source);
        }
        // Has to wait for the loop above, since a catalogue takes its sets of described
        // identifiers when it is built.
        Catalogue = new Catalogue(mod);
        // The catalogue has no references for unlock groups, so they are picked here by the
        // attribute in which they were read.
        var groups = reports.SelectMany(r => r.Identifiers).Where(i => i.Value.Attribute is "requiredGroups" or "requiredNotGroups").Select(i => i.Key);
        foreach (var (id, kind) in Catalogue.GetStrangers(mod).Concat(Catalogue.GetStrangers("unlock group", groups)))
            AddMistake(id, $"there is no {kind} {id}");
        foreach (var group in UnlockCycles.Find(mod.UnlockMetaList))
            AddMistake(UnlockCycles.GetGroups(group).First(), $"the group {group.ID} depends on itself through others");
    }

    /// <summary>What is named in the code or a document, and is not there.</summary>
    public IEnumerable<MissingContent> GetMissing(string root) =>
        Catalogue.GetMissing()
            .Concat(GetMissingBehaviours()).Concat(GetMissingOptions()).Concat(GetMissingSprites()).Concat(GetMissingCards()).Concat(GetMissingRecordings())
            .Concat(directions.FindMissing(Catalogue, folder))
            .DistinctBy(content => (content.Kind, content.Name)).Select(content => content.Locate(root));

    /// <summary>What the rules and the documents expect of each other, and do not find.</summary>
    public IEnumerable<MissingContent> GetBrokenContracts(string root) =>
        new ContractCheck(mod, folder, reports, entities).Find().DistinctBy(content => (content.Kind, content.Name)).Select(content => content.Locate(root));

    private IEnumerable<MissingContent> GetMissingBehaviours()
    {
        // Looks at the attributes on the class itself, so a subclass does not count as written
        // because its base is.
        var written = Assembly.Load("Lumo.Vanilla").GetTypes()
            .SelectMany(type => type.GetCustomAttributes<DefinitionAttribute>(inherit: false)).Select(a => a.Name).ToHashSet();
        // Grouping gives one result for each missing behaviour, placed at its first use, however
        // many entities name it. The namespace is not compared, only the path.
        return from report in reports
               from named in report.Identifiers
               where named.Value.Node.Name == "behaviour" && named.Value.Attribute == "id" && !written.Contains(named.Key.Path)
               group named.Value.Node by named.Key.Path into nodes
               select MissingContent.At(nodes.First(), "behaviour", nodes.Key);
    }

    // A row of the options page shows what a class does. Neither is any use without the other.
    private IEnumerable<MissingContent> GetMissingOptions()
    {
        var written = typeof(OptionWidgetDefinition).Assembly.GetTypes()
            .SelectMany(type => type.GetCustomAttributes<AutoOptionWidgetDefinitionAttribute>()).Select(a => a.Name).ToHashSet();
        // The first half finds classes without a row, the second rows without a class. With
        // classes a and b and rows b and c, it reports a, then c.
        return written.Except(options.Keys).Select(name => new MissingContent("option widget", name, nameof(LogicOptionWidgetNames)))
            .Concat(options.Where(row => !written.Contains(row.Key)).Select(row => MissingContent.At(row.Value, "class of the option widget", row.Key)));
    }

    private IEnumerable<MissingContent> GetMissingSprites()
    {
        var inCode = from table in new[] { typeof(VanillaSprites), typeof(VanillaArchiveBackgrounds) }
                     from field in table.GetFields()
                     where field.GetValue(null) is SpriteReference { ID: not null }
                     select new MissingContent("sprite", ((SpriteReference)field.GetValue(null)!).ID!.Path, table.Name);
        // Uses in documents go before those in code, so that DistinctBy in GetMissing keeps the
        // one with a node to point at. A name such as "model_icon/x" needs no drawing, but a model
        // with the path "x" that is marked as shot; other names need an svg file under "art".
        return reports.SelectMany(report => report.Sprites).Select(named => MissingContent.At(named.Node, "sprite", named.ID.Path)).Concat(inCode)
            .Where(content => content.Name.StartsWith(MODEL_ICONS, StringComparison.Ordinal)
                ? !IsPhotographed(content.Name[MODEL_ICONS.Length..])
                : !File.Exists($"{folder}/art/{content.Name}.svg"));
    }

    // A card shows the model of its entity, unless somebody has drawn another picture for it.
    private IEnumerable<MissingContent> GetMissingCards() =>
        from entry in Catalogue.GetAlmanacEntries(mod, "contraptions", "enemies")
        where NamespaceID.IsValid(entry.id) && !IsPhotographed(EngineModelID.ConcatName(EngineModelID.TYPE_ENTITY, entry.id.Path))
        let place = reports.Select(report => report.Identifiers.GetValueOrDefault(entry.id!).Node).First(found => found is not null)
        select MissingContent.At(place, "picture of the model", entry.id!.Path);

    /// <summary>
    /// False also when there is no such model or no list of models.
    /// </summary>
    private bool IsPhotographed(string model) => mod.ModelMetaList?.metas.FirstOrDefault(meta => meta.GetPath() == model) is { Shot: true };

    private IEnumerable<MissingContent> GetMissingRecordings()
    {
        var sounds = (mod.SoundMetaList?.metas ?? []).SelectMany(meta => meta.samples).Select(sample => sample.path);
        var tracks = (mod.MusicMetaList?.metas ?? []).SelectMany(meta => new[] { meta.MainTrack, meta.SubTrack }).OfType<NamespaceID>();
        // For "musics/x/main" the file sought is "musics/x.xml"; other paths keep their last part.
        // The result carries the full path, so two tracks in one absent file are reported
        // separately.
        return from id in sounds.Concat(tracks)
               // Both tracks of a piece are in one file.
               let file = id.Path.StartsWith("musics/", StringComparison.Ordinal) ? Path.GetDirectoryName(id.Path) : id.Path
               where !File.Exists($"{folder}/{file}.xml")
               let node = reports.Select(report => report.Identifiers.GetValueOrDefault(id).Node).FirstOrDefault(found => found is not null)
               select node is null ? new MissingContent("recording", id.Path) : MissingContent.At(node, "recording", id.Path);
    }

    private void Read(MetaSource source)
    {
        if (!MetaXMLParser.IsKnown(source.Path))
        {
            mistakes.Add(new Mistake(source.Files[0], 1, source.Path, "there is no such kind of document"));
            return;
        }
        try
        {
            var document = source.Read();
            var report = XMLReadingReport.Attach(document);
            MetaXMLParser.LoadDocument(mod, source.Path, document, Global.BuiltinNamespace);
            PropertyCheck.Run(report);
            // An error caught before this step keeps the report out, so the later checks cannot
            // find places in that document, though the resource may already hold some of its
            // content.
            reports.Add(report);
            directions.Read(document);
            // Other kinds of document give an empty list here. TryAdd keeps the first node of an
            // identifier and does not throw on a duplicate.
            foreach (var node in source.Path == "entities" ? document.Root!.Element("entries")?.Elements() ?? [] : [])
                entities.TryAdd((string?)node.Attribute("id") ?? string.Empty, node);
            foreach (var node in source.Path == "options" ? document.Root!.Element("widgets")?.Elements() ?? [] : [])
                options.TryAdd((string?)node.Attribute("id") ?? string.Empty, node);
            mistakes.AddRange(report.Finish(document.Root!));
        }
        catch (Exception error) when (error is InvalidDataException or InvalidOperationException or FormatException)
        {
            // These three kinds of error cost one document, and reading goes on with the next. Any
            // other exception leaves Run.
            mistakes.Add(new Mistake(source.Files[0], 1, source.Path, error.Message));
        }
    }

    private void AddMistake(NamespaceID id, string message)
    {
        var node = reports.Select(r => r.Identifiers.GetValueOrDefault(id).Node).FirstOrDefault(n => n is not null);
        mistakes.Add(node is null ? new Mistake(folder, 0, id.ToString(), message) : new Mistake(node, message));
    }
}

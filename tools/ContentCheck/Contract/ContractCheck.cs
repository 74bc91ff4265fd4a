/*
 * Compares the game's compiled code with its documents and yields a MissingContent for each thing
 * that one side counts on and the other lacks. Find joins the results of all rules, which work on
 * state built once per instance: what the code tells, reads and sets, which names figures listen
 * to, and the behaviour classes by ID. Small helpers turn an entity's metadata into its
 * behaviours, its model and its splinters. Findings about an entity take their file and line from
 * the places, so an entity that is reported must have an entry there.
 */
using System.Reflection;
using System.Xml.Linq;
using Lumo.Engine.Definitions;
using Lumo.Engine.Entities;
using Lumo.Engine.Models;
using Lumo.Platform.Scenes;
using Lumo.Vanilla.GameContent.Behaviours;
using Lumo.Vanilla.Properties;

namespace Lumo.ContentCheck.Contract;

/// <summary>
/// Holds the rules against the documents: what one side says and the other never hears. None of it stops the game, so nobody would notice;
/// a mechanism is just not there. What is meant so stands in meant.txt.
/// </summary>
/// <param name="reports">What was read, of all documents.</param>
/// <param name="places">Where each entity is described.</param>
internal sealed partial class ContractCheck(
    ModResource mod, string folder, IReadOnlyCollection<XMLReadingReport> reports, IReadOnlyDictionary<string, XElement> places)
{
    /// <summary>
    /// Relative to the working directory, so the tool has to be started from the root of the
    /// repository.
    /// </summary>
    private const string COMPANIONS = "tools/ContentCheck/companions.txt";

    /// <summary>
    /// Loaded by name, so that the types are found even if nothing has touched these assemblies
    /// yet. Behaviours are sought here alone, while uses in code are sought here and in the screen
    /// types.
    /// </summary>
    private static readonly Type[] rules = [.. new[] { "Lumo.Engine", "Lumo.Logic", "Lumo.Vanilla" }.SelectMany(name => Assembly.Load(name).GetTypes())];
    private static readonly Type[] screen = [.. new[] { "Lumo.Platform", "Lumo.View", "Lumo" }.SelectMany(name => Assembly.Load(name).GetTypes())];

    private readonly CodeUse code = new(rules.Concat(screen));
    private readonly ModelEars ears = new(folder);
    /// <summary>
    /// Leads from a model's ID path to the path of its template. Models without a path are left
    /// out, and two models with the same key would make ToDictionary throw.
    /// </summary>
    private readonly Dictionary<string, string> templates = (mod.ModelMetaList?.metas ?? [])
        .Where(m => m.Path is not null).ToDictionary(m => m.GetPath(), m => m.Path!.Path);
    /// <summary>
    /// Attributes are not inherited here, so a subclass needs a definition of its own and does not
    /// claim its parent's ID. Two classes with the same ID would throw.
    /// </summary>
    private readonly Dictionary<NamespaceID, (Type Type, BehaviourCode Code)> behaviours = rules
        .Where(static type => !type.IsAbstract && typeof(EntityBehaviourDefinition).IsAssignableFrom(type))
        .SelectMany(static type => type.GetCustomAttributes<DefinitionAttribute>(inherit: false)
            .Select(a => (ID: new NamespaceID(Global.BuiltinNamespace, a.Name), type)))
        .ToDictionary(static found => found.ID, static found => (found.type, new BehaviourCode(found.type)));

    private IReadOnlyList<EntityMeta> Entities => mod.EntityMetaList?.metas ?? [];

    /// <summary>
    /// The collection expression gathers everything before it returns, so an exception in any rule
    /// surfaces here and not while the caller enumerates.
    /// </summary>
    public IEnumerable<MissingContent> Find() =>
    [
        .. FindDeafFigures(), .. FindLonelyBehaviours(), .. FindIdleProperties(), .. FindUngivenAttributes(),
        .. FindUnused(), .. FindUnfinished(), .. FindUnlocks(),
    ];

    /// <summary>Names that the rules tell a figure, and that neither its animators nor its model know.</summary>
    private IEnumerable<MissingContent> FindDeafFigures()
    {
        foreach (var entity in Entities)
        {
            var told = BehavioursOf(entity).SelectMany(behaviour => behaviour.Code.Told).ToHashSet();
            // A behaviour can give the entity other looks than its own model. A name counts as
            // heard if any one of these models listens to it.
            var models = BehavioursOf(entity).SelectMany(behaviour => behaviour.Code.Looks).Append(ModelOf(entity));
            var heard = models.Select(id => templates.GetValueOrDefault(id.Path)).OfType<string>().SelectMany(ears.OfTemplate).ToHashSet();
            // With no ears at all there is nothing to compare, so the entity is passed over; a
            // missing model is the business of FindUnfinished. The first two characters are the
            // prefix "a:" or "m:", which is cut off for the report.
            foreach (var name in told.Where(name => heard.Count > 0 && !heard.Contains(name)))
                yield return At(entity, "unheard", name[2..], $"the rules tell its figure \"{name[2..]}\", and nothing there listens");
        }
        // Buffs and whoever else has no figure of its own.
        var known = Directory.EnumerateFiles($"{folder}/templates", "*.xml", SearchOption.AllDirectories)
            .SelectMany(file => ears.OfTemplate(Path.ChangeExtension(Path.GetRelativePath($"{folder}/templates", file), null))).ToHashSet();
        foreach (var (name, teller) in code.Told.Where(told => !known.Contains(told.Key)))
            yield return new MissingContent("unheard", name[2..], teller.Name, Message: "rules tell it to figures, and none listens");
    }

    /// <summary>Behaviours that read what another behaviour keeps, on an entity that lacks the other one.</summary>
    private IEnumerable<MissingContent> FindLonelyBehaviours() =>
        from entity in Entities
        from behaviour in BehavioursOf(entity)
        from property in behaviour.Code.Reads
        let keeper = property.DeclaringType!
        where behaviours.Values.Any(other => other.Type == keeper) && !BehavioursOf(entity).Any(other => keeper.IsAssignableFrom(other.Type))
        select At(entity, "alone", keeper.GetCustomAttribute<DefinitionAttribute>(inherit: false)!.Name,
            $"{behaviour.Type.Name} leans on {keeper.Name}, which it has not");

    /// <summary>Properties that are read and never set, and those that documents set and nobody reads.</summary>
    private IEnumerable<MissingContent> FindIdleProperties()
    {
        var set = reports.SelectMany(report => report.Properties).Select(property => property.FullName).ToHashSet();
        foreach (var property in code.Read.Where(property => !code.IsSet(property)))
        {
            // Three things must come together: no code sets it, no document sets it, and its
            // default is null or the zero of its type. A property with a default such as 1 is
            // useful without being set.
            if (property.GetValue(null) is IPropertyMeta key && IsNothing(key.DefaultValue) && !set.Contains(key.ToString()!))
                yield return new MissingContent("unset", key.PropertyName, property.DeclaringType!.Name,
                    Message: $"rules read {property.DeclaringType.Name}.{property.Name}, and nothing ever sets it");
        }
        var read = code.Read.Select(property => property.GetValue(null)!.ToString()!).ToHashSet();
        foreach (var (node, name) in reports.SelectMany(report => report.Properties).DistinctBy(property => property.FullName))
        {
            // Only the part after the last slash is reported: "entity/size" gives "size". Without
            // a slash, LastIndexOf gives -1 and the whole name stays.
            if (!read.Contains(name))
                yield return MissingContent.At(node, "unread", name[(name.LastIndexOf('/') + 1)..], $"no rule reads {name}");
        }
    }

    /// <summary>Attributes that a reader asks for, and that no document gives.</summary>
    private IEnumerable<MissingContent> FindUngivenAttributes() =>
        from attribute in reports.SelectMany(report => report.Attributes)
        group attribute.Value by attribute.Key into found
        where !found.Any(item => item.IsGiven)
        select MissingContent.At(found.First().Node, "ungiven", found.Key, "readers ask for it, and no document gives it");

    /// <summary>Whoever lacks what all of its sort have.</summary>
    private IEnumerable<MissingContent> FindUnfinished()
    {
        // Entries stand either directly in a category or in one of its groups, and both count.
        var almanac = (mod.AlmanacMetaList?.categories ?? [])
            .SelectMany(category => category.entries.Concat(category.groups.SelectMany(group => group.entries))).Select(entry => entry.id).ToHashSet();
        var splinters = (mod.FragmentMetaList?.metas ?? []).Select(fragment => fragment.ID).ToHashSet();
        foreach (var entity in Entities)
        {
            var id = new NamespaceID(mod.Namespace, entity.ID);
            if (entity.Behaviours.Contains(id) && !behaviours.ContainsKey(id))
                yield return At(entity, "unfinished", "behaviour", "no class says what it does, and its behaviours do not say includeSelf=\"false\"");
            if (BehavioursOf(entity).Any(behaviour => behaviour.Type == typeof(FragmentedBehaviour)) && !splinters.Contains(SplintersOf(entity)))
                yield return At(entity, "unfinished", "fragment", "its splinters have no colours");
            // The two checks above hold for every entity; those below only for plants, enemies and
            // bosses, so their order around this line matters.
            if (entity.Type is not (EntityTypes.PLANT or EntityTypes.ENEMY or EntityTypes.BOSS))
                continue;
            if (!templates.ContainsKey(ModelOf(entity).Path))
                yield return At(entity, "unfinished", "model", "it has no model");
            if (!almanac.Contains(id))
                yield return At(entity, "unfinished", "almanac", "the almanac does not know it");
            if (entity.Tooltip.Length == 0)
                yield return At(entity, "unfinished", "tooltip", "nothing tells in a few words what it does");
            if (entity.DeathMessage.Length == 0 && entity.Type != EntityTypes.PLANT)
                yield return At(entity, "unfinished", "deathMessage", "nothing is said to whoever loses to it");
        }
    }

    /// <summary>
    /// IDs without a class are dropped silently. FindUnfinished reports the case where the missing
    /// class is the entity's own.
    /// </summary>
    private IEnumerable<(Type Type, BehaviourCode Code)> BehavioursOf(EntityMeta entity) =>
        entity.Behaviours.Where(behaviours.ContainsKey).Select(id => behaviours[id]);

    /// <summary>
    /// A model set in the document wins; otherwise the ID is derived from the entity's own.
    /// </summary>
    private NamespaceID ModelOf(EntityMeta entity) =>
        entity.Properties.GetValueOrDefault(EngineEntityProps.MODEL_ID.ToString()) as NamespaceID
            ?? new NamespaceID(mod.Namespace, entity.ID).ToModelID(EngineModelID.TYPE_ENTITY);

    /// <summary>
    /// Falls back to the entity's own ID. The namespace of a given ID is dropped, since fragments
    /// are compared by path.
    /// </summary>
    private static string SplintersOf(EntityMeta entity) =>
        (entity.Properties.GetValueOrDefault(VanillaContraptionProps.FRAGMENT_ID.ToString()) as NamespaceID)?.Path ?? entity.ID;

    private MissingContent At(EntityMeta entity, string kind, string what, string message) =>
        MissingContent.At(places[entity.ID], kind, $"{what}/{entity.ID}", message);

    /// <summary>
    /// Zero and false are nothing, as they equal a fresh instance of their type. A reference counts
    /// as something unless it is null.
    /// </summary>
    private static bool IsNothing(object? value) =>
        value is null || value.Equals(value.GetType().IsValueType ? Activator.CreateInstance(value.GetType()) : null);
}

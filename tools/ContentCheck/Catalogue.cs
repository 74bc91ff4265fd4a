/*
 * Compares the identifiers that tables in the code name with those that loaded documents describe
 * or refer to, one kind of content at a time. A static list says for each kind which classes to
 * read by reflection and which parts of a ModResource to ask. The constructor turns both sources
 * into sets, against which GetStrangers tests the references found in documents and GetMissing
 * tests the names found in code. The sets are taken once, so the documents must be loaded before
 * the catalogue is built. GetNamed reads the code tables alone and needs no instance.
 */
using System.Reflection;

namespace Lumo.ContentCheck;

/// <summary>Which identifiers there are of each kind, by the documents and by the tables in the code.</summary>
public sealed class Catalogue
{
    /// <summary>One kind of content: who names it in code, who describes it in documents, and who refers to it there.</summary>
    private sealed record Kind(
        string Name, Type[] Tables, Func<ModResource, IEnumerable<string>?>? Described, Func<ModResource, IEnumerable<NamespaceID?>?>[] References);

    /// <summary>
    /// Each row gives a name, the code tables, the way to the described identifiers, and the ways
    /// to the references. A null third argument means that documents do not describe this kind:
    /// GetMissing passes it over, and references to it are held against the code alone. With no
    /// tables, as for "talk character", they are held against the documents alone. The name is the
    /// key of the dictionary below and must be unique, or the constructor throws. The "?." lets a
    /// document that was not loaded count as empty. A reference may also be derived: each armor
    /// implies a model under its own identifier.
    /// </summary>
    private static readonly Kind[] kinds =
    [
        new("entity",
            [
                typeof(VanillaContraptionID), typeof(VanillaEnemyID), typeof(VanillaBossID), typeof(VanillaObstacleID),
                typeof(VanillaCartID), typeof(VanillaPickupID), typeof(VanillaProjectileID), typeof(VanillaEffectID),
                typeof(VanillaContraptionNames), typeof(VanillaEnemyNames), typeof(VanillaBossNames),
            ],
            mod => mod.EntityMetaList?.metas.Select(m => m.ID),
            [
                mod => mod.AreaMetaList?.metas.Select(m => m.Cart), mod => mod.BlueprintMetaList?.Entities.Select(m => m.EntityID),
                mod => mod.SpawnMetaList?.Metas.SelectMany(m => new[] { m.Entity, m.PreviewEntity }),
                mod => GetAlmanacEntries(mod, "contraptions", "enemies").Select(e => e.id), mod => GetAlmanacEntries(mod).Select(e => e.tagSourceEntity),
            ]),
        new("area", [typeof(VanillaAreaID)], mod => mod.AreaMetaList?.metas.Select(m => m.ID),
            [
                mod => mod.MapMetaList?.metas.Select(m => m.area), mod => mod.MapMetaList?.metas.SelectMany(m => m.stages).Select(s => s.area),
                mod => mod.ArcadeMetaList?.metas.Select(m => m.AreaID),
            ]),
        new("area tag", [typeof(LogicAreaTags)], null, [mod => mod.AreaMetaList?.metas.SelectMany(m => m.Tags ?? [])]),
        new("grid", [typeof(VanillaGridID)], mod => mod.GridMetaList?.metas.Select(m => m.ID),
            [mod => mod.AreaMetaList?.metas.SelectMany(m => m.Grids).Select(g => g.ID)]),
        new("armor", [typeof(VanillaArmorID)], mod => mod.ArmorMetaList?.metas.Select(m => m.ID), []),
        new("armor slot", [typeof(LogicArmorSlots)], mod => mod.ArmorMetaList?.slots.Select(m => m.Name), []),
        new("armor type", [typeof(VanillaArmorTypes)], null, [mod => mod.ArmorMetaList?.metas.Select(m => m.Type)]),
        new("armor behaviour", [typeof(VanillaArmorBehaviourID)], null, [mod => mod.ArmorMetaList?.metas.SelectMany(m => m.Behaviours)]),
        new("recharge", [typeof(VanillaRechargeID)], null, [mod => mod.BlueprintMetaList?.Entities.Select(m => m.RechargeID)]),
        new("blueprint error", [typeof(LogicBlueprintErrors)], mod => mod.BlueprintMetaList?.Errors.Select(m => m.ID), []),
        new("blueprint style", [typeof(LogicBlueprintStyles)], mod => mod.BlueprintMetaList?.Styles.Select(m => m.ID), []),
        new("difficulty", [typeof(VanillaDifficulties)], mod => mod.DifficultyMetaList?.metas.Select(m => m.ID), []),
        new("buff", [typeof(VanillaBuffID), typeof(Logic.Entities.FrameworksBuffID)], mod => mod.BuffMetaList?.metas.Select(m => m.ID),
            [mod => mod.DifficultyMetaList?.metas.SelectMany(m => new[] { m.BuffID, m.IZombieBuffID })]),
        new("artifact", [typeof(VanillaArtifactID)], mod => mod.ArtifactMetaList?.metas.Select(m => m.ID),
            [mod => GetAlmanacEntries(mod, "artifacts").Select(e => e.id)]),
        new("fragment", [typeof(VanillaFragmentID)], mod => mod.FragmentMetaList?.metas.Select(m => m.ID), []),
        new("map", [typeof(VanillaMapID)], mod => mod.MapMetaList?.metas.Select(m => m.id), []),
        new("stage", [typeof(VanillaStageID), typeof(VanillaStageNames)], mod => mod.StageMetaList?.metas.Select(m => m.ID),
            [mod => mod.MapMetaList?.metas.SelectMany(m => m.stages).Select(s => s.stage), mod => mod.ArcadeMetaList?.metas.Select(m => m.StageID)]),
        new("spawn", [typeof(VanillaSpawnID)], mod => mod.SpawnMetaList?.Metas.Select(m => m.ID),
            [mod => mod.StageMetaList?.metas.SelectMany(m => m.Spawns ?? [])]),
        new("sound", [typeof(LogicSoundID), typeof(VanillaSoundID)], mod => mod.SoundMetaList?.metas.Select(m => m.name), []),
        new("music", [typeof(LogicMusicID), typeof(VanillaMusicID)], mod => mod.MusicMetaList?.metas.Select(m => m.ID),
            [
                mod => mod.AreaMetaList?.metas.Select(m => m.MusicID), mod => mod.StageMetaList?.metas.Select(m => m.MusicID),
                mod => mod.MapMetaList?.metas.SelectMany(m => m.presets).Select(p => p.music), mod => mod.StoreMetaList?.Presets.Select(p => p.Music),
                mod => GetTalks(mod).Select(t => t.archive.music),
            ]),
        new("talk", [typeof(VanillaTalkID)], mod => GetTalks(mod).Select(t => t.id),
            [
                mod => mod.NoteMetaList?.metas.Select(m => m.startTalk), mod => mod.StageMetaList?.metas.SelectMany(m => m.Talks).Select(t => t.Value),
                mod => mod.MapMetaList?.metas.SelectMany(m => m.loreTalks?.Talks ?? []).Select(t => t.ID),
                mod => mod.StoreMetaList?.LoreTalks?.Talks.Select(t => t.ID),
            ]),
        new("talk character", [], mod => mod.TalkCharacterMetaList?.metas.Select(m => m.id),
            [
                mod => GetTalks(mod).SelectMany(t => t.sections)
                    .SelectMany(s => s.characters.Select(c => c.id).Concat(s.sentences.Select(line => line.speaker))),
                mod => mod.StoreMetaList?.Presets.Select(p => p.Character), mod => mod.StoreMetaList?.Chats.Select(g => g.Character),
                mod => mod.StoreMetaList?.Products.SelectMany(p => p.Talks).Select(t => t.Character),
                mod => GetAlmanacEntries(mod).SelectMany(e => new[] { e.thumbnail?.character, e.picture?.character }),
            ]),
        new("archive tag", [], mod => mod.ArchiveMetaList?.Tags.Select(m => m.ID), [mod => GetTalks(mod).SelectMany(t => t.tags)]),
        new("almanac tag", [typeof(VanillaAlmanacTagID)], mod => mod.AlmanacMetaList?.tags.Select(m => m.id),
            [mod => GetAlmanacEntries(mod).SelectMany(e => e.tags).Select(t => t.tagID), mod => mod.GridMetaList?.layers.Select(m => m.AlmanacTag)]),
        new("almanac enumeration", [], mod => mod.AlmanacMetaList?.enums.Select(m => m.id), [mod => mod.AlmanacMetaList?.tags.Select(m => m.enumType)]),
        new("chapter transition", [typeof(VanillaChapterTransitions)], mod => mod.ChapterTransitionMetaList?.Metas.Select(m => m.ID), []),
        new("map element", [typeof(VanillaMapElementID)], mod => mod.MapMetaList?.elements.Select(m => m.id), []),
        new("statistic", [typeof(LogicStats), typeof(VanillaStats)], mod => mod.StatMetaList?.categories.Select(m => m.ID),
            [mod => mod.StoreMetaList?.Products.SelectMany(p => p.Stages).SelectMany(s => s.Stats).Select(s => s.Category)]),
        new("note", [typeof(VanillaNoteID)], mod => mod.NoteMetaList?.metas.Select(m => m.id), [mod => mod.StageMetaList?.metas.Select(m => m.EndNote)]),
        new("model", [typeof(VanillaModelID)], mod => mod.ModelMetaList?.metas.Select(m => m.GetPath()),
            [
                mod => mod.ArmorMetaList?.metas.Select(m => new NamespaceID(mod.Namespace, m.ID).ToModelID(EngineModelID.TYPE_ARMOR)),
                mod => mod.StageMetaList?.metas.Select(m => m.ClearPickupModel),
                mod => GetAlmanacEntries(mod).SelectMany(e => new[] { e.thumbnail?.model, e.picture?.model }),
            ]),
        new("progress bar", [typeof(VanillaProgressBarID)], mod => mod.ProgressBarMetaList?.metas.Select(m => m.ID), []),
        new("option", [typeof(LogicOptionItemID)], mod => mod.OptionMetaList?.items.Select(m => m.ID), []),
        new("option widget", [typeof(LogicOptionWidgetID)], mod => mod.OptionMetaList?.widgets.Select(m => m.ID), []),
        new("option category", [], mod => mod.OptionMetaList?.categories.Select(m => m.ID), [mod => mod.OptionMetaList?.widgets.Select(m => m.Category)]),
        new("unlock group", [typeof(LogicUnlockGroupID)], mod => mod.UnlockMetaList?.groups.Select(m => m.ID), []),
    ];

    /// <summary>
    /// Keyed by the name of the kind. The two sets stay apart because the queries differ: a
    /// reference is known if either set holds it, while GetMissing asks Described alone. They are
    /// not refreshed when the ModResource changes later, although GetStrangers reads the references
    /// afresh from the one it is given.
    /// </summary>
    private readonly Dictionary<string, (HashSet<NamespaceID> Named, HashSet<NamespaceID> Described)> names;

    /// <summary>
    /// Documents give bare paths, so each is put into the namespace of the mod before it can be
    /// compared with a reference. Texts in the code tables get the built-in namespace in ReadTable
    /// instead, so the two sides meet only if the mod has that namespace, as the one in Checker
    /// does. A kind without a describer, or whose document is absent, gets an empty set, and an
    /// identifier described twice counts once.
    /// </summary>
    public Catalogue(ModResource mod) => names = kinds.ToDictionary(
        kind => kind.Name,
        kind => (
            kind.Tables.SelectMany(ReadTable).ToHashSet(),
            (kind.Described?.Invoke(mod) ?? []).Select(path => new NamespaceID(mod.Namespace, path)).ToHashSet()));

    /// <summary>Identifiers in the documents that neither a document nor the code knows.</summary>
    public IEnumerable<(NamespaceID ID, string Kind)> GetStrangers(ModResource mod) =>
        kinds.SelectMany(kind => kind.References.SelectMany(reference => GetStrangers(kind.Name, reference(mod) ?? [])));

    /// <summary>
    /// Open to callers who gather references by themselves. Checker does so for unlock groups,
    /// whose row lists no references. The kind must be the name of a row, or the lookup throws
    /// KeyNotFoundException. An identifier that is given twice comes back twice.
    /// </summary>
    public IEnumerable<(NamespaceID ID, string Kind)> GetStrangers(string kind, IEnumerable<NamespaceID?> ids)
    {
        // The lookup runs at the call itself, while the query below runs when somebody enumerates
        // it. A wrong kind therefore fails here and not later.
        var (named, described) = names[kind];
        // A null is a reference that was left out, which is no mistake. If the code names "a" and
        // a document describes "b", then of "a", "b", null and "c" only "c" comes back.
        return from id in ids where id is not null && !named.Contains(id) && !described.Contains(id) select (id, kind);
    }

    /// <summary>What the code names and no document describes.</summary>
    public IEnumerable<MissingContent> GetMissing() =>
        from kind in kinds
        where kind.Described is not null
        from table in kind.Tables
        from id in ReadTable(table).Distinct()
        where !names[kind.Name].Described.Contains(id)
        select new MissingContent(kind.Name, id.Path, table.Name);

    /// <summary>All that the code has a name for.</summary>
    public static IEnumerable<(string Kind, NamespaceID ID, Type Table)> GetNamed() =>
        from kind in kinds
        from table in kind.Tables
        from id in ReadTable(table).Distinct()
        select (kind.Name, id, table);

    /// <summary>
    /// Talks are spread over several documents, so their groups are joined into one sequence. There
    /// is no null check as for the other lists: TalkMetas must exist even in an empty ModResource,
    /// because Checker builds a catalogue from one before it has read anything.
    /// </summary>
    private static IEnumerable<TalkGroup> GetTalks(ModResource mod) => mod.TalkMetas.Values.SelectMany(talk => talk.groups);

    /// <summary>
    /// Without names it takes the entries of all categories, with names those of the categories
    /// called exactly so; a name that no category has adds nothing. Entries stand either directly
    /// in a category or in one of its groups, and both are needed, or grouped entries would escape
    /// the checks here and the one for cards in Checker. Without an almanac the result is empty.
    /// </summary>
    internal static IEnumerable<AlmanacMetaEntry> GetAlmanacEntries(ModResource mod, params string[] names) =>
        (mod.AlmanacMetaList?.categories ?? []).Where(category => names.Length == 0 || names.Contains(category.name))
            .SelectMany(category => category.entries.Concat(category.groups.SelectMany(group => group.entries)));

    /// <summary>Identifiers, and the names in tables that hold only those.</summary>
    private static IEnumerable<NamespaceID> ReadTable(Type table) =>
        table.GetFields(BindingFlags.Static | BindingFlags.Public)
            .Select(field => field.GetValue(null) is string name ? new NamespaceID(Global.BuiltinNamespace, name) : field.GetValue(null)).OfType<NamespaceID>()
            .Concat(table.GetNestedTypes().SelectMany(ReadTable));
}

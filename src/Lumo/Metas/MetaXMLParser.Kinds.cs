/*
 * Holds the table by which the parser finds the reader for a document's path. IsKnown asks it for
 * the key; LoadMetaList takes the entry, compares the document's root element with Root and then
 * calls Load, which puts the finished list into the mod. Talks do not pass through here, since
 * LoadDocument picks them out by their "talks/" prefix first.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

public static partial class MetaXMLParser
{
    /// <summary>
    /// Root is the local name the root element must have, or LoadMetaList throws before Load runs.
    /// Load gets the mod, the root and the default namespace. It assigns when its reader has
    /// returned, so a reader that throws leaves the mod's earlier list in place.
    /// </summary>
    private sealed record Kind(string Root, Action<ModResource, XElement, string> Load);

    /// <summary>
    /// Keys are paths as MetaSource forms them: files under "entities/" share the key "entities".
    /// They match by case, and LoadMetaList silently skips a path without a key. Key and root
    /// differ in four entries, such as "progressbars" with the root "bars", so check both when
    /// adding one. A key written twice raises no error; the later entry replaces the earlier.
    /// Blueprints and entities also need the mod's own namespace, and fragments need none.
    /// </summary>
    private static readonly Dictionary<string, Kind> kinds = new(StringComparer.Ordinal)
    {
        ["achievements"] = new("achievements", (mod, root, nsp) => mod.AchievementMetaList = AchievementMetaList.FromXmlNode(root, nsp)),
        ["almanac"] = new("almanac", (mod, root, nsp) => mod.AlmanacMetaList = AlmanacMetaList.FromXmlNode(root, nsp)),
        ["arcade"] = new("arcade", (mod, root, nsp) => mod.ArcadeMetaList = ArcadeMetaList.FromXmlNode(root, nsp)),
        ["archive"] = new("archive", (mod, root, nsp) => mod.ArchiveMetaList = ArchiveMetaList.FromXmlNode(root, nsp)),
        ["areas"] = new("areas", (mod, root, nsp) => mod.AreaMetaList = AreaMetaList.FromXmlNode(root, nsp)),
        ["armors"] = new("armors", (mod, root, nsp) => mod.ArmorMetaList = ArmorMetaList.FromXmlNode(root, nsp)),
        ["artifacts"] = new("artifacts", (mod, root, nsp) => mod.ArtifactMetaList = ArtifactMetaList.FromXmlNode(root, nsp)),
        ["blueprints"] = new("blueprints", (mod, root, nsp) => mod.BlueprintMetaList = BlueprintMetaList.FromXmlNode(mod.Namespace, root, nsp)),
        ["buffs"] = new("buffs", (mod, root, nsp) => mod.BuffMetaList = BuffMetaList.FromXmlNode(root, nsp)),
        ["chaptertransitions"] = new("transitions", (mod, root, nsp) => mod.ChapterTransitionMetaList = ChapterTransitionMetaList.FromXmlNode(root, nsp)),
        ["commands"] = new("commands", (mod, root, nsp) => mod.CommandMetaList = CommandMetaList.FromXmlNode(root, nsp)),
        ["credits"] = new("credits", (mod, root, nsp) => mod.CreditsMetaList = CreditMetaList.FromXmlNode(root, nsp)),
        ["difficulties"] = new("difficulties", (mod, root, nsp) => mod.DifficultyMetaList = DifficultyMetaList.FromXmlNode(root, nsp)),
        ["entities"] = new("entities", (mod, root, nsp) => mod.EntityMetaList = EntityMetaList.FromXmlNode(mod.Namespace, root, nsp)),
        ["fragments"] = new("fragments", (mod, root, _) => mod.FragmentMetaList = FragmentMetaList.FromXmlNode(root)),
        ["grids"] = new("grids", (mod, root, nsp) => mod.GridMetaList = GridMetaList.FromXmlNode(root, nsp)),
        ["mainmenuviews"] = new("views", (mod, root, nsp) => mod.MainmenuViewMetaList = MainmenuViewMetaList.FromXmlNode(root, nsp)),
        ["maps"] = new("maps", (mod, root, nsp) => mod.MapMetaList = MapMetaList.FromXmlNode(root, nsp)),
        ["models"] = new("models", (mod, root, nsp) => mod.ModelMetaList = ModelMetaList.FromXmlNode(root, nsp)),
        ["musics"] = new("musics", (mod, root, nsp) => mod.MusicMetaList = MusicMetaList.FromXmlNode(root, nsp)),
        ["notes"] = new("notes", (mod, root, nsp) => mod.NoteMetaList = NoteMetaList.FromXmlNode(root, nsp)),
        ["options"] = new("options", (mod, root, nsp) => mod.OptionMetaList = OptionMetaList.FromXmlNode(root, nsp)),
        ["progressbars"] = new("bars", (mod, root, nsp) => mod.ProgressBarMetaList = ProgressBarMetaList.FromXmlNode(root, nsp)),
        ["shapes"] = new("shapes", (mod, root, nsp) => mod.ShapeMetaList = ShapeMetaList.FromXmlNode(root, nsp)),
        ["sounds"] = new("sounds", (mod, root, nsp) => mod.SoundMetaList = SoundMetaList.FromXmlNode(root, nsp)),
        ["spawns"] = new("spawns", (mod, root, nsp) => mod.SpawnMetaList = SpawnMetaList.FromXmlNode(root, nsp)),
        ["stages"] = new("stages", (mod, root, nsp) => mod.StageMetaList = StageMetaList.FromXmlNode(root, nsp)),
        ["stats"] = new("stats", (mod, root, nsp) => mod.StatMetaList = StatMetaList.FromXmlNode(root, nsp)),
        ["store"] = new("store", (mod, root, nsp) => mod.StoreMetaList = StoreMetaList.FromXmlNode(root, nsp)),
        ["talkcharacters"] = new("characters", (mod, root, nsp) => mod.TalkCharacterMetaList = TalkCharacterMetaList.FromXmlNode(root, nsp)),
        ["unlocks"] = new("unlocks", (mod, root, nsp) => mod.UnlockMetaList = UnlockMetaList.FromXmlNode(root, nsp)),
    };
}

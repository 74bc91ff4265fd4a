using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What the almanac tells of an entity, an artifact or something else worth a page.</summary>
public sealed partial class AlmanacMetaEntry
{
    public NamespaceID? id { get; private init; }
    /// <summary>The place among the entries that are listed; -1 for a hidden one.</summary>
    public int index { get; private init; }
    public bool hidden { get; private init; }
    /// <summary>In place of the subject's own name.</summary>
    public required string name { get; init; }
    public XMLConditionList? unlock { get; private init; }
    /// <summary>When the player knows of it without having met it.</summary>
    public XMLConditionList? encounterUnlock { get; private init; }
    /// <summary>When its shape is listed before it is unlocked.</summary>
    public XMLConditionList? silhouetteUnlock { get; private init; }
    public AlmanacPicture? thumbnail { get; private init; }
    public AlmanacPicture? picture { get; private init; }
    public bool pictureFixedSize { get; private init; }
    public bool pictureZoom { get; private init; }
    /// <summary>Whose tags it has beside its own.</summary>
    public NamespaceID? tagSourceEntity { get; private init; }
    public required AlmanacEntryTagInfo[] tags { get; init; }
    public required AlmanacVariable[] localVariables { get; init; }
    public required string header { get; init; }
    public required string properties { get; init; }
    public required AlmanacMetaFlavor[] flavors { get; init; }

    public bool IsEmpty() => !NamespaceID.IsValid(id);
    public string[] GetValidFlavors(IGlobalSaveData save) =>
        [.. flavors.Where(flavor => flavor.conditions is null || flavor.conditions.MeetsConditions(save)).Select(flavor => flavor.text)];
    public string[] GetAllFlavors() => [.. flavors.Select(flavor => flavor.text)];
    public AlmanacVariable? GetLocalVariable(string variable) => Array.Find(localVariables, v => v.name == variable);
}

using Lumo.Platform.Scenes;

namespace Lumo.Almanac;

/// <summary>Knows where things lie in the almanac, which is where the player looks for them everywhere else too.</summary>
public sealed partial class AlmanacManager : GameComponent
{
    public int blueprintCountPerRowStandalone = 8;
    public int blueprintCountPerRowMobile = 4;
    public int enemyCountPerRow = 5;
    public int miscCountPerRow = 5;

    public int GetBlueprintCountPerRow() => Main.UseMobileLayout() ? blueprintCountPerRowMobile : blueprintCountPerRowStandalone;
    public int GetEnemyCountPerRow() => enemyCountPerRow;
    public int GetMiscCountPerRow() => miscCountPerRow;

    /// <summary>Adds those of the contraptions that the almanac lists, each in its column; an empty place is null.</summary>
    public void GetOrderedContraptionsByAlmanac(IReadOnlyCollection<NamespaceID> contraptionsID, List<NamespaceID?> appendList) =>
        appendList.AddRange(CompressLayout(GetEntries(LogicAlmanacCategories.CONTRAPTIONS, contraptionsID), GetBlueprintCountPerRow()));

    /// <inheritdoc cref="GetOrderedContraptionsByAlmanac"/>
    public void GetOrderedArtifactsByAlmanac(IReadOnlyCollection<NamespaceID> artifactsID, List<NamespaceID?> appendList) =>
        appendList.AddRange(CompressLayout(GetEntries(LogicAlmanacCategories.ARTIFACTS, artifactsID), miscCountPerRow));

    public ChoosingBlueprintViewData GetChoosingBlueprintViewData(NamespaceID? id, bool isEndless, bool isCommandBlock) =>
        NamespaceID.IsValid(id) && Main.Game.GetSeedDefinition(id) is { } definition
            ? new ChoosingBlueprintViewData { blueprint = Main.ResourceManager.GetBlueprintViewData(definition, isEndless, isCommandBlock) }
            : ChoosingBlueprintViewData.Empty;

    /// <summary>Leaves out rows where nothing is. What is left keeps its column.</summary>
    public static IEnumerable<NamespaceID?> CompressLayout(IEnumerable<NamespaceID?> ids, int countPerRow) =>
        ids.Chunk(countPerRow).Where(static row => Array.Exists(row, static id => id is not null)).SelectMany(static row => row);

    private IEnumerable<NamespaceID?> GetEntries(string category, IReadOnlyCollection<NamespaceID> ids) => Main.ResourceManager.GetAlmanacMetaEntries(category)
        .Select(entry => !entry.hidden && NamespaceID.IsValid(entry.id) && ids.Contains(entry.id) ? entry.id : null);
}

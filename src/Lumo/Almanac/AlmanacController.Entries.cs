using Lumo.View.Almanac;

namespace Lumo.Almanac;

// What is told of one entry.
public sealed partial class AlmanacController
{
    private const string COST_LABEL = "花费：<color=red>{0}</color>";
    private const string RECHARGE_LABEL = "充能时间：<color=red>{0}</color>";
    private const string UNKNOWN = "？？？";
    private const string CONTEXT = "almanac";

    private NamespaceID? activeEnemyEntryID;
    private NamespaceID? activeArtifactEntryID;
    private NamespaceID? activeMiscEntryID;

    public void SetActiveContraptionEntry(NamespaceID? id)
    {
        if (!NamespaceID.IsValid(id))
            return;
        var definition = Main.Game.GetEntityDefinition(id);
        var entry = Find(LogicAlmanacCategories.CONTRAPTIONS, id);
        var name = GetEntityName(LogicAlmanacCategories.CONTRAPTIONS, id, entry);
        var description = definition is null ? string.Empty : GetAlmanacDescription(id, LogicAlmanacCategories.CONTRAPTIONS);
        description = entry is null ? ReplaceHyperlinkReferences(description) : Replace(description, EngineDefinitionTypes.ENTITY, id, entry);
        var recharge = Main.Game.GetRechargeDefinition(definition?.GetRechargeID())?.GetName();
        var rechargeText = string.IsNullOrEmpty(recharge) ? string.Empty : GetTranslatedString(LogicStrings.CONTEXT_RECHARGE_TIME, recharge);
        UpdateEntryTags(ContraptionPage, LogicAlmanacCategories.CONTRAPTIONS, id);
        var (text, icons) = PlaceTags(description);
        ui.SetActiveContraptionEntry(new ModelBuilder(Main.ResourceManager, definition?.GetModelID(), almanacCamera, 0), name, text,
            GetTranslatedString(CONTEXT, COST_LABEL, definition?.GetCost() ?? 0), GetTranslatedString(CONTEXT, RECHARGE_LABEL, rechargeText));
        ui.UpdateContraptionDescriptionIcons(icons);
        UnlockTooltips();
    }

    /// <summary>Whom the player has not met yet can be seen, but not told of.</summary>
    public void SetActiveEnemyEntry(NamespaceID? id)
    {
        if (!NamespaceID.IsValid(id) || Find(LogicAlmanacCategories.ENEMIES, id) is not { } entry)
            return;
        activeEnemyEntryID = id;
        var name = GetEntityName(LogicAlmanacCategories.ENEMIES, id, entry);
        var description = Replace(GetAlmanacDescription(id, LogicAlmanacCategories.ENEMIES), EngineDefinitionTypes.ENTITY, id, entry);
        if (entry.encounterUnlock?.MeetsConditions(Main.SaveManager) == true || Main.SaveManager.IsEnemyEncountered(id))
            UpdateEntryTags(AlmanacPageType.Enemies, LogicAlmanacCategories.ENEMIES, id);
        else
        {
            name = GetTranslatedString(LogicStrings.CONTEXT_ENTITY_NAME, UNKNOWN);
            description = GetTranslatedString(CONTEXT, LogicStrings.NOT_ENCOUNTERED_YET);
            ClearEntryTags(AlmanacPageType.Enemies);
        }
        var (text, icons) = PlaceTags(description);
        var definition = Main.Game.GetEntityDefinition(id);
        var model = new ModelBuilder(Main.ResourceManager, definition?.GetModelID(), almanacCamera, 0);
        ui.SetActiveEnemyEntry(model, name, text, definition?.IsFlyingEnemy() == true);
        ui.UpdateEnemyDescriptionIcons(icons);
        UnlockTooltips();
    }

    public void SetActiveArtifactEntry(NamespaceID? id)
    {
        if (!NamespaceID.IsValid(id) || Find(LogicAlmanacCategories.ARTIFACTS, id) is not { } entry)
            return;
        activeArtifactEntryID = id;
        var name = Main.ResourceManager.GetArtifactName(id);
        var description = Replace(GetAlmanacDescription(id, LogicAlmanacCategories.ARTIFACTS), LogicDefinitionTypes.ARTIFACT, id, entry);
        var unlocked = Main.SaveManager.IsArtifactUnlocked(id);
        if (unlocked)
            UpdateEntryTags(AlmanacPageType.Artifacts, LogicAlmanacCategories.ARTIFACTS, id);
        else
        {
            name = GetTranslatedString(LogicStrings.CONTEXT_ARTIFACT_NAME, UNKNOWN);
            description = GetTranslatedString(CONTEXT, UNKNOWN);
            ClearEntryTags(AlmanacPageType.Artifacts);
        }
        var (text, icons) = PlaceTags(description);
        var sprite = Main.GetFinalSprite(Main.Game.GetArtifactDefinition(id)?.GetSpriteReference());
        ui.SetActiveArtifactEntry(sprite, unlocked ? Color.White : Color.Black, name, text);
        ui.UpdateArtifactDescriptionIcons(icons);
        UnlockTooltips();
    }

    public void SetActiveMiscEntry(NamespaceID? id)
    {
        if (Find(LogicAlmanacCategories.MISC, id) is not { } entry)
            return;
        activeMiscEntryID = id;
        var name = GetTranslatedString(LogicStrings.GetAlmanacNameContext(LogicAlmanacCategories.MISC), entry.name);
        var description = Replace(GetDescription(entry, LogicAlmanacCategories.MISC), EngineDefinitionTypes.ENTITY, id, entry);
        UpdateEntryTags(AlmanacPageType.Miscs, LogicAlmanacCategories.MISC, id);
        var (text, icons) = PlaceTags(description);
        if (entry.picture?.model is { } model && Main.ResourceManager.GetModelMeta(model) is not null)
            ui.SetActiveMiscEntry(new ModelBuilder(Main.ResourceManager, model, almanacCamera, 0), name, text);
        else
            ui.SetActiveMiscEntry(
                Main.AlmanacManager.GetEntryPictureSprite(entry), name, text, entry.pictureFixedSize, entry.picture is not null && entry.pictureZoom);
        ui.UpdateMiscDescriptionIcons(icons);
        UnlockTooltips();
    }

    private static AlmanacMetaEntry? Find(string category, NamespaceID? id) => Main.ResourceManager.GetAlmanacMetaEntry(category, id);

    private static string GetEntityName(string category, NamespaceID id, AlmanacMetaEntry? entry)
    {
        if (!string.IsNullOrEmpty(entry?.name))
            return GetTranslatedString(LogicStrings.GetAlmanacNameContext(category), entry.name);
        return Main.Game.GetEntityDefinition(id) is null ? string.Empty : Main.ResourceManager.GetEntityName(id);
    }

    private string Replace(string description, string definitionType, NamespaceID? id, AlmanacMetaEntry entry) =>
        ReplaceHyperlinkReferences(propReplacer.Replace(description, new AlmanacVariableContext(Main, definitionType, id, entry)));

    private (string Text, AlmanacDescriptionTagViewData[] Icons) PlaceTags(string description)
    {
        var infos = GetDescriptionTagIconInfos(description);
        return (ReplaceText(description, [.. infos.Select(info => info.replacement)]), [.. infos.Select(info => info.viewData)]);
    }
}

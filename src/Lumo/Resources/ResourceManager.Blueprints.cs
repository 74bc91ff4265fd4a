/*
 * Builds the BlueprintViewData a card is drawn from: icon, cost text, trigger flag, grayscale and
 * the pictures of its style. The overloads lead to the one that takes a SeedDefinition; a seed
 * pack hands over its definition and then puts its own cost in place, while an ID that resolves to
 * nothing gets a default card. The style comes last: a callback picks its ID, and the sprites of
 * that style are copied into the data.
 */
using System.Globalization;

namespace Lumo.Resources;

// How the cards of blueprints look.
public sealed partial class ResourceManager
{
    public string GetBlueprintName(NamespaceID? id, bool commandBlock)
    {
        var name = Main.Game.GetBlueprintName(id);
        return commandBlock ? Main.LanguageManager._(LogicStrings.COMMAND_BLOCK_BLUEPRINT_NAME_TEMPLATE, name) : name;
    }

    public string GetBlueprintTooltip(NamespaceID? id) => Main.Game.GetBlueprintTooltip(id);

    /// <summary>What the card of a running level shows.</summary>
    public BlueprintViewData GetBlueprintViewData(SeedPack? seedPack) => seedPack is null
        ? BlueprintViewData.Empty
        : GetBlueprintViewData(seedPack.Definition, seedPack.Level.IsEndless(), seedPack.IsCommandBlock()) with
        {
            cost = seedPack.GetCost().ToString(CultureInfo.InvariantCulture),
        };

    /// <summary>
    /// An invalid ID and a valid one without a definition both end in the default card, so callers
    /// need no check of their own.
    /// </summary>
    public BlueprintViewData GetBlueprintViewData(NamespaceID? id, bool isEndless, bool isCommandBlock) =>
        NamespaceID.IsValid(id) && Main.Game.GetSeedDefinition(id) is { } definition
            ? GetBlueprintViewData(definition, isEndless, isCommandBlock)
            : GetDefaultBlueprintViewData(isCommandBlock);

    public BlueprintViewData GetBlueprintViewData(SeedDefinition definition, bool isEndless, bool isCommandBlock)
    {
        var viewData = new BlueprintViewData
        {
            icon = GetBlueprintIcon(definition),
            cost = GetCostText(definition, isEndless),
            triggerActive = definition.IsTriggerActive(),
            iconGrayscale = isCommandBlock,
        };
        // If no meta is found for the style, null goes to GetFinalSprite for all four pictures,
        // and icon and cost stay as they are.
        return SetBlueprintViewDataStyle(viewData, GetBlueprintStyleMeta(GetBlueprintStyleID(definition, isCommandBlock)));
    }

    /// <summary>For a blueprint that does not exist.</summary>
    public BlueprintViewData GetDefaultBlueprintViewData(bool isCommandBlock) => SetBlueprintViewDataStyle(
        new BlueprintViewData { cost = "0", icon = GetDefaultSprite(), iconGrayscale = isCommandBlock },
        GetBlueprintStyleMeta(isCommandBlock ? LogicBlueprintStyles.commandBlock : LogicBlueprintStyles.normal));

    /// <summary>
    /// The view data carries backgrounds for both layouts but only the icon of the current one, so
    /// it has to be built again after a change of layout.
    /// </summary>
    public Sprite? GetBlueprintIcon(SeedDefinition? definition) =>
        Main.UseMobileLayout() ? GetBlueprintIconMobile(definition) : GetBlueprintIconStandalone(definition);

    /// <summary>What nobody has drawn for the wide cards looks as it does on the others.</summary>
    public Sprite? GetBlueprintIconMobile(SeedDefinition? definition) =>
        Main.GetFinalSprite(definition?.GetMobileIcon()) ?? GetBlueprintIconStandalone(definition);

    /// <summary>
    /// The definition's own icon goes before the picture of its model. The default sprite is chosen
    /// here only when there is no definition.
    /// </summary>
    public Sprite? GetBlueprintIconStandalone(SeedDefinition? definition) => definition is null
        ? GetDefaultSprite()
        : Main.GetFinalSprite(definition.GetIcon()) ?? GetModelIcon(definition.GetModelID());

    /// <summary>The rules give special blueprints a look of their own.</summary>
    public NamespaceID GetBlueprintStyleID(SeedDefinition definition, bool isCommandBlock)
    {
        var result = new CallbackResult(LogicBlueprintStyles.normal);
        Main.Game.RunCallbackWithResultFiltered(LogicCallbacks.GET_BLUEPRINT_STYLE, new(definition, isCommandBlock), result, definition);
        // The result starts as the normal style and keeps it unless a callback sets another.
        // Should it hold null in the end, the fallback still gives callers an ID.
        return result.GetValue<NamespaceID>() ?? LogicBlueprintStyles.normal;
    }

    private BlueprintViewData SetBlueprintViewDataStyle(BlueprintViewData viewData, BlueprintStyleMeta? style) => viewData with
    {
        standaloneBackground = Main.GetFinalSprite(style?.StandaloneBackground),
        mobileBackground = Main.GetFinalSprite(style?.MobileBackground),
        mobileFrameTop = Main.GetFinalSprite(style?.MobileFrameTop),
        mobileFrameBottom = Main.GetFinalSprite(style?.MobileFrameBottom),
    };

    private static string GetCostText(SeedDefinition definition, bool isEndless)
    {
        // This looks at the definition itself, not at the isCommandBlock flag: another blueprint
        // shown as a command block keeps its cost text here.
        if (definition.GetID() == VanillaContraptionID.commandBlock)
            return string.Empty;
        var cost = definition.GetCost().ToString(CultureInfo.InvariantCulture);
        // A cost of 100 reads "100+" for an upgrade blueprint in an endless level, and "100"
        // otherwise.
        return definition.IsUpgradeBlueprint() && isEndless ? $"{cost}+" : cost;
    }
}

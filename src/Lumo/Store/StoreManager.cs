/*
 * Works out which goods the shop shows, where, and at what stage. GetOrderedProducts puts products
 * into cells by their Index and drops empty rows; StoreController keeps the result and has
 * GetProductViewData describe each cell. No sales are recorded here: what is sold is read from the
 * SaveManager's unlocks on each call, so a purchase shows at the next redraw.
 */
using System.Globalization;
using Lumo.Platform.Scenes;
using Lumo.View.Store;

namespace Lumo.Store;

/// <summary>Knows what is for sale, and what has been sold.</summary>
public sealed class StoreManager : GameComponent
{
    public const string PRODUCT_SOLDOUT = "<color=red>售罄</color>";

    /// <summary>Things are sold in stages, each once. After the last the thing is gone.</summary>
    public ProductStageMeta? GetCurrentProductStage(ProductMeta product) =>
        product.Stages.FirstOrDefault(stage => stage.Conditions.IsNullOrMeetsConditions(Main.SaveManager) && !IsSoldout(stage))
            ?? product.Stages.LastOrDefault();

    /// <summary>
    /// A stage is sold once the thing it unlocks is unlocked, by whatever way that happened.
    /// </summary>
    public bool IsSoldout(ProductStageMeta stage) => Main.SaveManager.IsValidAndUnlocked(stage.Unlocks);

    /// <summary>Each product keeps its column; rows that are empty close up.</summary>
    public void GetOrderedProducts(IReadOnlyCollection<NamespaceID> productsID, int countPerRow, List<NamespaceID?> appendList) =>
        appendList.AddRange(CompressLayout(GetIDListByProductOrder(productsID), countPerRow));

    /// <summary>
    /// The Index is the cell: products at 0, 2 and 5 give six cells with nulls at 1, 3 and 4.
    /// Unknown products and negative indexes are left out, and of two with the same Index the first
    /// stays.
    /// </summary>
    public NamespaceID?[] GetIDListByProductOrder(IReadOnlyCollection<NamespaceID> productsID)
    {
        var placed = productsID.Select(id => (ID: id, Index: Main.ResourceManager.GetProductMeta(id)?.Index ?? -1)).Where(item => item.Index >= 0).ToArray();
        var cells = new NamespaceID?[placed.Length == 0 ? 0 : placed.Max(item => item.Index) + 1];
        foreach (var (id, index) in placed)
            cells[index] ??= id;
        return cells;
    }

    /// <summary>
    /// With four to a row and products at 0, 2 and 8, the row of cells 4 to 7 goes and the last
    /// product moves to cell 4, still in the first column. A count of 0 or less makes one single
    /// row; Chunk accepts no size below 1.
    /// </summary>
    public IEnumerable<NamespaceID?> CompressLayout(NamespaceID?[] ids, int countPerRow) =>
        ids.Chunk(countPerRow <= 0 ? Math.Max(1, ids.Length) : countPerRow).Where(row => Array.Exists(row, id => id is not null)).SelectMany(row => row);

    public StoreChatMeta? GetRandomChat(NamespaceID? characterId, RandomGenerator rng) =>
        Main.ResourceManager.GetCharacterStoreChats(characterId) is { Length: > 0 } chats ? chats.Random(rng) : null;

    public ProductItemViewData GetProductViewData(NamespaceID? id)
    {
        if (Main.ResourceManager.GetProductMeta(id) is not { } product)
            return ProductItemViewData.Empty;
        var (text, price, interactable) = (string.Empty, string.Empty, false);
        if (GetCurrentProductStage(product) is { } stage)
        {
            // When all stages are sold the last one is still returned, so its price stays visible
            // beside the sold-out text. Without any stage both texts are empty and the item cannot
            // be clicked.
            interactable = !IsSoldout(stage);
            var line = interactable ? stage.Text : PRODUCT_SOLDOUT;
            (text, price) = (string.IsNullOrEmpty(line) ? string.Empty : Main.LanguageManager.GetText(line), FormatMoney(stage.Price));
        }
        // A product without a known blueprint gets a default card, and the flag passed below tells
        // whether it has a blueprint ID.
        var card = Main.Game.GetSeedDefinition(product.BlueprintID) is { } seed ? Main.ResourceManager.GetBlueprintViewData(seed, false, false) : default;
        return new ProductItemViewData(false, Main.GetFinalSprite(product.Sprite), card,
            NamespaceID.IsValid(product.BlueprintID), Main.UseMobileLayout(), text, price, interactable);
    }

    internal static string FormatMoney(long money) => money.ToString("N0", CultureInfo.CurrentCulture);
}

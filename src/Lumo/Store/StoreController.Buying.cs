/*
 * Sells the product that was clicked. OnProductClick finds its current stage, turns away sold-out
 * goods and short purses, and asks the player; on a yes, Buy hands out the goods, takes the price,
 * saves and redraws.
 */
namespace Lumo.Store;

// Money for goods.
public sealed partial class StoreController
{
    private const string PURCHASE = "购买物品";
    private const string PURCHASE_DESCRIPTION = "确定以{0:N0}的价格买下这个物品？";
    private const string INSUFFICIENT_MONEY = "金钱不足";
    private const string INSUFFICIENT_MONEY_DESCRIPTION = "你没有足够的金钱！";

    private void OnProductClick(int index)
    {
        // The index counts cells of the visible page. An empty cell has no product, so a click on
        // it ends here.
        if (Main.ResourceManager.GetProductMeta(GetCurrentProduct(index)) is not { } product
            || Main.StoreManager.GetCurrentProductStage(product) is not { } stage || Main.StoreManager.IsSoldout(stage))
            return;
        if (Main.SaveManager.GetMoney() < stage.Price)
        {
            Main.Scene.ShowDialogMessage(Translate(INSUFFICIENT_MONEY), Translate(INSUFFICIENT_MONEY_DESCRIPTION));
            return;
        }
        // One sentence serves as singular and plural; the price is passed as the count and again
        // to fill {0:N0}.
        var description = Main.LanguageManager.GetTextPlural(PURCHASE_DESCRIPTION, PURCHASE_DESCRIPTION, stage.Price, stage.Price);
        Main.Scene.ShowDialogSelect(Translate(PURCHASE), description, isSure =>
        {
            if (isSure)
                Buy(stage);
        });
    }

    private void Buy(ProductStageMeta stage)
    {
        // IsSoldout looks at this very unlock, so it is also what marks the stage as sold.
        if (NamespaceID.IsValid(stage.Unlocks))
            Main.SaveManager.Unlock(stage.Unlocks);
        // Values are added to what is there: 3 with a Value of 2 becomes 5.
        foreach (var stat in stage.Stats.Where(stat => NamespaceID.IsValid(stat.Entry)))
        {
            if (NamespaceID.IsValid(stat.Category))
                Main.SaveManager.SetStat(stat.Category, stat.Entry, Main.SaveManager.GetStat(stat.Category, stat.Entry) + stat.Value);
            else
                Main.SaveManager.SetDirectEntryStat(stat.Entry, Main.SaveManager.GetDirectEntryStat(stat.Entry) + stat.Value);
        }
        // Nothing was bought.
        if (!NamespaceID.IsValid(stage.Unlocks) && stage.Stats.Length == 0)
            return;
        // Goods and payment are both booked before SaveToFile, so the file holds them together.
        // The redraw comes last and shows the next stage.
        Main.SaveManager.AddMoney(-stage.Price);
        Main.SoundManager.Play2D(LogicSoundID.cashRegister);
        Main.SaveManager.SaveToFile();
        UpdateMoney();
        UpdatePage();
    }
}

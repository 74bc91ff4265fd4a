namespace Lumo.Tests.Resources;

public class StoreTests
{
    [Fact]
    public async Task Products_are_sold_by_name_and_what_they_open_is_known()
    {
        using var content = new SmallContent(("store", """
            <store>
              <chats><group character='cat'><chat>Hm.</chat></group><group character='cat'><chat sound='purr'>Ah.</chat></group><group/></chats>
              <products>
                <other/><product/>
                <product id='slot'><unlock><condition required='slots' requiredGroups='never'/></unlock><talks><talk character='cat'>More!</talk></talks>
                  <stages><stage price='5' unlocks='slot_1'><stat entry='bought' value='1'/><stat/></stage></stages></product>
              </products>
            </store>
            """));
        await content.Load();
        var resources = content.Main.ResourceManager;
        var cat = new NamespaceID("lumo", "cat");

        Assert.Equal("lumo:slot", $"{Assert.Single(resources.GetAllProductsID())}");
        var product = resources.GetProductMeta(new NamespaceID("lumo", "slot"))!;
        Assert.Equal((2, "More!", ""), (product.Index, product.GetMessage(cat), product.GetMessage(null)));
        Assert.Single(product.Stages[0].Stats);
        Assert.Equal(["Hm.", "Ah."], resources.GetCharacterStoreChats(cat)!.Select(chat => chat.Text));
        Assert.Equal(["lumo:slot_1", "lumo:slots"], resources.GetAllUnlockConditions().Select(id => $"{id}"));
    }
}

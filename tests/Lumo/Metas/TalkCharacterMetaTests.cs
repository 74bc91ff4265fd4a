namespace Lumo.Tests.Metas;

public class TalkCharacterMetaTests
{
    [Fact]
    public void A_variant_goes_on_from_its_parents()
    {
        var variants = Read("""
            <variant id='hat' parent='happy' width='9'><layer sprite='hat' positionX='3'/></variant>
            <variant id='happy' parent='plain' pivotX='0.1'><unlock/><layer sprite='smile'/></variant>
            <variant id='plain' width='5' height='7' pivotX='0.2' extendRight='4'><layer sprite='body'/></variant>
            <variant id='lost' parent='nobody'/>
            """).variants;

        var hat = variants[0];
        Assert.Equal((9, 7, 0.1f, 0.5f, new Vector2(0, 4)), (hat.width, hat.height, hat.pivotX, hat.pivotY, hat.widthExtend));
        Assert.Equal("lumo:body lumo:smile lumo:hat", string.Join(' ', hat.layers.Select(layer => layer.sprite)));
        Assert.Null(hat.unlock);
        Assert.Equal((0, 0, 0.5f), (variants[3].width, variants[3].layers.Count, variants[3].pivotX));
    }

    [Fact]
    public void A_variant_that_leads_back_to_itself_ends_the_reading()
    {
        var error = Assert.Throws<InvalidDataException>(() => Read("<variant id='a' parent='b'/><variant id='b' parent='a'/>"));
        Assert.Contains("talk character lumo:a", error.Message);
    }

    private static TalkCharacterMeta Read(string variants)
    {
        var mod = new ModResource("lumo");
        MetaXMLParser.LoadMetaList(mod, "talkcharacters", XMLHelper.ReadXmlDocument($"<characters><c id='x'>{variants}</c></characters>"), "lumo");
        return Assert.Single(mod.TalkCharacterMetaList!.metas);
    }
}

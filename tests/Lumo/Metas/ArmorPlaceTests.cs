namespace Lumo.Tests.Metas;

public class ArmorPlaceTests
{
    [Theory]
    [InlineData("id=pot; slot=head type=metal; slot=head", 0)]
    [InlineData("slot=head; slot=head type=metal; slot=head type=metal; slot=head; type=metal", 2)]
    [InlineData("type=metal; slot=head; slot=head; slot=foot", 2)]
    [InlineData("type=metal; type=wood; slot=foot; id=hat", 0)]
    [InlineData("id=hat; slot=head type=wood; slot=foot type=metal", -1)]
    public void The_best_place_fits_and_of_equals_the_last(string places, int expected)
    {
        var pot = new MetaArmorDefinition("lumo", "pot", []);
        pot.SetArmorType(new("lumo", "metal"));
        using var battle = new Battle(with: [pot]);
        var items = places.Split("; ").Select(Read).ToArray();

        var found = new ShapeArmorMeta(items).GetItem(pot.GetID(), new NamespaceID("lumo", "head"));

        Assert.Equal(expected, Array.FindIndex(items, item => ReferenceEquals(item, found)));
    }

    private static ShapeArmorMetaItem Read(string place)
    {
        var values = place.Split(' ').Select(part => part.Split('=')).ToDictionary(part => part[0], part => new NamespaceID("lumo", part[1]));
        return new(values.GetValueOrDefault("id"), values.GetValueOrDefault("type"), values.GetValueOrDefault("slot"), Vector3.Zero, Vector3.One);
    }
}

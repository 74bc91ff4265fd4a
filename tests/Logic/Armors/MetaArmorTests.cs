namespace Lumo.Logic.Tests.Armors;

public class MetaArmorTests
{
    private static readonly ColliderConstructor plate = new("plate", LogicArmorSlots.main, new(20, 30, 10), new(5, 0, 0), new(0.5f, 0, 0.5f));

    private class Fitting : IShapeDefinitionArmor
    {
        public Vector3 GetArmorPosition(NamespaceID slotID, NamespaceID armorID) => slotID == LogicArmorSlots.main ? new(10, 0, 0) : Vector3.Zero;
        public Vector3 GetArmorScale(NamespaceID slotID, NamespaceID armorID) => slotID == LogicArmorSlots.main ? new(2, 1, 1) : Vector3.One;
    }

    [Fact]
    public void Fits_its_colliders_to_the_wearer()
    {
        var armor = new MetaArmorDefinition("test", "mail", [plate]);
        var shape = new ShapeDefinition("test", "fat") { Armors = new Fitting() };
        var fat = new SmallEntity(EntityTypes.ENEMY, "fat");
        fat.SetProperty(LogicEntityProps.SHAPE, shape.GetID());
        var battle = new Battle(with: [armor, shape, fat]);

        Assert.Equal([plate], armor.GetColliderConstructors(battle.Spawn(SmallMod.WALKER, 3, 2), LogicArmorSlots.main));
        var wearer = battle.Spawn(fat.GetID(), 3, 2);
        Assert.Equal([plate], armor.GetColliderConstructors(wearer, LogicArmorSlots.shield));
        Assert.Equal(
            [plate with { size = new(40, 30, 10), offset = new(20, 0, 0) }],
            armor.GetColliderConstructors(wearer, LogicArmorSlots.main));
    }
}

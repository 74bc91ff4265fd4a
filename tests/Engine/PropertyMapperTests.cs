/*
 * Checks how PropertyMapper turns declared fields into registered keys with full names, and how
 * names lead back to keys. The nested classes are the declarations, which EngineSetup registers
 * before the tests read them. The tests look at the resulting names and numbers, and at the
 * warnings EngineSetup collected for duplicate, obsolete and unknown names.
 */
namespace Lumo.Engine.Tests;

public class PropertyMapperTests
{
    // Registered by EngineSetup, in this order.
    [PropertyRegistryRegion("mapping")]
    private static class Declarations
    {
        /// <summary>
        /// Claims two obsolete names, of which pace is also the real name of the next property, and
        /// old_speed is claimed again by GAIT.
        /// </summary>
        public static readonly PropertyMeta<float> SPEED = new("speed", 1.5f, "old_speed", "pace");
        public static readonly PropertyMeta<int> PACE = new("pace");
        public static readonly PropertyMeta<int> GAIT = new("gait", 0, "old_speed");
        public static readonly PropertyMeta<float> SPEED_AGAIN = new("speed");
        public static readonly PropertyMeta<int> SPEED_OF_ANOTHER_TYPE = new("speed");
        /// <summary>
        /// The attribute on the field takes precedence over the region of the class.
        /// </summary>
        [EntityPropertyRegistry("cart")] public static readonly PropertyMeta<int> OF_CART = new("wheels");
        [LevelPropertyRegistry("waves")] private static readonly PropertyMeta<int> ofWaves = new("count");
        /// <summary>
        /// A field holding null must not break the registration, nor be reported as lacking a
        /// region.
        /// </summary>
        public static readonly PropertyMeta<int>? ABSENT = null;
        /// <summary>
        /// The field is private to this nested class, so the tests reach its name through here.
        /// </summary>
        public static string LevelName => ofWaves.ToString();
    }

    /// <summary>
    /// Without a region attribute the definition supplies one; with both of these present the
    /// expected result is buff/slow.
    /// </summary>
    [AutoBuffDefinition("slow"), AutoArmorDefinition("second")]
    private static class DefinitionLike
    {
        public static readonly PropertyMeta<int> TIMEOUT = new("timeout");
    }

    private static class WithoutRegion
    {
        public static readonly PropertyMeta<int> LOST = new("lost");
    }

    [Fact]
    public void The_region_comes_from_the_field_then_the_class_then_the_definition()
    {
        Assert.Equal("test:mapping/speed", Declarations.SPEED.ToString());
        Assert.Equal("test:entity/cart/wheels", Declarations.OF_CART.ToString());
        Assert.Equal("test:level/waves/count", Declarations.LevelName);
        Assert.Equal("test:buff/slow/timeout", DefinitionLike.TIMEOUT.ToString());
        Assert.Equal("test:mapping/speed", PropertyMapper.ConvertToFullName(Declarations.SPEED));
        Assert.True(Declarations.SPEED == PropertyMapper.ConvertFromName("speed", "mapping", "test"));
    }

    [Fact]
    public void Numbers_follow_the_order_of_declaration()
    {
        // Adding 1 to the key moves to the next property within the same namespace, so inserting a
        // field between these breaks the test.
        Assert.Equal(Declarations.SPEED.Key + 1, Declarations.PACE.Key);
        Assert.Equal(Declarations.PACE.Key + 1, Declarations.GAIT.Key);
    }

    [Fact]
    public void Only_a_declaration_without_a_region_is_reported()
    {
        // An unregistered declaration keeps the key 0, and the list names the class and the field.
        Assert.Equal(0, WithoutRegion.LOST.Key);
        Assert.Equal(["WithoutRegion.LOST"], PropertyMapper.DeclarationsWithoutRegion);
    }

    [Fact]
    public void A_duplicate_shares_the_key_if_its_type_agrees()
    {
        // SPEED_AGAIN has the same value type and gets the same key; the int version would read
        // floats as ints, so it stays at 0.
        Assert.Equal(Declarations.SPEED.Key, Declarations.SPEED_AGAIN.Key);
        Assert.Equal(0, Declarations.SPEED_OF_ANOTHER_TYPE.Key);
        Assert.Contains("Duplicate property meta test:mapping/speed", EngineSetup.Warnings);
    }

    [Fact]
    public void Obsolete_names_lead_to_the_first_that_claimed_them()
    {
        // SPEED was declared before GAIT and keeps old_speed. For pace the property really named
        // so wins over SPEED's obsolete claim.
        Assert.True(Declarations.SPEED == PropertyMapper.ConvertFromName("test:mapping/old_speed"));
        Assert.True(Declarations.PACE == PropertyMapper.ConvertFromName("test:mapping/pace"));
        Assert.Contains(
            "Property name \"test:mapping/old_speed\" has been obsoleted, please change it to \"test:mapping/speed\".", EngineSetup.Warnings);
        Assert.Contains(
            "An obsolete name \"test:mapping/old_speed\" of property \"test:mapping/gait\" has already been registed to map \"test:mapping/speed\".",
            EngineSetup.Warnings);
    }

    [Fact]
    public void An_unknown_name_gives_the_invalid_key()
    {
        // The lookup has to come first, as it is what writes the warning checked next.
        Assert.Same(PropertyKeyHelper.Invalid, PropertyMapper.ConvertFromName("test:mapping/nothing"));
        Assert.Contains("Property with name test:mapping/nothing is not registered.", EngineSetup.Warnings);
        // This number was never registered, so there is no name to give.
        Assert.Null(PropertyMapper.ConvertToFullName(new PropertyKey<int>(4000, 7, 0)));
        // A malformed name throws, unlike a well-formed but unknown one, which gives the invalid
        // key.
        Assert.Throws<FormatException>(() => PropertyMapper.ConvertFromName("no good", "mapping", "test"));
    }
}

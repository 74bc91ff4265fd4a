namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of contraptions.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaContraptionProps
{
    /// <summary>A spider may not climb the contraption.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> NO_CLIMB = new("noClimb");
    /// <summary>A defensive contraption.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> DEFENSIVE = new("defensive");
    /// <summary>A producing contraption.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> PRODUCER = new("producer");
    /// <summary>The skeleton horse cannot jump over it.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> BLOCKS_JUMP = new("blocksJump");
    /// <summary>A floor contraption.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> IS_FLOOR = new("isFloor");
    /// <summary>Identifier of the contraption's fragment effect.</summary>
    public static readonly VanillaEntityPropertyMeta<NamespaceID> FRAGMENT_ID = new("fragmentId");
    /// <summary>The green UFO cannot start stealing it.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> NO_ABDUCTION = new("no_abduction");
    /// <summary>The devourer cannot mill it.</summary>
    public static readonly VanillaEntityPropertyMeta<bool> NO_DEVOURER = new("no_devourer");

    public static bool NoClimb(this Entity entity) => entity.GetProperty(NO_CLIMB);

    public static bool IsDefensive(this Entity entity) => entity.GetProperty(DEFENSIVE);
    public static bool IsDefensive(this EntityDefinition definition) => definition.GetProperty(DEFENSIVE);

    public static bool IsProducer(this EntityDefinition definition) => definition.GetProperty(PRODUCER);

    public static bool BlocksJump(this Entity entity) => entity.GetProperty(BLOCKS_JUMP);
    public static bool BlocksJump(this EntityDefinition definition) => definition.GetProperty(BLOCKS_JUMP);

    public static bool IsFloor(this Entity entity) => entity.GetProperty(IS_FLOOR);
    public static bool IsFloor(this EntityDefinition definition) => definition.GetProperty(IS_FLOOR);

    public static NamespaceID? GetFragmentID(this Entity entity) => entity.GetProperty(FRAGMENT_ID);

    public static bool IsNoAbduction(this Entity entity) => entity.GetProperty(NO_ABDUCTION);

    public static bool IsNoDevourer(this Entity entity) => entity.GetProperty(NO_DEVOURER);
}

namespace Lumo.Vanilla.Properties;

/// <summary>How the material of a body or an armor takes a hit.</summary>
[PropertyRegistryRegion("shell")]
public static class VanillaShellProps
{
    /// <summary>Slicing damage on a body with this shell makes it bleed and plays the slicing hit sound (the flesh and grass shells).</summary>
    public static readonly PropertyMeta<bool> SLICE_CRITICAL = new("sliceCritical");
    /// <summary>The shell blocks fire.</summary>
    public static readonly PropertyMeta<bool> BLOCKS_FIRE = new("blocksFire");
    /// <summary>The shell's ordinary hit sound, used when no special hit sound applies.</summary>
    public static readonly PropertyMeta<NamespaceID> HIT_SOUND = new("hitSound");
    /// <summary>
    /// Slicing attacks (knives, the reaper's spin, the pop captain's smash) are stopped by this shell (the diamond, metal, netherrack and stone shells).
    /// </summary>
    public static readonly PropertyMeta<bool> BLOCKS_SLICE = new("blocks_slice");

    public static bool IsSliceCritical(this ShellDefinition definition) => definition.GetProperty(SLICE_CRITICAL);

    public static bool BlocksFire(this ShellDefinition definition) => definition.GetProperty(BLOCKS_FIRE);

    public static NamespaceID? GetHitSound(this ShellDefinition definition) => definition.GetProperty(HIT_SOUND);

    public static bool BlocksSlice(this ShellDefinition definition) => definition.GetProperty(BLOCKS_SLICE);
}

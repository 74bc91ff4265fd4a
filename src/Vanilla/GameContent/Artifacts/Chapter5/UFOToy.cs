/*
 * Counts collected gems of four types in each copy of the artifact and produces one more of the
 * same pickup for every third. The callback maps the pickup to a type, raises that type's count
 * and shows what is left over as coloured text. The counts are packed into one integer property,
 * which the static methods read and write by offset and mask.
 */
using System.Globalization;

namespace Lumo.Vanilla.GameContent.Artifacts.Chapter5;

/// <summary>Three gems of a kind bring a fourth.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.ufoToy)]
public class UFOToy : ArtifactDefinition
{
    /// <summary>
    /// A type number is both the place of its counter in the packed number and the index into
    /// typeColorDict, so constants and colours must keep the same order.
    /// </summary>
    public const int TYPE_RUBY = 0;
    public const int TYPE_EMERALD = 1;
    public const int TYPE_SAPPHIRE = 2;
    public const int TYPE_DIAMOND = 3;

    // Four counters share one number, four bits each.
    public static readonly VanillaArtifactPropertyMeta<int> PROP_COUNT_FLAGS = new("count_flags");

    private const int BITS_PER_TYPE = 4;
    private const int FULL = 3;

    private static readonly Dictionary<NamespaceID, int> pickupTypeDict = new()
    {
        [VanillaPickupID.ruby] = TYPE_RUBY,
        [VanillaPickupID.emerald] = TYPE_EMERALD,
        [VanillaPickupID.sapphire] = TYPE_SAPPHIRE,
        [VanillaPickupID.diamond] = TYPE_DIAMOND,
    };

    private static readonly string[] typeColorDict = ["#FF0000", "#00FF00", "#0000FF", "#00FFFF"];

    public UFOToy(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PICKUP_COLLECT, PostPickupCollectCallback);

    private void PostPickupCollectCallback(EntityCallbackParams param, CallbackResult result)
    {
        var type = GetPickupType(param.entity.GetDefinitionID());
        if (type < 0)
            return;
        foreach (var artifact in param.entity.Level.GetCopies(this))
        {
            var count = GetTypeCount(artifact, type) + 1;
            if (count >= FULL)
            {
                // The callback stores 0 to 2, so this normally runs once. A larger count set
                // through SetTypeCount pays more: 6 + 1 = 7 gives two gems and leaves 1.
                for (var i = 0; i < count / FULL; i++)
                    param.entity.Level.Produce(param.entity.Definition, param.entity.GetCenter(), param.entity);
                artifact.Highlight();
            }

            SetTypeCount(artifact, type, count % FULL);
            artifact.SetDisplayText(GetText(artifact));
        }
    }

    /// <summary>
    /// A type whose count is zero is left out, so two rubies and one diamond show as a red 2
    /// followed by a cyan 1.
    /// </summary>
    private static string GetText(Artifact artifact) => string.Concat(typeColorDict.Select((color, type) =>
        GetTypeCount(artifact, type) is > 0 and var count ? string.Create(CultureInfo.InvariantCulture, $"<color={color}>{count}</color>") : string.Empty));

    /// <summary>
    /// The -1 marks a pickup that is not counted, and the callback stops on it.
    /// </summary>
    public static int GetPickupType(NamespaceID pickupID) => pickupTypeDict.GetValueOrDefault(pickupID, -1);
    public static int GetTypeOffset(int type) => type * BITS_PER_TYPE;
    /// <summary>
    /// Type 1 gives 15 &lt;&lt; 4 = 0xF0. An unknown type gives 0, so reading it yields 0 and
    /// writing it changes nothing.
    /// </summary>
    public static int GetTypeMask(int type) => type is >= TYPE_RUBY and <= TYPE_DIAMOND ? 15 << GetTypeOffset(type) : 0;
    public static int GetTypeCount(Artifact artifact, int type) => (GetCountFlags(artifact) & GetTypeMask(type)) >> GetTypeOffset(type);

    public static void SetTypeCount(Artifact artifact, int type, int count)
    {
        var mask = GetTypeMask(type);
        // Clears the type's four bits, then puts the new count in: 0x12 with type 1 set to 2
        // becomes 0x22. The last mask keeps a count above 15 from spilling into the next counter.
        SetCountFlags(artifact, (GetCountFlags(artifact) & ~mask) | ((count << GetTypeOffset(type)) & mask));
    }

    public static int GetCountFlags(Artifact artifact) => artifact.GetProperty(PROP_COUNT_FLAGS);
    public static void SetCountFlags(Artifact artifact, int value) => artifact.SetProperty(PROP_COUNT_FLAGS, value);
}

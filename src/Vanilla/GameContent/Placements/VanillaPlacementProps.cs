/*
 * Keeps an almanac tag on a placement definition through a pair of extension methods over one
 * shared property key. The tag is optional, so readers must expect null.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>What a placement tells the almanac.</summary>
[PropertyRegistryRegion("placement")]
public static class VanillaPlacementProps
{
    public static readonly PropertyMeta<NamespaceID> ALMANAC_TAG = new("almanacTag");

    public static NamespaceID? GetAlmanacTag(this PlacementDefinition definition) => definition.GetProperty(ALMANAC_TAG);
    public static void SetAlmanacTag(this PlacementDefinition definition, NamespaceID? value) => definition.SetProperty(ALMANAC_TAG, value);
}

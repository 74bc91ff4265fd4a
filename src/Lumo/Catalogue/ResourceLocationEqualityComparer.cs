/*
 * Compares locations by key, type and files; the hash may leave out InternalID, since equal
 * locations still hash alike and Equals settles the rest.
 */
namespace Lumo.Catalogue;

public sealed class ResourceLocationEqualityComparer : IEqualityComparer<ResourceLocation>
{
    public bool Equals(ResourceLocation? x, ResourceLocation? y) =>
        ReferenceEquals(x, y)
        || (x is not null && y is not null && x.Key == y.Key && x.ResourceType == y.ResourceType && x.InternalID == y.InternalID);

    public int GetHashCode(ResourceLocation location) => location.Key.GetHashCode() * 31 + location.ResourceType.GetHashCode();
}

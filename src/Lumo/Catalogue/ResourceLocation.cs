namespace Lumo.Catalogue;

/// <summary>Where an asset of the content can be had.</summary>
/// <param name="Key">Its address, such as "sounds/click".</param>
/// <param name="InternalID">Its files, for messages.</param>
public sealed record ResourceLocation(string Key, Type ResourceType, string InternalID)
{
    public override string ToString() => InternalID;
}

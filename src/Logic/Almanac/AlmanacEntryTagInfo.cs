namespace Lumo.Logic.Almanac;

/// <summary>A tag on an almanac entry, with the value it has there, if tags of its kind have values.</summary>
public readonly record struct AlmanacEntryTagInfo(NamespaceID tagID, string enumValue)
{
    public AlmanacEntryTagInfo(NamespaceID tagID) : this(tagID, string.Empty)
    {
    }
}

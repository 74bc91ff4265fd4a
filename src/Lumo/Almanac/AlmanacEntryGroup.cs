namespace Lumo.Almanac;

/// <summary>Entries under a title, in their places.</summary>
public sealed record AlmanacEntryGroup(string name, NamespaceID?[] entries);

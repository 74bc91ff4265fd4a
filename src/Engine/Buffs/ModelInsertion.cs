namespace Lumo.Engine.Buffs;

/// <summary>A model that a buff adds to its target's, at an anchor. Insertions with the same key are one.</summary>
public record ModelInsertion(string anchorName, NamespaceID key, NamespaceID modelID);

namespace Lumo.Logic.Artifacts;

/// <summary>An artifact chosen before a level. An innate one comes by itself.</summary>
public record struct ArtifactChooseItem(NamespaceID id, bool innate = false);

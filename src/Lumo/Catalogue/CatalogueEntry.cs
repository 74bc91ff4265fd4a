namespace Lumo.Catalogue;

/// <summary>An asset in the catalogue.</summary>
/// <param name="Load">Called on a worker thread.</param>
public sealed record CatalogueEntry(ResourceLocation Location, IReadOnlyList<string> Labels, Func<object> Load);

namespace Lumo.Catalogue;

/// <summary>Finds one mod's assets.</summary>
public interface IResourceLocator
{
    /// <summary>The assets of a type that have this key or carry this label; null when there is none.</summary>
    IReadOnlyList<ResourceLocation>? Locate(string keyOrLabel, Type type);
}

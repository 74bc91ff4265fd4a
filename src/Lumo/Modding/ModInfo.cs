namespace Lumo.Modding;

/// <summary>A mod as the application knows it.</summary>
public sealed class ModInfo(string nsp, IResourceLocator resourceLocator)
{
    public string Namespace { get; } = nsp;
    /// <summary>Levels saved in the middle of play belong to one version.</summary>
    public int LevelDataVersion { get; init; }
    public string DisplayName { get; init; } = string.Empty;
    public bool IsBuiltin { get; init; }
    public IResourceLocator ResourceLocator { get; } = resourceLocator;
    public string? CatalogPath { get; init; }
    /// <summary>Its rules, once they have registered.</summary>
    public IModLogic? Logic { get; set; }
}

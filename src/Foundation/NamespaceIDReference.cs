namespace Lumo.Foundation;

/// <summary>An identifier written as two editable strings on an object of a scene.</summary>
public sealed class NamespaceIDReference
{
    public string? spacename;
    public string? path;
    private NamespaceID? cache;

    /// <summary>The same object for as long as the two strings stay the same.</summary>
    public NamespaceID Get()
    {
        if (cache is null || cache.SpaceName != (spacename ?? "") || cache.Path != (path ?? ""))
            cache = new NamespaceID(spacename, path);
        return cache;
    }
}

namespace Lumo.Foundation;

/// <summary>An identifier written as two editable strings on an object of a scene.</summary>
public sealed class NamespaceIDReference
{
    public string? spacename;
    public string? path;
    private NamespaceID? _cache;

    /// <summary>The same object for as long as the two strings stay the same.</summary>
    public NamespaceID Get()
    {
        if (_cache is null || _cache.SpaceName != (spacename ?? "") || _cache.Path != (path ?? ""))
            _cache = new NamespaceID(spacename, path);
        return _cache;
    }
}

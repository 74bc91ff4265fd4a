namespace Lumo.Platform.Animation;

/// <summary>A number for a name, the same in every run and on every machine, so that saves may hold it.</summary>
public static class NameHash
{
    /// <summary>0 for no name.</summary>
    public static int Of(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return 0;
        var hash = 2166136261u;
        foreach (var character in name)
            hash = (hash ^ character) * 16777619u;
        return (int)hash;
    }
}

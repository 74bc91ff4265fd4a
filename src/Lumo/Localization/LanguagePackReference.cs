namespace Lumo.Localization;

/// <summary>Where a language pack is, whether it is used or not.</summary>
public abstract class LanguagePackReference
{
    public virtual bool IsBuiltin => false;

    public abstract Task<LanguagePackMetadata?> LoadMetadata(LanguageManager manager);
    public abstract Task<LanguagePack?> LoadLanguagePack(LanguageManager manager);

    /// <summary>Names it in the list of packs that are used.</summary>
    public abstract string GetKey();

    /// <summary>What it is called when the player takes it along.</summary>
    public abstract string GetFileName();

    public sealed override string ToString() => GetKey();
}

/// <summary>The game's own languages.</summary>
public sealed class BuiltinLanguagePackReference : LanguagePackReference
{
    public override bool IsBuiltin => true;

    public override async Task<LanguagePackMetadata?> LoadMetadata(LanguageManager manager) =>
        manager.ReadLanguagePackMetadataZip(GetKey(), new MemoryStream(await manager.LoadBuiltinBytes()));

    public override async Task<LanguagePack?> LoadLanguagePack(LanguageManager manager) =>
        manager.ReadLanguagePackZip(GetKey(), new MemoryStream(await manager.LoadBuiltinBytes()));

    public override string GetKey() => LanguageManager.BUILTIN_PACK_KEY;
    public override string GetFileName() => "builtin";
    public override bool Equals(object? other) => other is BuiltinLanguagePackReference;
    public override int GetHashCode() => 0;
}

/// <summary>A zip file or a folder that a player has put there.</summary>
public sealed class ExternalLanguagePackReference(string path, bool isDirectory) : LanguagePackReference
{
    public string path { get; } = path;
    public bool isDirectory { get; } = isDirectory;

    public override Task<LanguagePackMetadata?> LoadMetadata(LanguageManager manager) => Task.FromResult(
        isDirectory ? manager.ReadLanguagePackMetadataDirectory(GetKey(), path) : ReadZip(manager.Disk, manager.ReadLanguagePackMetadataZip));

    public override Task<LanguagePack?> LoadLanguagePack(LanguageManager manager) => Task.FromResult(
        isDirectory ? manager.ReadLanguagePackDirectory(GetKey(), path) : ReadZip(manager.Disk, manager.ReadLanguagePackZip));

    public override string GetKey() => isDirectory ? $"<{GetFileName()}>" : GetFileName();
    public override string GetFileName() => Path.GetFileName(path);
    public override bool Equals(object? other) => other is ExternalLanguagePackReference that && that.path == path && that.isDirectory == isDirectory;
    public override int GetHashCode() => HashCode.Combine(path, isDirectory);

    private T? ReadZip<T>(Disk disk, Func<string, Stream, T?> read)
    {
        using var file = disk.Open(path);
        return read(GetKey(), file);
    }
}

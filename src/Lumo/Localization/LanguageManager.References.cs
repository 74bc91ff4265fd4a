using System.Text.Json;

namespace Lumo.Localization;

// Which packs there are, and which of them are used.
public sealed partial class LanguageManager
{
    private readonly BuiltinLanguagePackReference builtinLanguagePackRef = new();
    private readonly OrderedDictionary<LanguagePackReference, LanguagePackMetadata> languagePackMetadatas = [];
    private readonly List<LanguagePackReference> enabledLanguagePacks = [];

    // What is in the way when the list is saved the next time.
    private bool isListUnreadable;

    public string externalLangaugePackDir = "language_packs";
    public string enabledPackListFileName = "language_packs.json";

    /// <summary>Where the player's packs are. Without it there is only the game's own.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Where the player's files lie.</summary>
    public Disk Disk { get; init; } = Disk.Real;

    /// <summary>What the player chose is not on disk: what went wrong.</summary>
    public event Action<string>? OnSavingFailed;

    /// <summary>Gives the game's own pack, as a zip file.</summary>
    public Func<Task<byte[]?>>? LoadBuiltin { get; set; }

    /// <summary>Makes the sprites of packs.</summary>
    public ResourceManager? Resources { get; init; }

    public async Task InitLanguagePacks()
    {
        foreach (var reference in EvaluateAllLanguagePackReferences())
            await LoadLanguagePackMetadata(reference);
        LoadEnabledLanguagePackList();
        SaveEnabledLanguagePackList();
        await LoadLanguagePacks();
        ValidateCurrentLanguage();
    }

    /// <summary>Looks for packs that have come or gone. What is used stays as it is.</summary>
    public async Task<bool> RefreshLanguagePackReferences()
    {
        var found = EvaluateAllLanguagePackReferences();
        var removed = languagePackMetadatas.Keys.Except(found).ToArray();
        var added = found.Except(languagePackMetadatas.Keys).ToArray();
        foreach (var reference in removed)
            RemoveLanguagePackMetadata(reference);
        foreach (var reference in added)
            await LoadLanguagePackMetadata(reference);
        // One that cannot be read comes up each time, and is no news.
        return removed.Length > 0 || added.Any(languagePackMetadatas.ContainsKey);
    }

    /// <summary>Uses these from now on, the first before all others.</summary>
    public async Task ReloadLanguagePacks(LanguagePackReference[] references)
    {
        enabledLanguagePacks.Clear();
        enabledLanguagePacks.AddRange(references.Where(languagePackMetadatas.ContainsKey));
        if (!SaveEnabledLanguagePackList())
            OnSavingFailed?.Invoke(GetEnabledListPath()!);
        UnloadLanguagePacks();
        await LoadLanguagePacks();
        ValidateCurrentLanguage();
        CallLanguageChanged(currentLanguage);
    }

    public LanguagePackReference[] GetAllLanguagePackReferences() => [.. languagePackMetadatas.Keys];
    public LanguagePackReference[] GetEnabledLanguagePackList() => [.. enabledLanguagePacks];
    public LanguagePackMetadata? GetLanguagePackMetadata(LanguagePackReference? reference) =>
        reference is null ? null : languagePackMetadatas.GetValueOrDefault(reference);

    internal async Task<byte[]> LoadBuiltinBytes() =>
        (LoadBuiltin is null ? null : await LoadBuiltin()) ?? throw new FileNotFoundException("The game's own language pack is missing.");

    private LanguagePackReference[] EvaluateAllLanguagePackReferences()
    {
        if (GetExternalLanguagePackDirectory() is not { } folder || !Directory.Exists(folder))
            return [builtinLanguagePackRef];
        return
        [
            builtinLanguagePackRef,
            .. Directory.EnumerateFiles(folder, "*.zip").Select(path => new ExternalLanguagePackReference(path, false)),
            .. Directory.EnumerateDirectories(folder).Select(path => new ExternalLanguagePackReference(path, true)),
        ];
    }

    private async Task LoadLanguagePackMetadata(LanguagePackReference reference)
    {
        try
        {
            if (await reference.LoadMetadata(this) is { } metadata)
                languagePackMetadatas.Add(reference, metadata);
        }
        catch (Exception exception)
        {
            Log.LogError($"加载语言包引用{reference.GetKey()}失败：{exception}");
        }
    }

    private void RemoveLanguagePackMetadata(LanguagePackReference reference)
    {
        if (languagePackMetadatas.Remove(reference, out var metadata))
            Resources?.RemoveCreatedSprite(metadata.icon);
    }

    private void LoadEnabledLanguagePackList()
    {
        enabledLanguagePacks.Clear();
        try
        {
            if (GetEnabledListPath() is { } path && File.Exists(path))
            {
                using var file = Disk.Open(path);
                var keys = JsonSerializer.Deserialize<EnabledLanguagePackList>(file)?.enabled ?? [];
                enabledLanguagePacks.AddRange(keys
                    .Select(key => languagePackMetadatas.Keys.FirstOrDefault(reference => reference.GetKey() == key))
                    .OfType<LanguagePackReference>());
            }
        }
        catch (Exception exception)
        {
            isListUnreadable = true;
            Log.LogError($"读取启用的语言包列表失败：{exception}");
        }
        if (!enabledLanguagePacks.Contains(builtinLanguagePackRef))
            enabledLanguagePacks.Add(builtinLanguagePackRef);
    }

    // False when it failed; then the list is still what it was.
    private bool SaveEnabledLanguagePackList()
    {
        if (GetEnabledListPath() is not { } path)
            return true;
        try
        {
            if (isListUnreadable)
                Log.LogWarning($"The list of language packs that could not be read is kept as {Files.DataFolder.KeepAside(DataFolder!, path)}.");
            isListUnreadable = false;
            var list = new EnabledLanguagePackList { enabled = [.. enabledLanguagePacks.Select(reference => reference.GetKey())] };
            return SerializeHelper.Write(path, JsonSerializer.Serialize(list), Disk);
        }
        catch (Exception exception)
        {
            Log.LogError($"保存启用的语言包列表失败：{exception}");
            return false;
        }
    }

    private string? GetEnabledListPath() => DataFolder is null ? null : Path.Combine(DataFolder, enabledPackListFileName);

    // The game cannot do without its own pack. A player's pack that cannot be opened is left out.
    private async Task LoadLanguagePacks()
    {
        foreach (var reference in enabledLanguagePacks)
        {
            try
            {
                if (await reference.LoadLanguagePack(this) is { } pack)
                    Add(pack);
            }
            catch (Exception exception) when (!reference.IsBuiltin)
            {
                Log.LogError($"读取语言包{reference.GetKey()}失败：{exception}");
            }
        }
    }

    private void UnloadLanguagePacks()
    {
        loadedLanguagePacks.ForEach(UnloadLanguagePack);
        loadedLanguagePacks.Clear();
        allLanguages.Clear();
        allLanguages.Add(SOURCE_LANGUAGE);
    }

    private void UnloadLanguagePack(LanguagePack pack)
    {
        foreach (var assets in pack.GetLanguages().Select(language => pack.GetLanguageAssets(language)!))
        {
            // The last one first: then it is soon found that others still use the same picture.
            foreach (var sprite in assets.Sprites.Values.Concat(assets.SpriteSheets.Values.SelectMany(sheet => sheet)).Reverse())
                Resources?.RemoveCreatedSprite(sprite);
        }
    }
}

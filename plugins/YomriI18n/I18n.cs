using System.Globalization;

namespace YomriI18n;

/// <summary>Translations from a catalogue a language.</summary>
public sealed class I18n(IFileLoader? loader = null) : ITranslationProvider
{
    private const string DEFAULT_FOLDER = "i18n";

    private readonly IFileLoader loader = loader ?? new StreamingAssetFileLoader();

    public event Action? OnLanguageChange;

    public Dictionary<string, Catalog> Catalogs { get; } = [];
    public string CurrentLang { get; set; } = string.Empty;

    public void Load(string culture) => Load(DEFAULT_FOLDER, culture, string.Empty);

    /// <summary>Reads "en-US.mo", or else "en_US.mo".</summary>
    public void Load(string directory, string culture, string prefix)
    {
        try
        {
            LoadFile(Path.Combine(directory, $"{prefix}{culture}.mo"), culture);
        }
        catch (Exception)
        {
            var path = Path.Combine(directory, $"{prefix}{culture.Replace('-', '_')}.mo");
            try
            {
                LoadFile(path, culture);
            }
            catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
            {
                throw new FileNotFoundException($"没有找到语言{culture}对应的文件。路径：{path}", path, error);
            }
        }
    }

    public void LoadFile(string file, string culture)
    {
        using var stream = loader.Load(file);
        using var content = new MemoryStream();
        stream.CopyTo(content);
        var catalog = new Catalog(BinaryCatalog.Read(content.ToArray()));
        if (Catalogs.ContainsKey(culture))
            Log.LogWarning("重复载入了语言文件");
        Catalogs[culture] = catalog;
    }

    /// <summary>Nothing else may be asked for until this has ended.</summary>
    public Task LoadFileAsync(string file, string culture) => Task.Run(() => LoadFile(file, culture));

    /// <summary>For the language that the texts are written in.</summary>
    public void AddEmpty(string culture) => Catalogs.TryAdd(culture, new Catalog([]));

    public void Unload(string culture) => Catalogs.Remove(culture);

    public Catalog GetCatalog(string culture) => Catalogs[culture];

    public Catalog GetCatalog()
    {
        if (Catalogs.TryGetValue(CurrentLang, out var catalog))
            return catalog;
        Log.LogError($"尝试访问语言{CurrentLang}，但未找到");
        return new Catalog([]);
    }

    public void SetLang(string culture)
    {
        CurrentLang = culture;
        OnLanguageChange?.Invoke();
    }

    public string _(string text) => Get(null, text);
    public string _(string text, params object?[] args) => Format(_(text), args);
    public string _n(string text, string pluralText, long n) => GetPlural(null, text, pluralText, n);
    public string _n(string text, string pluralText, long n, params object?[] args) => Format(_n(text, pluralText, n), args);
    public string _p(string context, string text) => Get(context, text);
    public string _p(string context, string text, params object?[] args) => Format(_p(context, text), args);
    public string _pn(string context, string text, string pluralText, long n) => GetPlural(context, text, pluralText, n);
    public string _pn(string context, string text, string pluralText, long n, params object?[] args) => Format(_pn(context, text, pluralText, n), args);

    private string Get(string? context, string text) => GetCatalog().TryGet(Catalog.GetKey(context, text), out var translation) ? translation : text;

    private string GetPlural(string? context, string text, string pluralText, long n)
    {
        if (GetCatalog().TryGetPlural(Catalog.GetKey(context, text), n, out var translation))
            return translation;
        return n == 1 ? text : pluralText;
    }

    private static string Format(string text, object?[] args) => string.Format(CultureInfo.InvariantCulture, text, args);
}

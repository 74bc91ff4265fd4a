using Lumo.Platform.Scenes;
using YomriI18n;

namespace Lumo.View.Translation;

/// <summary>Stands beside a widget and shows its text in the player's language. The text as it was written is the key.</summary>
public abstract class TranslateComponent<T> : Component, ITranslateComponent where T : class
{
    private T? _component;
    private ITranslationProvider? _provider;
    private string? _key;
    private string? _comment;
    private string? _context;

    public T? Component => _component ??= Object.Get<T>();

    /// <summary>The nearest above it, or the first among the scene's roots, or else the game's own.</summary>
    public ITranslationProvider? provider => _provider ??= Object.GetInParents<ITranslationProvider>() ?? FindAtRoots() ?? Translations.Provider;

    public virtual string? Key => Cache(ref _key, getKeyInner);
    public virtual string? Context => Cache(ref _context, getContextInner);
    public virtual IEnumerable<string>? Keys => getKeysInner();
    public virtual string? Comment => Cache(ref _comment, getCommentInner);
    public virtual string Path => TranslationPath.Of(Object);

    protected abstract string? getKeyInner();
    protected virtual IEnumerable<string>? getKeysInner() => null;
    protected abstract string? getCommentInner();
    protected abstract string? getContextInner();
    protected abstract void Translate();

    protected string Translate(string key) => provider is not { } translations ? key
        : string.IsNullOrEmpty(Context) ? translations._(key) : translations._p(Context, key);

    protected void tryTranslate()
    {
        if (!IsDestroyed)
            Translate();
    }

    protected override void OnCreate()
    {
        // Later the text is a translation itself.
        _ = Key;
        provider?.OnLanguageChange += tryTranslate;
    }

    protected override void OnStart() => Translate();
    protected override void OnDestroy() => _provider?.OnLanguageChange -= tryTranslate;

    private ITranslationProvider? FindAtRoots()
    {
        foreach (var root in Object.Tree?.Roots ?? [])
        {
            if (root.Get<ITranslationProvider>() is { } found)
                return found;
        }
        return null;
    }

    private static string? Cache(ref string? cache, Func<string?> get) => string.IsNullOrEmpty(cache) ? cache = get() : cache;
}

using Lumo.Platform.Scenes;
using YomriI18n;

namespace Lumo.Localization;

/// <summary>Translates a text. The one that was written stays its name, whatever language is shown.</summary>
public abstract class TranslateComponentText<T> : TranslateComponent<T>, ITranslateComponent where T : Component
{
    public string context = string.Empty;

    /// <summary>For translators.</summary>
    public string comment = string.Empty;

    private string? key;

    public string? Key => key ??= GetKeyInner();
    public string? Context => context;
    public virtual IEnumerable<string>? Keys => null;
    public string? Comment => comment;
    public string Path => $"/{Object.Path}";

    protected abstract string? GetKeyInner();
    protected abstract void Show(string text);

    protected override void Translate(string language)
    {
        if (Component is null || Key is not { } text || lang is not { } languages)
            return;
        Show(context.Length == 0 ? languages.GetText(text) : languages.GetTextParticular(text, context));
    }
}

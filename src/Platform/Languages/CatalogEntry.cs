namespace Lumo.Platform.Languages;

/// <summary>A text and its translation: one form, or as many as the language has for numbers.</summary>
public sealed record CatalogEntry(string? Context, string Text, string? TextPlural, string[] Translations)
{
    /// <summary>The line where it begins, in a file that has lines.</summary>
    public int Line { get; init; }

    /// <summary>Not finished, and therefore not shown.</summary>
    public bool IsFuzzy { get; init; }

    public string Key => Catalog.GetKey(Context, Text);
    public bool IsTranslated => !IsFuzzy && Array.TrueForAll(Translations, text => text.Length > 0);
}

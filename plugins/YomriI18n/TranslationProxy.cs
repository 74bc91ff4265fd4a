namespace YomriI18n;

/// <summary>Lets many components point at one provider that lives elsewhere.</summary>
public sealed class TranslationProxy : TranslationProvider
{
    public ITranslationProvider? provider { get; set; }

    protected override ITranslationProvider Translations =>
        provider ?? throw new InvalidOperationException($"\"{Object.Path}\" has no provider of translations.");
}

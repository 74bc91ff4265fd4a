namespace YomriI18n;

public interface ITranslationProvider : ITranslator
{
    event Action? OnLanguageChange;
}

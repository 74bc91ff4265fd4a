using YomriI18n;

namespace Lumo.View.Translation;

/// <summary>What translates the interface where no scene has a provider of its own. The game sets it at the start.</summary>
public static class Translations
{
    public static ITranslationProvider? Provider { get; set; }
}

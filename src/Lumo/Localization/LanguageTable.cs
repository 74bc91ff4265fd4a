using System.Collections.Frozen;

namespace Lumo.Localization;

/// <summary>What languages are called by those who speak them. Our own table, since a computer may lack one.</summary>
public static class LanguageTable
{
    private static readonly FrozenDictionary<string, string> nativeNames = new Dictionary<string, string>
    {
        ["ar"] = "العربية",
        ["bg"] = "български",
        ["ca"] = "català",
        ["cs"] = "čeština",
        ["da"] = "dansk",
        ["de"] = "Deutsch",
        ["el"] = "Ελληνικά",
        ["en"] = "English",
        ["es"] = "español",
        ["et"] = "eesti",
        ["fa"] = "فارسی",
        ["fi"] = "suomi",
        ["fr"] = "français",
        ["he"] = "עברית",
        ["hi"] = "हिन्दी",
        ["hr"] = "hrvatski",
        ["hu"] = "magyar",
        ["id"] = "Indonesia",
        ["it"] = "italiano",
        ["ja"] = "日本語",
        ["ko"] = "한국어",
        ["lt"] = "lietuvių",
        ["lv"] = "latviešu",
        ["ms"] = "Melayu",
        ["nb"] = "norsk bokmål",
        ["nl"] = "Nederlands",
        ["pl"] = "polski",
        ["pt"] = "português",
        ["pt-BR"] = "português (Brasil)",
        ["ro"] = "română",
        ["ru"] = "русский",
        ["sk"] = "slovenčina",
        ["sl"] = "slovenščina",
        ["sr"] = "српски",
        ["sv"] = "svenska",
        ["th"] = "ไทย",
        ["tr"] = "Türkçe",
        ["uk"] = "українська",
        ["vi"] = "Tiếng Việt",
        ["zh"] = "中文",
        ["zh-Hans"] = "中文（简体）",
        ["zh-Hant"] = "中文（繁體）",
    }.ToFrozenDictionary();

    /// <summary>Of a region without a name of its own, the language's. Nothing for what is no language we know.</summary>
    public static string? GetNativeName(string code)
    {
        for (var name = code; name.Length > 0; name = GetParent(name))
        {
            if (nativeNames.TryGetValue(name, out var nativeName))
                return nativeName;
        }
        return null;
    }

    /// <summary>The language without its region; an empty text for one that has none.</summary>
    public static string GetParent(string code) => code switch
    {
        "zh-CN" or "zh-SG" => "zh-Hans",
        "zh-TW" or "zh-HK" or "zh-MO" => "zh-Hant",
        _ => code[..Math.Max(0, code.LastIndexOf('-'))],
    };
}

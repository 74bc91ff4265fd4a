namespace YomriI18n;

/// <summary>Loads its languages when the scene begins.</summary>
public sealed class SimpleTranslationProvider : TranslationProvider
{
    public string folderPath { get; set; } = "i18n";
    public string filePrefix { get; set; } = string.Empty;
    public string[] langs { get; set; } = ["zh-CN", "en-US"];
    public string defaultLang { get; set; } = "zh-CN";
    public I18n i18n { get; init; } = new();

    protected override ITranslationProvider Translations => i18n;

    protected override void OnCreate()
    {
        foreach (var lang in langs)
        {
            try
            {
                i18n.Load(folderPath, lang, filePrefix);
            }
            catch (Exception error)
            {
                Log.LogError($"载入语言{lang}失败: {error.Message}");
            }
        }
        i18n.SetLang(defaultLang);
    }
}

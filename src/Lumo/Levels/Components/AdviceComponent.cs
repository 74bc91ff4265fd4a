/*
 * Keeps one advice with its text key, arguments, priority and countdown, and puts its translated
 * text on the level's UI preset. Both show methods go through Show, which turns a less important
 * advice away while another holds the place. Update counts the timeout down and hides the advice
 * at its end. A save holds the keys and arguments, not the finished text, so PostLevelLoad can
 * translate them anew after InitFromSerializable has filled the state.
 */
namespace Lumo.Levels.Components;

/// <summary>Shows one line of advice at a time: the most important one.</summary>
public sealed class AdviceComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), IAdviceComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "advice");

    public string? AdviceContext { get; private set; }
    public string? AdviceKey { get; private set; }

    /// <summary>Nothing for an advice that counts nothing.</summary>
    public string? AdvicePluralKey { get; private set; }
    public long AdvicePluralNum { get; private set; }
    public string[] AdviceArgs { get; private set; } = [];
    public int AdvicePriority { get; private set; }

    /// <summary>Ticks until it goes; 0 stays until something else comes, and less keeps unimportant advice away as well.</summary>
    public int AdviceTimeout { get; private set; }

    public void ShowAdvice(string context, string textKey, int priority, int timeout, params string[] args) =>
        Show(context, textKey, null, 0, priority, timeout, args);

    public void ShowAdvicePlural(string context, string textKey, string textPlural, long n, int priority, int timeout, params string[] args) =>
        Show(context, textKey, textPlural, n, priority, timeout, args);

    public void HideAdvice()
    {
        Set(null, null, null, 0, 0, 0, []);
        Controller.GetUIPreset().HideAdvice();
    }

    public override void Update()
    {
        // Only a positive timeout counts down: 1 becomes 0 here and hides the advice in the same
        // tick, while 0 and less are left as they are.
        if (AdviceTimeout > 0 && --AdviceTimeout == 0)
            HideAdvice();
    }

    public override void PostLevelLoad()
    {
        if (AdviceTimeout != 0)
            ShowText();
    }

    public override ISerializableLevelComponent ToSerializable() => new SerializableAdviceComponent
    {
        adviceContext = AdviceContext,
        adviceKey = AdviceKey,
        advicePluralKey = AdvicePluralKey,
        advicePluralNum = AdvicePluralNum,
        advicePriority = AdvicePriority,
        adviceTimeout = AdviceTimeout,
        adviceArgs = [.. AdviceArgs],
    };

    /// <summary>
    /// Only fills the state and draws nothing. A save without arguments gives an empty array,
    /// because AdviceArgs is not nullable.
    /// </summary>
    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is SerializableAdviceComponent saved)
            Set(saved.adviceContext, saved.adviceKey, saved.advicePluralKey, saved.advicePluralNum,
                saved.advicePriority, saved.adviceTimeout, saved.adviceArgs ?? []);
    }

    private void Show(string context, string textKey, string? textPlural, long n, int priority, int timeout, string[] args)
    {
        // With priority 5 held and 30 ticks left, a new 4 is refused and a new 5 replaces it. At
        // timeout 0 the held priority no longer counts.
        if (priority < AdvicePriority && AdviceTimeout != 0)
            return;
        Set(context, textKey, textPlural, n, priority, timeout, args);
        ShowText();
    }

    private void Set(string? context, string? key, string? plural, long count, int priority, int timeout, string[] args)
    {
        (AdviceContext, AdviceKey, AdvicePluralKey, AdvicePluralNum) = (context, key, plural, count);
        (AdvicePriority, AdviceTimeout, AdviceArgs) = (priority, timeout, args);
    }

    private void ShowText() => Controller.GetUIPreset().ShowAdvice(GetText());

    private string GetText()
    {
        if (string.IsNullOrEmpty(AdviceKey))
            return string.Empty;
        var texts = Main.LanguageManager;
        // Array covariance lets the strings pass as objects without a copy; storing anything but a
        // string in this array would throw.
        object[] args = AdviceArgs;
        // Context and plural are tested for null only, so an empty context still picks a lookup
        // with context.
        return (AdviceContext, AdvicePluralKey) switch
        {
            (null, null) => texts.GetText(AdviceKey, args),
            (null, { } plural) => texts.GetTextPlural(AdviceKey, plural, AdvicePluralNum, args),
            ({ } context, null) => texts.GetTextParticular(AdviceKey, context, args),
            ({ } context, { } plural) => texts.GetTextPluralParticular(AdviceKey, plural, AdvicePluralNum, context, args),
        };
    }
}

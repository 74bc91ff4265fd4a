namespace Lumo.Host.Components;

/// <summary>Keeps all advice that was shown.</summary>
public class TestAdvice(LevelEngine level) : TestComponent(level, "advice"), IAdviceComponent
{
    public List<Advice> Shown { get; } = [];
    public Advice? Current { get; private set; }

    public void ShowAdvice(string context, string textKey, int priority, int timeout, params string[] args) =>
        Shown.Add(Current = new(context, textKey, priority, timeout, args));

    public void ShowAdvicePlural(string context, string textKey, string textPlural, long n, int priority, int timeout, params string[] args) =>
        ShowAdvice(context, n == 1 ? textKey : textPlural, priority, timeout, args);

    public void HideAdvice() => Current = null;
}

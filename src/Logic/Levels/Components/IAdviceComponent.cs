/*
 * Shows and hides advice texts, with separate calls for texts that depend on a number.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The advice texts over the lawn.</summary>
public interface IAdviceComponent : ILevelComponent
{
    void ShowAdvice(string context, string textKey, int priority, int timeout, params string[] args);
    void ShowAdvicePlural(string context, string textKey, string textPlural, long n, int priority, int timeout, params string[] args);
    /// <summary>
    /// For texts whose singular and plural share one key: the key is passed on twice.
    /// </summary>
    void ShowAdvicePlural(string context, string textKey, long n, int priority, int timeout, params string[] args) =>
        ShowAdvicePlural(context, textKey, textKey, n, priority, timeout, args);
    void HideAdvice();
}

/*
 * Lets callers show and hide advice directly on the level. Each call looks up the advice component
 * and does nothing if the level has none, so callers need no check of their own.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IAdviceComponent? GetAdviceComponent(this LevelEngine level) => level.GetComponent<IAdviceComponent>();

    public static void ShowAdvice(this LevelEngine level, string context, string textKey, int priority, int timeout, params string[] args) =>
        level.GetAdviceComponent()?.ShowAdvice(context, textKey, priority, timeout, args);
    public static void ShowAdvicePlural(
        this LevelEngine level, string context, string textKey, string textPlural, long n, int priority, int timeout, params string[] args) =>
        level.GetAdviceComponent()?.ShowAdvicePlural(context, textKey, textPlural, n, priority, timeout, args);
    public static void HideAdvice(this LevelEngine level) => level.GetAdviceComponent()?.HideAdvice();
    /// <summary>
    /// Uses one key for both singular and plural, for texts where the two do not differ in key.
    /// </summary>
    public static void ShowAdvicePlural(
        this LevelEngine level, string context, string textKey, long n, int priority, int timeout, params string[] args) =>
        level.GetAdviceComponent()?.ShowAdvicePlural(context, textKey, textKey, n, priority, timeout, args);
}

namespace Lumo.Vanilla.Identifiers;

/// <summary>Texts that the base content shows by itself, in the language they are written in.</summary>
public static class VanillaStrings
{
    public const string CONTEXT_ADVICE_TUTORIAL = "advice.tutorial.{0}";
    public const string CONTEXT_ADVICE_STARSHARD_TUTORIAL = "advice.starshard_tutorial.{0}";
    public const string CONTEXT_ADVICE_TRIGGER_TUTORIAL = "advice.trigger_tutorial.{0}";

    public const string ADVICE_HOW_MANY_ROUNDS = "你能存活多少轮？";
    public const string ADVICE_MORE_ENEMIES_APPROACHING = "更多的怪物要来了！";
    public const string ADVICE_FOUND_NEW_ARTIFACT = "你找到了新制品！";
}

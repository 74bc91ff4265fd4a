namespace Lumo.View.Translation;

/// <summary>Translates texts, and tells translators what they need to know about them.</summary>
public abstract class TranslateComponentText<T> : TranslateComponent<T> where T : class
{
    /// <summary>For translators.</summary>
    public string comment = "";
    public string context = "";

    protected override string getCommentInner() => comment;
    protected override string getContextInner() => context;
}

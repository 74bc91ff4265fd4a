using Lumo.Platform.Widgets;

namespace Lumo.View.Translation;

public sealed class UITextTranslator : TranslateComponent<Label>
{
    /// <summary>For translators.</summary>
    public string comment = "";
    public string context = "";

    protected override string? getKeyInner() => Component?.Text;
    protected override string getCommentInner() => comment;
    protected override string getContextInner() => context;
    protected override void Translate() => Component?.Text = Translate(Key ?? "");
}

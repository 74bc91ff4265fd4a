using Lumo.Platform.Widgets;

namespace Lumo.View.Translation;

/// <summary>Translates the label beside it.</summary>
public class UITextTranslator : TranslateComponentText<Label>
{
    protected override string? getKeyInner() => Component?.Text;
    protected override void Translate() => Component?.Text = Translate(Key ?? "");
}

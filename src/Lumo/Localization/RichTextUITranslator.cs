using Lumo.Platform.Widgets;

namespace Lumo.Localization;

/// <summary>Translates the label beside it.</summary>
public sealed class RichTextUITranslator : TranslateComponentText<Label>
{
    protected override string? GetKeyInner() => Component?.Text;
    protected override void Show(string text) => Component!.Text = text;
}

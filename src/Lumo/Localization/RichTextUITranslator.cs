using Lumo.View.Translation;

namespace Lumo.Localization;

/// <summary>Translates a label with tags. Ours all understand them.</summary>
public sealed class RichTextUITranslator : UITextTranslator;

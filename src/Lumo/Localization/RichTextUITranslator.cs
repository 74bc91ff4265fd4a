using Lumo.View.Translation;

namespace Lumo.Localization;

/// <summary>The same for labels with tags. Ours all understand them.</summary>
public sealed class RichTextUITranslator : UITextTranslator;

using Lumo.Platform.Widgets;

namespace Lumo.Localization;

public sealed class ImageTranslator : TranslateComponentSprite<Image>
{
    protected override Sprite? Shown { get => Component!.Sprite; set => Component!.Sprite = value; }
}

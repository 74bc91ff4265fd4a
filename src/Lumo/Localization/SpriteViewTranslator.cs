using Lumo.Platform.Rendering;

namespace Lumo.Localization;

public sealed class SpriteViewTranslator : TranslateComponentSprite<SpriteRenderer>
{
    protected override Sprite? Shown { get => Component!.Sprite; set => Component!.Sprite = value; }
}

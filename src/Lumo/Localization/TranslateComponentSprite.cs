using Lumo.Platform.Scenes;

namespace Lumo.Localization;

/// <summary>Shows a picture with the words of the player's language. The one that was put there stays its name.</summary>
public abstract class TranslateComponentSprite<T> : TranslateComponent<T> where T : Component
{
    private Sprite? key;

    protected abstract Sprite? Shown { get; set; }

    protected override void Translate(string language)
    {
        if (Component is not null && (key ??= Shown) is { } sprite)
            Shown = Main.GetFinalSprite(sprite, language);
    }
}

using Lumo.Platform.Scenes;

namespace Lumo.Localization;

/// <summary>Keeps what was written on a scene object in the player's language.</summary>
public abstract class TranslateComponent<T> : GameComponent where T : Component
{
    private T? component;

    /// <summary>What it translates, on the same object.</summary>
    protected T? Component => component is { IsDestroyed: false } ? component : component = Object.Get<T>();

    // Pages can be looked at without a game.
    protected static LanguageManager? lang => Main?.LanguageManager;

    /// <param name="language">The player's.</param>
    protected abstract void Translate(string language);

    protected override void OnEnable()
    {
        if (lang is not { } languages)
            return;
        languages.OnLanguageChanged += Translate;
        Translate(languages.GetCurrentLanguage());
    }

    protected override void OnDisable()
    {
        if (lang is { } languages)
            languages.OnLanguageChanged -= Translate;
    }
}

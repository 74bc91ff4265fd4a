using Lumo.Platform.Rendering;

namespace Lumo.Localization;

/// <summary>Shows the pictures of particles with the words of the player's language.</summary>
public sealed class ParticleTextureTranslator : TranslateComponent<ParticleRenderer>
{
    private Sprite[]? keys;

    protected override void Translate(string language)
    {
        if (Component is not { } particles)
            return;
        keys ??= [.. particles.Sprites];
        particles.Sprites = [.. keys.Select(key => Main.GetFinalSprite(key, language) ?? key)];
    }
}

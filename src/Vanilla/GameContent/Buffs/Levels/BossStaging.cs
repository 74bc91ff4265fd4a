namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>What the entrances and endings of bosses have in common.</summary>
internal static class BossStaging
{
    private const float MUSIC_FADE_SPEED = 1 / 30f;
    private const int EFFECT_FADE_TIME = 30;

    public static void FadeMusic(LevelEngine level) => level.SetMusicVolume(Math.Clamp(level.GetMusicVolume() - MUSIC_FADE_SPEED, 0, 1));

    public static void PlayMusic(LevelEngine level, NamespaceID music)
    {
        level.PlayMusic(music);
        level.SetMusicVolume(1);
    }

    /// <summary>Ends the effects that had no end.</summary>
    public static void FadeEffects(LevelEngine level, NamespaceID id)
    {
        foreach (var effect in level.FindEntities(id))
        {
            if (effect.Timeout <= 0)
                effect.Timeout = EFFECT_FADE_TIME;
        }
    }
}

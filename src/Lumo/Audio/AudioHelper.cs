using Lumo.Platform.Sounds;

namespace Lumo.Audio;

public static class AudioHelper
{
    /// <summary>Turns a share of the full strength into the decibels that the mixer counts in.</summary>
    public static float PercentageToDbA(float percentage) => percentage == 0 ? MixerGroup.SILENCE : 20 * MathF.Log10(percentage);
}

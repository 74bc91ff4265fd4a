namespace Lumo.Platform.Sounds;

public sealed partial class AudioVoice
{
    private float leftGain = -1;
    private float rightGain;
    private bool fadeIn;

    // What was cut off fades away within a block, so that nothing clicks.
    private AudioClip? oldClip;
    private double oldPosition;
    private float oldLeft;
    private float oldRight;

    /// <summary>The mixer has it on its list.</summary>
    internal bool IsListed { get; set; }

    /// <summary>It plays, and is among those that there is room for.</summary>
    internal bool IsHeard { get; set; }

    /// <summary>How much is left of its volume beside others that started the same clip with it.</summary>
    internal float Share { get; set; } = 1;

    internal bool IsSilent => !isStarted && oldClip is null;

    internal void Follow()
    {
        if (Leader is not { IsPlaying: true } leader || !IsPlaying)
            return;
        // A shorter clip goes round while its leader plays on.
        var place = Loop ? leader.position % clip!.Samples : leader.position;
        if (place == position)
            return;
        LetGo();
        position = place;
        fadeIn = true;
    }

    internal bool IsWarning => Priority <= AudioMixer.WARNING && !Loop;

    /// <summary>Adds a block of samples, left and right in turns, as loud as the others let it be; one that is not heard only moves on.</summary>
    internal void Mix(Span<float> block, float share)
    {
        if (oldClip is not null)
        {
            var place = oldPosition;
            Add(block, oldClip, ref place, Step, Loop, oldLeft, oldRight, 0, 0);
            oldClip = null;
        }
        if (!IsPlaying)
            return;

        var gain = Volume * Share * Group.Gain * share;
        // Equal power: a sound keeps its strength on its way from one side to the other.
        var (right, left) = MathF.SinCos((Math.Clamp(Pan, -1, 1) + 1) * (MathF.PI / 4));
        left *= gain * MathF.Sqrt(2);
        right *= gain * MathF.Sqrt(2);
        if (leftGain < 0 || fadeIn)
            (leftGain, rightGain) = fadeIn ? (0, 0) : (left, right);
        fadeIn = false;

        if (!Add(block, clip!, ref position, Step, Loop, leftGain, rightGain, left, right))
        {
            isStarted = false;
            position = 0;
            leftGain = -1;
            return;
        }
        (leftGain, rightGain) = (left, right);
    }

    private double Step => float.IsFinite(Pitch) ? Math.Clamp(Pitch, 0, 16) : 1;

    private void LetGo()
    {
        if (IsPlaying && leftGain >= 0 && leftGain + rightGain > 0)
            (oldClip, oldPosition, oldLeft, oldRight) = (clip, position, leftGain, rightGain);
        leftGain = -1;
    }

    /// <summary>False when the clip ended in this block.</summary>
    private static bool Add(Span<float> block, AudioClip clip, ref double position, double step, bool loop,
        float left, float right, float leftEnd, float rightEnd)
    {
        var data = new ClipWindow(clip, stackalloc short[ClipWindow.ROOM]);
        var (samples, wide) = (clip.Samples, clip.Channels - 1);
        var frames = block.Length / 2;
        var (leftStep, rightStep) = ((leftEnd - left) / frames, (rightEnd - right) / frames);
        var isHeard = left + right + leftEnd + rightEnd > 0;
        for (var i = 0; i < frames; i++)
        {
            if (position >= samples)
            {
                if (!loop)
                    return false;
                position %= samples;
            }
            if (isHeard)
            {
                var at = (int)position;
                var part = (float)(position - at);
                float l = data[at << wide], r = data[(at << wide) + wide];
                if (part > 0)
                {
                    var next = at + 1 < samples ? at + 1 : loop ? 0 : at;
                    l += (data[next << wide] - l) * part;
                    r += (data[(next << wide) + wide] - r) * part;
                }
                block[i * 2] += l * (1f / 32768) * left;
                block[i * 2 + 1] += r * (1f / 32768) * right;
                left += leftStep;
                right += rightStep;
            }
            position += step;
        }
        return true;
    }
}

using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

public sealed partial class Animator
{
    // Calls wait until the pose is shown: what they start must start from the right place.
    private readonly List<Told> told = [];

    private void TellExit(AnimatorState state)
    {
        foreach (var behaviour in state.Behaviours)
            told.Add(new(behaviour, null, null));
    }

    private void TellEvents(AnimatorState state, float from, float to)
    {
        var clip = state.Clips[StrongestOf(state)].Clip;
        foreach (var (share, path, call) in clip.Events)
        {
            if (Passes(share, from, to, clip.Loops))
                told.Add(new(null, call, path));
        }
    }

    /// <summary>Whether a moment lies on the way, its start included; in a loop it comes round again.</summary>
    private static bool Passes(float moment, float from, float to, bool loops)
    {
        if (from > to)
            (from, to) = (to, from);
        if (loops)
            moment += MathF.Ceiling(from - moment);
        return moment >= from && moment < to;
    }

    private void Tell()
    {
        while (told.Count > 0)
        {
            // Who hears of it may move the animator on, and must not hear it again.
            var (behaviour, call, path) = told[0];
            told.RemoveAt(0);
            if (behaviour is not null)
                behaviour.OnExit(this);
            else if (Object.Find(path!) is { } from)
                call!.Invoke(from);
        }
    }

    private readonly record struct Told(StateBehaviour? Behaviour, SceneCall? Call, string? Path);
}

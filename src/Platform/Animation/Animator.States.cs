namespace Lumo.Platform.Animation;

public sealed partial class Animator
{
    private const int MOST_STEPS_AT_ONCE = 4;

    private Playing[] layers = [];

    public int LayerCount => layers.Length;

    /// <summary>The place of a layer; -1 for a name that there is not.</summary>
    public int GetLayerIndex(string name) => controller is null ? -1 : Array.FindIndex(controller.Layers, l => l.Name == name);

    public float GetLayerWeight(int layer)
    {
        Awaken();
        return layers[layer].Weight;
    }

    /// <summary>How much a layer has its way over those before it, 0 to 1.</summary>
    public void SetLayerWeight(int layer, float weight)
    {
        Awaken();
        layers[layer].Weight = Math.Clamp(weight, 0, 1);
    }

    public AnimatorStateInfo GetCurrentState(int layer = 0)
    {
        Awaken();
        return Describe(controller!.Layers[layer].States[layers[layer].Current], layers[layer].CurrentTime);
    }

    /// <summary>The state that a transition leads to; empty while there is none.</summary>
    public AnimatorStateInfo GetNextState(int layer = 0)
    {
        Awaken();
        return layers[layer].Next < 0 ? default : Describe(controller!.Layers[layer].States[layers[layer].Next], layers[layer].NextTime);
    }

    public AnimatorTransitionInfo GetTransition(int layer = 0)
    {
        Awaken();
        ref var playing = ref layers[layer];
        return playing.Next < 0 ? default : new(playing.Over.Amount, playing.Over.IsShare, playing.Progress);
    }

    /// <summary>Goes to a state at once. What it shows changes with the next update.</summary>
    public void Play(string state, int layer = 0, float normalizedTime = 0) => Play(NameHash.Of(state), layer, normalizedTime);

    /// <inheritdoc cref="Play(string, int, float)"/>
    public void Play(int stateHash, int layer = 0, float normalizedTime = 0)
    {
        Awaken();
        if (Find(stateHash, layer) is var state and >= 0)
            layers[layer].Enter(state, normalizedTime);
    }

    /// <summary>
    /// Begins a transition whose duration counts lengths of the present state. It may start further on, in the new state as in the
    /// transition itself.
    /// </summary>
    public void CrossFade(int stateHash, float normalizedDuration, int layer = 0, float normalizedTimeOffset = 0, float normalizedTransitionTime = 0) =>
        CrossFade(stateHash, new Duration(normalizedDuration, true), layer, normalizedTimeOffset, normalizedTransitionTime);

    /// <summary>The same with the duration and the place in the new state in seconds.</summary>
    public void CrossFadeInFixedTime(int stateHash, float duration, int layer = 0, float timeOffset = 0, float normalizedTransitionTime = 0)
    {
        Awaken();
        if (Find(stateHash, layer) is var state and >= 0)
            CrossFade(stateHash, new Duration(duration, false), layer,
                timeOffset / LengthOf(controller!.Layers[layer].States[state]), normalizedTransitionTime);
    }

    private void CrossFade(int stateHash, Duration over, int layer, float time, float progress)
    {
        Awaken();
        if (Find(stateHash, layer) is var state and >= 0)
            Begin(ref layers[layer], controller!.Layers[layer], state, over, time, progress);
    }

    private int Find(int stateHash, int layer) => (uint)layer < (uint)layers.Length ? controller!.Layers[layer].Find(stateHash) : -1;

    private AnimatorStateInfo Describe(AnimatorState state, float time) => new(state.Hash, time, LengthOf(state));

    private void Step(ref Playing playing, AnimatorLayer layer, float deltaTime)
    {
        for (var i = 0; playing.Next < 0 && i < MOST_STEPS_AT_ONCE; i++)
        {
            if (FindTransition(playing, layer) is not { } transition)
                break;
            UseTriggers(transition);
            var into = transition.Into;
            var start = into.IsShare ? into.Amount : into.Amount / LengthOf(layer.States[transition.Target]);
            Begin(ref playing, layer, transition.Target, transition.Over, start, 0);
        }
        var current = layer.States[playing.Current];
        playing.CurrentTime = Advance(current, playing.CurrentTime, deltaTime);
        if (playing.Next < 0)
            return;
        var next = layer.States[playing.Next];
        playing.NextTime = Advance(next, playing.NextTime, deltaTime);
        playing.Progress += (playing.Over.IsShare ? deltaTime / LengthOf(current) : deltaTime) / playing.Over.Amount;
        if (playing.Progress >= 1)
            Arrive(ref playing, layer, playing.Next, playing.NextTime);
    }

    private AnimatorTransition? FindTransition(in Playing playing, AnimatorLayer layer)
    {
        foreach (var transition in layer.FromAny)
        {
            // Without a trigger it would begin again and again.
            if ((transition.Target != playing.Current || transition.HasTrigger) && IsOpen(transition, playing, layer))
                return transition;
        }
        foreach (var transition in layer.States[playing.Current].Transitions)
        {
            if (IsOpen(transition, playing, layer))
                return transition;
        }
        return null;
    }

    private bool IsOpen(AnimatorTransition transition, in Playing playing, AnimatorLayer layer)
    {
        foreach (ref readonly var condition in transition.Conditions.AsSpan())
        {
            if (!Holds(condition))
                return false;
        }
        return transition.After is not { } after
            || playing.CurrentTime >= (after.IsShare ? after.Amount : after.Amount / LengthOf(layer.States[playing.Current]));
    }

    private void Begin(ref Playing playing, AnimatorLayer layer, int state, Duration over, float time, float progress)
    {
        // Whoever is on the way to a state goes on from there.
        if (playing.Next >= 0)
            Arrive(ref playing, layer, playing.Next, playing.NextTime);
        if (over.Amount > 0 && progress < 1)
            (playing.Next, playing.NextTime, playing.Over, playing.Progress) = (state, time, over, progress);
        else
            Arrive(ref playing, layer, state, time);
    }

    private void Arrive(ref Playing playing, AnimatorLayer layer, int state, float time)
    {
        TellExit(layer.States[playing.Current]);
        playing.Enter(state, time);
    }

    /// <summary>
    /// Counts on, and notes the calls on the way. Of the rounds that were run only the last one stays, as in saves: nothing may
    /// depend on more.
    /// </summary>
    private float Advance(AnimatorState state, float time, float deltaTime)
    {
        var then = time + deltaTime * state.Speed * ValueOf(state.SpeedBy) / LengthOf(state);
        if (then != time)
            TellEvents(state, time, then);
        return Fold(then);
    }

    private static float Fold(float time) => time > 1 ? 1 + (time - 1) % 1 : time < 0 ? time % 1 : time;

    private float LengthOf(AnimatorState state)
    {
        if (state.Clips.Length == 1)
            return state.Clips[0].Clip.Length;
        Span<float> shares = stackalloc float[state.Clips.Length];
        Weigh(state, shares);
        var length = 0f;
        for (var i = 0; i < shares.Length; i++)
            length += shares[i] * state.Clips[i].Clip.Length;
        return length;
    }

    private struct Playing
    {
        public float Weight;
        public int Current;
        public float CurrentTime;
        public int Next;
        public float NextTime;
        public Duration Over;
        public float Progress;

        public void Enter(int state, float time) => (Current, CurrentTime, Next, Progress) = (state, time, -1, 0);
    }
}

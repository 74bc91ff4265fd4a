using Lumo.Platform.Animation;

namespace Lumo.View.Models.Saving;

/// <summary>Everything that an animator is doing, half-way through a transition too.</summary>
public sealed class SerializableAnimator
{
    private const int FIXED = 0, NORMALIZED = 1;

    public SerializableAnimatorPlayingData?[]? playingDatas;
    public List<string>? triggerParameters;
    public Dictionary<string, bool>? boolParameters;
    public Dictionary<string, int>? intParameters;
    public Dictionary<string, float>? floatParameters;
    public List<float>? layerWeights;

    public SerializableAnimator()
    {
    }

    public SerializableAnimator(Animator animator)
    {
        playingDatas = new SerializableAnimatorPlayingData[animator.LayerCount];
        layerWeights = [];
        for (var layer = 0; layer < playingDatas.Length; layer++)
        {
            playingDatas[layer] = Capture(animator, layer);
            layerWeights.Add(animator.GetLayerWeight(layer));
        }
        CaptureParameters(animator);
    }

    /// <summary>Has the animator go on from here.</summary>
    public void Deserialize(Animator animator)
    {
        RestoreParameters(animator);
        for (var layer = 0; layer < Math.Min(animator.LayerCount, layerWeights?.Count ?? 0); layer++)
            animator.SetLayerWeight(layer, layerWeights![layer]);
        for (var layer = 0; layer < Math.Min(animator.LayerCount, playingDatas?.Length ?? 0); layer++)
        {
            if (playingDatas![layer] is { } data)
                Restore(animator, layer, data);
        }
        animator.Update(0);
    }

    /// <summary>Of all rounds that a state has run, only the last one counts.</summary>
    public static float GetNormalizedTime(float time) => time > 1 ? 1 + (time - 1) % 1 : time < 0 ? time % 1 : time;

    private static SerializableAnimatorPlayingData Capture(Animator animator, int layer)
    {
        var current = animator.GetCurrentState(layer);
        var next = animator.GetNextState(layer);
        var transition = animator.GetTransition(layer);
        return new SerializableAnimatorPlayingData
        {
            currentHash = current.NameHash,
            currentTime = GetNormalizedTime(current.NormalizedTime),
            nextHash = next.NameHash,
            nextNormalizedTime = GetNormalizedTime(next.NormalizedTime),
            nextLength = float.IsInfinity(next.Length) ? 0 : next.Length,
            transitionDurationUnit = transition.IsNormalized ? NORMALIZED : FIXED,
            transitionDuration = transition.Duration,
            transitionTime = GetNormalizedTime(transition.NormalizedTime),
        };
    }

    private static void Restore(Animator animator, int layer, SerializableAnimatorPlayingData data)
    {
        animator.Play(data.currentHash, layer, GetNormalizedTime(data.currentTime));
        if (data.nextHash == 0)
            return;
        var into = GetNormalizedTime(data.nextNormalizedTime);
        var progress = GetNormalizedTime(data.transitionTime);
        if (data.transitionDurationUnit != FIXED)
            animator.CrossFade(data.nextHash, data.transitionDuration, layer, into, progress);
        else
            animator.CrossFadeInFixedTime(data.nextHash, data.transitionDuration, layer, into * data.nextLength, progress);
    }

    private void CaptureParameters(Animator animator)
    {
        triggerParameters = [];
        boolParameters = [];
        intParameters = [];
        floatParameters = [];
        foreach (var (name, type, _) in animator.Parameters)
        {
            switch (type)
            {
                case AnimatorParameterType.Float:
                    floatParameters[name] = animator.GetFloat(name);
                    break;
                case AnimatorParameterType.Int:
                    intParameters[name] = animator.GetInt(name);
                    break;
                case AnimatorParameterType.Bool:
                    boolParameters[name] = animator.GetBool(name);
                    break;
                case AnimatorParameterType.Trigger when animator.GetTrigger(name):
                    triggerParameters.Add(name);
                    break;
            }
        }
    }

    private void RestoreParameters(Animator animator)
    {
        foreach (var name in triggerParameters ?? [])
            animator.SetTrigger(name);
        foreach (var (name, value) in boolParameters ?? [])
            animator.SetBool(name, value);
        foreach (var (name, value) in intParameters ?? [])
            animator.SetInt(name, value);
        foreach (var (name, value) in floatParameters ?? [])
            animator.SetFloat(name, value);
    }
}

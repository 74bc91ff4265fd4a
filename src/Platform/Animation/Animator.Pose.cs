/*
 * Works out what the figure looks like and writes it to the bound parts. Bind reads the rest
 * values once; Pose then starts from them each time, lets every layer with weight mix its clips
 * over those before it, and writes the result. Rest, pose and below are all indexed by channel.
 * Weigh shares out the clips of a blend, here as well as for the length of a state and the choice
 * of its events.
 */
namespace Lumo.Platform.Animation;

public sealed partial class Animator
{
    private PosePart[] parts = [];
    private float[] rest = [];
    private float[] pose = [];
    private float[] below = [];
    private bool isBound;

    private void Bind()
    {
        var layout = controller!.Layout;
        parts = [.. layout.Bind(Object)];
        rest = new float[layout.Count];
        pose = new float[layout.Count];
        below = new float[layout.Count];
        // Read before the first pose is written; later the parts would show the animation instead
        // of their rest.
        foreach (var part in parts)
            part.Read(rest);
        isBound = true;
    }

    /// <summary>Puts everything back as it was before.</summary>
    private void Release()
    {
        foreach (var part in parts)
            part.Write(rest);
        parts = [];
        isBound = false;
    }

    /// <summary>Shows where it stands, without going on or changing its state.</summary>
    public void Pose()
    {
        if (controller is null)
            return;
        Awaken();
        if (!isBound)
            Bind();
        // Starting from rest keeps the weighted changes of one call from piling up on the last.
        rest.CopyTo(pose, 0);
        for (var i = 0; i < layers.Length; i++)
        {
            if (layers[i].Weight > 0)
                Mix(layers[i], controller.Layers[i]);
        }
        foreach (var part in parts)
            part.Write(pose);
    }

    /// <summary>
    /// Without a next state Progress is 0, so the current one gets the full weight of the layer.
    /// </summary>
    private void Mix(in Playing playing, AnimatorLayer layer)
    {
        var current = layer.States[playing.Current];
        var next = playing.Next < 0 ? null : layer.States[playing.Next];
        // Where several clips mix, each goes by what lies below the layer, not by what the others made of it.
        var under = pose;
        if (next is not null || current.Clips.Length > 1)
        {
            // With 10 below, clips at 20 and 40 and a progress of 0.25, this gives 10 + 0.75 * 10
            // + 0.25 * 30 = 25. Measured from the changed pose, the second would end at 23.125.
            pose.CopyTo(below, 0);
            under = below;
        }
        Mix(current, playing.CurrentTime, playing.Weight * (1 - playing.Progress), layer.IsAdditive, under);
        if (next is not null)
            Mix(next, playing.NextTime, playing.Weight * playing.Progress, layer.IsAdditive, under);
    }

    private void Mix(AnimatorState state, float time, float weight, bool isAdditive, float[] under)
    {
        if (state.Clips.Length == 1)
        {
            Mix(state.Clips[0].Clip, time, weight, isAdditive, under);
            return;
        }
        Span<float> shares = stackalloc float[state.Clips.Length];
        Weigh(state, shares);
        for (var i = 0; i < shares.Length; i++)
            Mix(state.Clips[i].Clip, time, weight * shares[i], isAdditive, under);
    }

    private void Mix(AnimationClip clip, float share, float weight, bool isAdditive, float[] under)
    {
        if (weight <= 0)
            return;
        // The clips of a blend share one position, not one time: at 0.5, a clip of 2 seconds
        // stands at 1 and one of 1 second at 0.5, so they keep step.
        var time = clip.TimeAt(share);
        var kinds = controller!.Kinds;
        foreach (var curve in clip.Curves)
        {
            var channel = curve.Channel;
            var value = curve.Evaluate(time);
            switch (kinds[channel])
            {
                case ChannelKind.Offset:
                    // The clip's value counts from rest. With rest 5, value 2, 9 below and weight
                    // 0.5, the pose goes halfway from 9 to 7; additive, it rises by 1.
                    pose[channel] += weight * (isAdditive ? value : rest[channel] + value - under[channel]);
                    break;
                case ChannelKind.Factor:
                    // With rest 2, value 1.5 and 4 below, full weight gives 3; additive, it
                    // multiplies what lies below and gives 6.
                    pose[channel] += weight * ((isAdditive ? under : rest)[channel] * value - under[channel]);
                    break;
                case ChannelKind.Value:
                    pose[channel] += weight * (value - under[channel]);
                    break;
                default:
                    // Such values are taken whole or not at all. When two states weigh 0.5 each,
                    // the next one wins, as it is mixed last.
                    if (weight >= 0.5f)
                        pose[channel] = value;
                    break;
            }
        }
    }

    private int StrongestOf(AnimatorState state)
    {
        if (state.Clips.Length == 1)
            return 0;
        Span<float> shares = stackalloc float[state.Clips.Length];
        Weigh(state, shares);
        var strongest = 0;
        // On a tie the earlier clip stays.
        for (var i = 1; i < shares.Length; i++)
            strongest = shares[i] > shares[strongest] ? i : strongest;
        return strongest;
    }

    /// <summary>
    /// How much each clip of a blend counts. Each fades out towards every other one, so that on the way between two clips only these
    /// two play, in one dimension as in two.
    /// </summary>
    private void Weigh(AnimatorState state, Span<float> shares)
    {
        // An unused axis is 0 here, as ValueOf would make it 1.
        var at = new Vector2(state.BlendX < 0 ? 0 : ValueOf(state.BlendX), state.BlendY < 0 ? 0 : ValueOf(state.BlendY));
        var sum = 0f;
        for (var i = 0; i < shares.Length; i++)
        {
            var share = 1f;
            for (var j = 0; j < shares.Length; j++)
            {
                // With clips at 0 and 2 and the parameter at 0.5, the shares are 0.75 and 0.25.
                // Clips at the same point, and a clip and itself, do not fade each other.
                var way = state.Clips[j].At - state.Clips[i].At;
                if (way.SqrMagnitude > 0)
                    share = Math.Min(share, 1 - Vector2.Dot(at - state.Clips[i].At, way) / way.SqrMagnitude);
            }
            shares[i] = Math.Clamp(share, 0, 1);
            sum += shares[i];
        }
        // Makes the shares add up to 1; if none counts, the first clip plays alone.
        for (var i = 0; i < shares.Length; i++)
            shares[i] = sum > 0 ? shares[i] / sum : i == 0 ? 1 : 0;
    }
}

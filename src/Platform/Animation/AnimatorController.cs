namespace Lumo.Platform.Animation;

/// <summary>The states that a figure can be in, how it gets from one to another, and what moves in each.</summary>
public sealed class AnimatorController
{
    private const float GOLDEN_RATIO = 0.618034f;

    private readonly Dictionary<string, int> places = [];
    private float share;

    internal AnimatorController(string name, AnimatorParameter[] parameters, AnimatorLayer[] layers, AnimationClip[] clips, PoseLayout layout)
    {
        Name = name;
        Parameters = parameters;
        Layers = layers;
        Clips = clips;
        Layout = layout;
        Kinds = [.. layout.Kinds];
        for (var i = 0; i < parameters.Length; i++)
            places[parameters[i].Name] = i;
    }

    public string Name { get; }
    public IReadOnlyList<AnimatorParameter> Parameters { get; }
    public IReadOnlyList<AnimationClip> Clips { get; }

    /// <summary>The names of all states of all layers.</summary>
    public IEnumerable<string> States => Layers.SelectMany(l => l.States).Select(s => s.Name);

    internal AnimatorLayer[] Layers { get; }
    internal PoseLayout Layout { get; }
    internal ChannelKind[] Kinds { get; }

    /// <summary>Shares from 0 to 1 that lie far from those given out before, and are the same in every run.</summary>
    internal float NextShare() => share = (share + GOLDEN_RATIO) % 1;

    internal int FindParameter(string name) => places.GetValueOrDefault(name, -1);
}

internal sealed record AnimatorLayer(string Name, float Weight, bool IsAdditive, AnimatorState[] States, AnimatorTransition[] FromAny)
{
    public int Find(int hash) => Array.FindIndex(States, s => s.Hash == hash);
}

internal sealed class AnimatorState
{
    public required string Name { get; init; }
    public required BlendedClip[] Clips { get; init; }
    public required StateBehaviour[] Behaviours { get; init; }
    public float Speed { get; init; } = 1;

    /// <summary>Parameters that the speed is multiplied by and the clips are blended by; -1 for none.</summary>
    public int SpeedBy { get; init; } = -1;
    public int BlendX { get; init; } = -1;
    public int BlendY { get; init; } = -1;

    /// <summary>Set when all states are known.</summary>
    public AnimatorTransition[] Transitions { get; set; } = [];

    public int Hash => field != 0 ? field : field = NameHash.Of(Name);
}

/// <summary>A clip and the parameter values at which it plays alone.</summary>
internal readonly record struct BlendedClip(AnimationClip Clip, Vector2 At);

/// <summary>A length of time: seconds, or a share of the state that is left.</summary>
internal readonly record struct Duration(float Amount, bool IsShare);

internal sealed record AnimatorTransition(int Target, AnimatorCondition[] Conditions, Duration? After, Duration Over, Duration Into)
{
    public bool HasTrigger { get; } = Conditions.Any(c => c.Test == ConditionTest.Triggered);
}

internal readonly record struct AnimatorCondition(int Parameter, ConditionTest Test, float Value);

internal enum ConditionTest
{
    Triggered,
    Is,
    Not,
    Above,
    Below,
}

namespace Lumo.Platform.Scenes;

/// <summary>Everything that is alive: the roots of all loaded scenes, and the beat that moves them.</summary>
public sealed class SceneTree
{
    /// <summary>Length of a fixed step in seconds of scaled time.</summary>
    public const float FixedStep = 0.02f;
    private const int MostStepsAFrame = 10;

    private readonly List<SceneObject> roots = [];
    private readonly CallList starting = new("OnStart");
    private readonly CallList frames = new("OnFrame");
    private readonly CallList lateFrames = new("OnLateFrame");
    private readonly CallList fixedSteps = new("OnFixedStep");
    private float untilStep;

    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>How fast time runs for the scenes: 1 as usual, 0 stops it.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Scaled time since the last frame, in seconds.</summary>
    public float DeltaTime { get; private set; }

    /// <summary>Time since the last frame as the clock has it.</summary>
    public float UnscaledDeltaTime { get; private set; }

    /// <summary>Time that passed since the start, whatever the scale was.</summary>
    public double RunTime { get; private set; }

    /// <summary>Brings an object with all below it to life.</summary>
    public SceneObject AddRoot(SceneObject root)
    {
        if (root.Parent is not null || root.Tree is not null)
            throw new InvalidOperationException($"\"{root.Path}\" is in a tree already");
        roots.Add(root);
        root.SetTree(this);
        return root;
    }

    public SceneObject AddRoot(string name) => AddRoot(new SceneObject(name));

    /// <summary>One frame: starts, fixed steps, frames, late frames.</summary>
    public void Update(float seconds)
    {
        UnscaledDeltaTime = seconds;
        DeltaTime = seconds * TimeScale;
        RunTime += seconds;
        Start();
        untilStep = Math.Min(untilStep + DeltaTime, FixedStep * MostStepsAFrame);
        for (; untilStep >= FixedStep; untilStep -= FixedStep)
            fixedSteps.Call(static (component, _) => component.CallFixedStep(), FixedStep);
        frames.Call(static (component, time) => component.CallFrame(time), DeltaTime);
        Start();
        lateFrames.Call(static (component, time) => component.CallLateFrame(time), DeltaTime);
    }

    internal void Add(Component component)
    {
        if (!component.IsStarted)
            starting.Add(component);
        frames.Add(component);
        lateFrames.Add(component);
        fixedSteps.Add(component);
    }

    internal void Remove(Component component)
    {
        starting.Remove(component);
        frames.Remove(component);
        lateFrames.Remove(component);
        fixedSteps.Remove(component);
    }

    internal void Forget(SceneObject root) => roots.Remove(root);

    private void Start() => starting.CallOnce(static component =>
    {
        component.IsStarted = true;
        component.CallStart();
    });
}

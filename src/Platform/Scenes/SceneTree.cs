using Lumo.Foundation.Timing;
using Lumo.Platform.Routines;

namespace Lumo.Platform.Scenes;

/// <summary>Everything that is alive: the roots of all loaded scenes, and the beat that moves them.</summary>
public sealed class SceneTree
{
    /// <summary>Length of a fixed step in seconds of scaled time.</summary>
    public const float FIXED_STEP = 1f / Ticks.defaultTPS;
    private const int MOST_STEPS_A_FRAME = 10;

    private readonly List<SceneObject> roots = [];
    private readonly List<SceneObject> ending = [];
    private readonly List<Routine> routines = [];
    private readonly CallList starting = new(ComponentCalls.Start);
    private readonly CallList frames = new(ComponentCalls.Frame);
    private readonly CallList animations = new(ComponentCalls.Animate);
    private readonly CallList lateFrames = new(ComponentCalls.LateFrame);
    private readonly CallList arrangements = new(ComponentCalls.Arrange);
    private readonly CallList fixedSteps = new(ComponentCalls.FixedStep);
    private readonly Dictionary<Type, object> shared = [];
    private float untilStep;

    /// <summary>The loaded scenes, each a root with all that belongs to it.</summary>
    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>How fast time runs for the scenes: 1 as usual, 0 stops it.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Scaled time since the last frame, in seconds.</summary>
    public float DeltaTime { get; private set; }

    /// <summary>Scaled time since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Time since the last frame as the clock has it.</summary>
    public float UnscaledDeltaTime { get; private set; }

    /// <summary>Time that passed since the start, whatever the scale was.</summary>
    public double RunTime { get; private set; }

    public int FrameCount { get; private set; }

    /// <summary>Where tasks resume that began here. The program installs it on its main thread; frames and callbacks run in it anyway.</summary>
    public MainThread MainThread { get; } = new();

    /// <summary>The one thing of a kind that all components of this tree share, made when it is first asked for.</summary>
    public T Share<T>() where T : class, new()
    {
        if (!shared.TryGetValue(typeof(T), out var found))
            shared[typeof(T)] = found = new T();
        return (T)found;
    }

    /// <summary>Brings an object with all below it to life, beside the scenes that are there.</summary>
    public SceneObject AddRoot(SceneObject root)
    {
        if (root.Parent is not null || root.Tree is not null || root.IsDestroyed)
            throw new InvalidOperationException($"\"{root.Path}\" is in a tree already, or destroyed");
        roots.Add(root);
        using (MainThread.Enter())
            root.SetTree(this);
        return root;
    }

    public SceneObject AddRoot(string name) => AddRoot(new SceneObject(name));

    /// <summary>Brings a scene to life in place of all others. They see it come before they end.</summary>
    public SceneObject ReplaceRoots(SceneObject root)
    {
        var others = roots.ToArray();
        AddRoot(root);
        foreach (var other in others)
            other.Destroy();
        return root;
    }

    /// <summary>One frame: finished tasks, starts, fixed steps, frames, routines, animations, late frames, layout, and the end of what was destroyed.</summary>
    public void Update(float seconds)
    {
        using var _ = MainThread.Enter();
        FrameCount++;
        UnscaledDeltaTime = seconds;
        DeltaTime = seconds * TimeScale;
        RunTime += seconds;
        Time += DeltaTime;
        MainThread.Run();
        Start();
        untilStep = Math.Min(untilStep + DeltaTime, FIXED_STEP * MOST_STEPS_A_FRAME);
        for (; untilStep >= FIXED_STEP; untilStep -= FIXED_STEP)
            fixedSteps.Call(static (component, _) => component.CallFixedStep(), FIXED_STEP);
        frames.Call(static (component, time) => component.CallFrame(time), DeltaTime);
        StepRoutines();
        Start();
        animations.Call(static (component, time) => component.CallAnimate(time), DeltaTime);
        lateFrames.Call(static (component, time) => component.CallLateFrame(time), DeltaTime);
        // What an animation has just shown is seen in this frame.
        Start();
        arrangements.Call(static (component, _) => component.CallArrange(), 0);
        EndDestroyed();
    }

    internal void Run(Routine routine)
    {
        routines.Add(routine);
        using var _ = MainThread.Enter();
        routine.Step(this);
    }

    internal void Add(Component component)
    {
        if (!component.IsStarted)
            starting.Add(component);
        frames.Add(component);
        animations.Add(component);
        lateFrames.Add(component);
        arrangements.Add(component);
        fixedSteps.Add(component);
    }

    internal void Remove(Component component)
    {
        starting.Remove(component);
        frames.Remove(component);
        animations.Remove(component);
        lateFrames.Remove(component);
        arrangements.Remove(component);
        fixedSteps.Remove(component);
    }

    internal void Forget(SceneObject root) => roots.Remove(root);

    internal void EndLater(SceneObject thing) => ending.Add(thing);

    private void StepRoutines()
    {
        // Those that start meanwhile have made their first steps.
        var count = routines.Count;
        for (var i = 0; i < count; i++)
            routines[i].Step(this);
        routines.RemoveAll(static r => r.IsOver);
    }

    private void EndDestroyed()
    {
        // Ending one thing may destroy others.
        for (var i = 0; i < ending.Count; i++)
            ending[i].End();
        ending.Clear();
    }

    private void Start() => starting.CallOnce(static component =>
    {
        component.IsStarted = true;
        component.CallStart();
    });
}

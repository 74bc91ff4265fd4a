using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Platform.Scenes;

/// <summary>
/// A part of a scene object that draws, moves or decides something. The tree calls it when its object comes to life, on each
/// frame while both are active, and when it goes.
/// </summary>
public abstract class Component : IEngineObject
{
    private bool enabled = true;
    private bool isRunning;
    private bool isRemoved;

    protected Component() => Calls = ComponentCallsOf.Find(GetType());

    /// <summary>Its copy, while one is being made.</summary>
    internal Component? Twin { get; set; }

    internal ComponentCalls Calls { get; }
    internal bool IsCreated { get; private set; }
    internal bool IsStarted { get; set; }

    /// <summary>The object that it belongs to.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>The running tree that its object lives in.</summary>
    public SceneTree Tree => Object.Tree ?? throw new InvalidOperationException($"{GetType().Name} on \"{Object.Path}\" is in no running scene");

    public bool IsDestroyed => isRemoved || Object is { IsDestroyed: true };

    /// <summary>Its own switch; it runs only while its object is active too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            UpdateRunning();
        }
    }

    public bool IsActiveAndEnabled => enabled && !IsDestroyed && Object is { IsActive: true };

    /// <summary>Starts steps that end with its object; they run to their first wait at once.</summary>
    public Routine Run(IEnumerator steps) => Object.Run(steps);

    /// <summary>Once, when the template that it stands in has been read. What it prepares in authored members, copies get ready-made.</summary>
    protected virtual void OnAuthored()
    {
    }

    /// <summary>Once, when its object comes into a running scene, active or not; parents before children.</summary>
    protected virtual void OnCreate()
    {
    }

    /// <summary>Once, before the first frame in which it is active.</summary>
    protected virtual void OnStart()
    {
    }

    protected virtual void OnEnable()
    {
    }

    protected virtual void OnDisable()
    {
    }

    /// <summary>On each frame, with the scaled time since the last one in seconds.</summary>
    protected virtual void OnFrame(float deltaTime)
    {
    }

    /// <summary>After all frame callbacks and routines: time to move what moves by itself.</summary>
    protected virtual void OnAnimate(float deltaTime)
    {
    }

    /// <summary>When everything has its place for this frame.</summary>
    protected virtual void OnLateFrame(float deltaTime)
    {
    }

    /// <summary>Last of all, when late frames have moved and filled things: time to put them in their places.</summary>
    protected virtual void OnArrange()
    {
    }

    /// <summary>After it was given another parent. Where it kept its place in the scene, its place under the parent is new.</summary>
    protected virtual void OnMovedToParent(bool keptPlace)
    {
    }

    /// <summary>At a fixed pace of scaled time, however many frames there are.</summary>
    protected virtual void OnFixedStep()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    internal void CallAuthored() => OnAuthored();
    internal void CallStart() => OnStart();
    internal void CallFrame(float deltaTime) => OnFrame(deltaTime);
    internal void CallAnimate(float deltaTime) => OnAnimate(deltaTime);
    internal void CallLateFrame(float deltaTime) => OnLateFrame(deltaTime);
    internal void CallArrange() => OnArrange();
    internal void CallMovedToParent(bool keptPlace) => OnMovedToParent(keptPlace);
    internal void CallFixedStep() => OnFixedStep();

    internal void Create()
    {
        if (IsCreated || IsDestroyed)
            return;
        IsCreated = true;
        CallList.Guard(this, static (c, _) => c.OnCreate(), 0);
    }

    /// <summary>Brings "enabled" and "disabled" in line with what holds now.</summary>
    internal void UpdateRunning()
    {
        var should = IsCreated && IsActiveAndEnabled;
        if (should == isRunning)
            return;
        isRunning = should;
        if (should)
        {
            Object.Tree!.Add(this);
            CallList.Guard(this, static (c, _) => c.OnEnable(), 0);
        }
        else
        {
            Object.Tree?.Remove(this);
            CallList.Guard(this, static (c, _) => c.OnDisable(), 0);
        }
    }

    /// <summary>The last it hears.</summary>
    internal void End()
    {
        if (isRemoved)
            return;
        isRemoved = true;
        UpdateRunning();
        if (IsCreated)
            CallList.Guard(this, static (c, _) => c.OnDestroy(), 0);
    }
}

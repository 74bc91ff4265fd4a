/*
 * Works out by reflection which callbacks a component class overrides. Find tests each pair in the
 * table with Answers, joins the flags of those that pass, and keeps the result per type, so later
 * lookups skip the reflection.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Lumo.Platform.Scenes;

/// <summary>Which calls a class of components answers; only those are made.</summary>
[Flags]
internal enum ComponentCalls
{
    None = 0,
    Start = 1,
    Frame = 2,
    Animate = 4,
    LateFrame = 8,
    FixedStep = 16,
    Arrange = 32,
}

internal static class ComponentCallsOf
{
    private static readonly (ComponentCalls Call, string Method)[] methods =
    [
        (ComponentCalls.Start, "OnStart"), (ComponentCalls.Frame, "OnFrame"), (ComponentCalls.Animate, "OnAnimate"),
        (ComponentCalls.LateFrame, "OnLateFrame"), (ComponentCalls.FixedStep, "OnFixedStep"),
        (ComponentCalls.Arrange, "OnArrange"),
    ];

    private static readonly ConcurrentDictionary<Type, ComponentCalls> known = [];

    public static ComponentCalls Find(Type type) => known.GetOrAdd(type, static t =>
        methods.Where(m => Answers(t, m.Method)).Aggregate(ComponentCalls.None, (all, m) => all | m.Call));

    /// <summary>
    /// GetMethod yields the most derived version, so one still declared by Component was not
    /// overridden. A class overriding OnStart and OnFrame gets 1 | 2 = 3.
    /// </summary>
    private static bool Answers(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}

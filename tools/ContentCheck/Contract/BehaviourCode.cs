/*
 * Finds out by following compiled code what a behaviour tells its figure, which models it changes
 * to and which properties it reads. The constructor starts from the virtual methods and from the
 * steps handed over in constructors, and ReadHook finds the argument that leads to the entity.
 * Read and Hear then call each other down the chain of calls, carrying that knowledge along, while
 * Note fills the three result sets.
 */
using System.Reflection;
using Lumo.Engine.Armors;
using Lumo.Engine.Entities;
using Lumo.Vanilla.States;

namespace Lumo.ContentCheck.Contract;

/// <summary>What a behaviour does with its own entity, in any of its hooks and states and in whatever they call.</summary>
internal sealed class BehaviourCode
{
    /// <summary>What is known of a value: it is the entity, it says which entity (as damage does), or it is the behaviour itself.</summary>
    private enum Known { Entity, SaysWhich, Behaviour }

    /// <summary>
    /// Stops endless recursion: a method is followed once for each place and kind of knowledge,
    /// even if methods call each other in a circle.
    /// </summary>
    private readonly HashSet<(MethodBase Method, int Place, Known Known)> read = [];
    private readonly Type behaviour;

    public BehaviourCode(Type behaviour)
    {
        this.behaviour = behaviour;
        // Goes up through the base classes because both the methods and the nested states are
        // asked of one type at a time. It ends at the first class outside our namespaces.
        for (var type = behaviour; type is not null && IsOurs(type); type = type.BaseType)
        {
            var states = type.GetNestedTypes(BindingFlags.Public | BindingFlags.NonPublic).Where(typeof(EntityStateMachineState).IsAssignableFrom);
            foreach (var method in states.Append(type).SelectMany(CompiledMethod.AllOf))
            {
                if (method.IsVirtual)
                    ReadHook(method);
                // The steps of a state are made with it.
                else if (method is ConstructorInfo)
                    CompiledMethod.Follow(method, [], static (_, _) => null, handedOn: ReadHook);
            }
        }
    }

    /// <summary>What it tells its figure.</summary>
    public HashSet<string> Told { get; } = [];

    /// <summary>The models that it turns its entity into.</summary>
    public HashSet<NamespaceID> Looks { get; } = [];

    /// <summary>The properties of the entity that it reads.</summary>
    public HashSet<FieldInfo> Reads { get; } = [];

    private void ReadHook(MethodBase hook)
    {
        var parameters = hook.GetParameters();
        for (var i = 0; i < parameters.Length; i++)
        {
            if (parameters[i].ParameterType == typeof(Entity))
            {
                // Place 0 of an instance method is "this", so its first parameter has place 1; in
                // a static method it has place 0.
                Read(hook, hook.IsStatic ? i : i + 1, Known.Entity);
                return;
            }
            if (parameters[i].ParameterType.Name is nameof(DamageInput) or nameof(DamageOutput) or nameof(Lumo.Engine.Collisions.EntityCollision))
            {
                Read(hook, i + 1, Known.SaysWhich);
                return;
            }
        }
    }

    private void Read(MethodBase method, int place, Known known)
    {
        if (!IsOurs(method.DeclaringType) || !read.Add((method, place, known)))
            return;
        var arguments = new object?[method.GetParameters().Length + 1];
        if (!method.IsStatic && method.DeclaringType!.IsAssignableFrom(behaviour))
            arguments[0] = Known.Behaviour;
        arguments[place] = known;
        CompiledMethod.Follow(method, arguments, Hear);
    }

    private object? Hear(MethodBase called, object?[] given)
    {
        // The first argument that leads to the entity decides. Constructors are not followed, so
        // an entity stored in a new object is lost from sight.
        var place = Array.FindIndex(given, static value => value is Known.Entity or Known.SaysWhich);
        if (place < 0 || called is ConstructorInfo)
            return null;
        var known = (Known)given[place]!;
        if (known == Known.SaysWhich && called.Name == "get_Entity")
            return Known.Entity;
        // A call that Note recognises ends the trail; any other is entered with the same
        // knowledge.
        if (known != Known.Entity || !Note(called.Name, given))
            Read(given[0] is Known.Behaviour && called.IsVirtual ? Overridden((MethodInfo)called) : called, place, known);
        return null;
    }

    private bool Note(string call, object?[] given)
    {
        if (FigureTalk.Read(call, given) is { } told)
        {
            Told.Add(told);
            return true;
        }
        switch (call)
        {
            case "ChangeModel":
                Looks.UnionWith(given.OfType<FieldInfo>().Select(static field => field.GetValue(null)).OfType<NamespaceID>());
                return true;
            case "GetProperty" or "TryGetProperty" or "GetBehaviourField":
                Reads.UnionWith(given.OfType<FieldInfo>());
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Compiled code names the method as the base class declares it. Without this step the override
    /// that really runs for this behaviour would go unread.
    /// </summary>
    private MethodBase Overridden(MethodInfo called) =>
        behaviour.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .FirstOrDefault(method => method.GetBaseDefinition() == called.GetBaseDefinition()) ?? called;

    private static bool IsOurs(Type? type) => type?.Namespace?.StartsWith("Lumo.", StringComparison.Ordinal) == true;
}

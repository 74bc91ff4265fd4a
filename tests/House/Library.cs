/*
 * Reads the game's compiled libraries with Mono.Cecil and works out which types and members are
 * offered to others but used by none of them. The constructor opens every library first, then
 * walks signatures, attributes and method bodies to fill two sets of names. AddUses adds what
 * content names, so it has to come before FindUnused, which holds the declarations against those
 * sets. Names are compared instead of definitions, because a library opened here and the same one
 * opened by the resolver are different objects.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Lumo.House.Tests;

/// <summary>The game's own libraries as they were compiled: what they declare, and what of it they use.</summary>
/// <remarks>Constants are gone by then, and so is who used them: they are left out of both.</remarks>
internal sealed class Library
{
    /// <summary>
    /// Serves twice: as the files to open, and in IsFoundByItself as the home of the attributes
    /// that excuse a type from being mentioned. The constructor throws if one of the files is
    /// missing.
    /// </summary>
    private static readonly string[] names =
    [
        "Lumo.Foundation", "Lumo.Engine", "Lumo.Logic", "Lumo.Vanilla", "Lumo.Platform", "Lumo.View", "Lumo", "Lumo.Loader",
        "YomriI18n", "ExpressionEvaluator",
    ];

    /// <summary>
    /// Full names of types, fields and methods. Those of methods hold the parameters, so overloads
    /// are told apart.
    /// </summary>
    private readonly HashSet<string> used = [];
    /// <summary>
    /// Bare names, asked only for interface methods: a call to some Stop counts for each interface
    /// that declares a Stop.
    /// </summary>
    private readonly HashSet<string> called = [];
    private readonly List<TypeDefinition> types = [];

    public Library(string folder)
    {
        var resolver = new DefaultAssemblyResolver();
        resolver.AddSearchDirectory(folder);
        // Base types and call targets from the runtime get resolved too, and this resolver throws
        // when it cannot find a library.
        resolver.AddSearchDirectory(Path.GetDirectoryName(typeof(object).Assembly.Location));
        foreach (var path in names.Select(name => Path.Combine(folder, name + ".dll")))
        {
            var module = ModuleDefinition.ReadModule(path, new ReaderParameters { AssemblyResolver = resolver });
            // Nested types are among these, so the bodies that closures and iterators are compiled
            // into are read as well.
            types.AddRange(module.GetTypes());
        }
        foreach (var type in types)
            ReadUses(type);
    }

    /// <summary>Takes what templates name for used: "Label", "Label.alignment", "ParticlePlayer.Stop".</summary>
    public void AddUses(IReadOnlySet<string> namedByContent)
    {
        foreach (var component in types.Where(type => namedByContent.Contains(type.Name)))
        {
            used.Add(component.FullName);
            // Inherited members are sought under the component's own name: if a base class
            // declares Stop, "ParticlePlayer.Stop" marks the method of the base.
            for (var type = component; type is not null; type = type.BaseType?.Resolve())
            {
                used.UnionWith(type.Fields.Concat<IMemberDefinition>(type.Methods)
                    .Where(member => namedByContent.Contains($"{component.Name}.{GetNameInContent(member)}"))
                    .Select(static member => member.FullName));
            }
        }
    }

    /// <summary>Whatever others could call, and nobody here does: a line a type, alone or with those of its members.</summary>
    public IEnumerable<string> FindUnused()
    {
        foreach (var type in types.Where(IsOffered).OrderBy(static type => type.FullName, StringComparer.Ordinal))
        {
            if (!IsFoundByItself(type) && !used.Contains(type.FullName))
            {
                // Users of a constant leave no trace, so a type that holds nothing else cannot be
                // judged and is passed over. An enum is still listed, since the field for its
                // value is no literal.
                if (!type.Fields.All(static field => field.IsLiteral) || type.HasMethods)
                    yield return type.FullName;
                continue;
            }
            var members = GetMembers(type).Order(StringComparer.Ordinal).ToList();
            if (members.Count > 0)
                yield return $"{type.FullName}: {string.Join(' ', members)}";
        }
    }

    private IEnumerable<string> GetMembers(TypeDefinition type)
    {
        if (type.IsEnum || type.BaseType?.Name == nameof(MulticastDelegate))
            return [];
        // Special names are accessors, constructors and operators. Accessors are judged below,
        // through their property or event.
        var methods = type.Methods.Where(method => !method.IsSpecialName && IsOffered(method) && !IsUsed(method));
        var properties = type.Properties.Where(property => IsUnused(property.GetMethod) && IsUnused(property.SetMethod));
        var events = type.Events.Where(one => IsUnused(one.AddMethod));
        var fields = type.Fields.Where(field => !field.IsPrivate && !field.IsLiteral && !IsMadeByCompiler(field.Name) && !used.Contains(field.FullName));
        // Overloads share a name: one unused overload is enough to list it, and Distinct keeps it
        // to one mention.
        return methods.Select(static method => method.Name).Concat(properties.Select(static property => property.Name))
            .Concat(events.Select(static one => one.Name)).Concat(fields.Select(static field => field.Name)).Distinct();
    }

    /// <summary>
    /// A missing accessor does not stand in the way, so a property without a setter is judged by
    /// its getter. An accessor that overrides something is not offered, and keeps its property off
    /// the list.
    /// </summary>
    private bool IsUnused(MethodDefinition? accessor) => accessor is null || (IsOffered(accessor) && !IsUsed(accessor));

    // What an interface asks for may also be called on those who have it.
    private bool IsUsed(MethodDefinition method) => method.DeclaringType.IsInterface ? called.Contains(method.Name) : used.Contains(method.FullName);

    /// <summary>
    /// Tests the full name, so that a type nested in a generated one is left out with it.
    /// </summary>
    private static bool IsOffered(TypeDefinition type) => !IsMadeByCompiler(type.FullName) && !type.IsNestedPrivate && type.Name != "Program";

    private static bool IsOffered(MethodDefinition method) =>
        !method.IsPrivate && !IsMadeByCompiler(method.Name) && method.Name != "Deconstruct" && !(method.IsVirtual && IsCalledByAnotherName(method));

    // Who overrides or implements something is called by the name of that.
    private static bool IsCalledByAnotherName(MethodDefinition method) => !method.IsNewSlot || method.IsFinal
        || method.DeclaringType.Interfaces.Any(face => face.InterfaceType.Resolve()?.Methods.Any(declared => declared.Name == method.Name) == true);

    // Definitions and services are found by what stands above them.
    private static bool IsFoundByItself(TypeDefinition type) =>
        type.CustomAttributes.Any(static attribute => names.Contains(attribute.AttributeType.Scope.Name)
            || names.Contains(Path.GetFileNameWithoutExtension(attribute.AttributeType.Scope.Name)));

    // "sortingOrder" sets SortingOrder or _sortingOrder; methods are called by their own names.
    private static string GetNameInContent(IMemberDefinition member)
    {
        if (member is MethodDefinition { IsSetter: false })
            return member.Name;
        var name = member.Name.Replace("set_", string.Empty).TrimStart('_');
        // A field named only with underscores has nothing left here, and name[0] would throw.
        return name.Length == 0 ? name : char.ToLowerInvariant(name[0]) + name[1..];
    }

    private static bool IsMadeByCompiler(string name) => name.Contains('<') && !name.StartsWith("op_", StringComparison.Ordinal);

    private void ReadUses(TypeDefinition type)
    {
        Use(type.BaseType, type);
        foreach (var face in type.Interfaces)
            Use(face.InterfaceType, type);
        var members = type.Fields.Cast<ICustomAttributeProvider>().Concat(type.Methods).Concat(type.Properties);
        foreach (var attribute in type.CustomAttributes.Concat(members.SelectMany(static member => member.CustomAttributes)))
            Use(attribute.AttributeType, type);
        foreach (var field in type.Fields)
            Use(field.FieldType, type);
        foreach (var method in type.Methods)
        {
            Use(method.ReturnType, type);
            foreach (var parameter in method.Parameters)
                Use(parameter.ParameterType, type);
            if (method.HasBody)
                ReadUses(method);
        }
    }

    private void ReadUses(MethodDefinition method)
    {
        foreach (var variable in method.Body.Variables)
            Use(variable.VariableType, method.DeclaringType);
        foreach (var instruction in method.Body.Instructions)
        {
            switch (instruction.Operand)
            {
                case TypeReference type:
                    Use(type, method.DeclaringType);
                    break;
                case FieldReference field:
                    Use(field.DeclaringType, method.DeclaringType);
                    // Nobody reads what is only given a value.
                    if (instruction.OpCode.Code is not (Code.Stfld or Code.Stsfld))
                        used.Add(field.Resolve()?.FullName ?? field.FullName);
                    break;
                case MethodReference target:
                    Use(target.DeclaringType, method.DeclaringType);
                    // Make<Coin>() uses Coin, which the declaring type does not show.
                    foreach (var argument in (target as GenericInstanceMethod)?.GenericArguments ?? [])
                        Use(argument, method.DeclaringType);
                    // A method that calls itself is not used by that. The definition's name is
                    // kept because a reference into Pool<Coin> spells out Coin, and would not
                    // match Pool as it was declared.
                    if (target.Resolve() is { } definition && definition != method)
                    {
                        used.Add(definition.FullName);
                        called.Add(definition.Name);
                    }
                    break;
            }
        }
    }

    // A type that only speaks of itself is not used.
    private void Use(TypeReference? type, TypeDefinition user)
    {
        // Arguments come before the early return below: where Pool itself mentions Pool<Coin>,
        // Coin counts and Pool does not.
        if (type is IGenericInstance generic)
        {
            foreach (var argument in generic.GenericArguments)
                Use(argument, user);
        }
        var name = type?.GetElementType().FullName;
        // Goes outwards through the enclosing types, so a closure that mentions its owner is no
        // user of it. An owner that mentions its nested type is one.
        for (var owner = user; owner is not null; owner = owner.DeclaringType)
        {
            if (owner.FullName == name)
                return;
        }
        if (name is not null)
            used.Add(name);
    }
}

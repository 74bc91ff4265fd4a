using System.Reflection;

namespace Lumo.Logic.Modding;

/// <summary>Finds what a mod's classes declare by their attributes.</summary>
public static class ModClasses
{
    /// <summary>
    /// Makes the definitions and the global rules of an assembly, ordered by name: reflection promises no order, and which rule
    /// comes first decides battles. All properties must be numbered before.
    /// </summary>
    public static void AddClasses(this Mod mod, Assembly assembly)
    {
        var classes = assembly.GetTypes().Where(type => !type.IsAbstract).ToArray();
        foreach (var type in classes.Where(type => type.IsDefined(typeof(ModGlobalCallbacksAttribute))).OrderBy(type => type.FullName, StringComparer.Ordinal))
        {
            if (Activator.CreateInstance(type) is IGlobalCallbacks rules)
                mod.ApplyGlobalCallbacks(rules);
        }

        var named = from type in classes from mark in type.GetCustomAttributes<DefinitionAttribute>(false) select (type, mark);
        foreach (var (type, mark) in named.OrderBy(item => item.mark.Type, StringComparer.Ordinal).ThenBy(item => item.mark.Name, StringComparer.Ordinal))
        {
            if (type.GetConstructor([typeof(string), typeof(string)])
                ?.Invoke(BindingFlags.DoNotWrapExceptions, null, [mod.Namespace, mark.Name], null) is Definition definition)
                mod.AddDefinition(definition);
        }
    }
}

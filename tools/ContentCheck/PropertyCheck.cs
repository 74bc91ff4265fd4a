/*
 * Checks each property that a document sets: PropertyMapper must know its name, and its value must
 * fit the declared type. Run adds what it finds to the report it was given. The static constructor
 * fills the mapper before the first lookup.
 */
using System.Reflection;

namespace Lumo.ContentCheck;

/// <summary>Holds the properties in the documents against those that the code declares.</summary>
internal static class PropertyCheck
{
    private static readonly MethodInfo convert = typeof(GenericHelper).GetMethod(nameof(GenericHelper.TryToGeneric))!;

    static PropertyCheck()
    {
        foreach (var assembly in new[] { "Lumo.Engine", "Lumo.Logic", "Lumo.Vanilla" })
            PropertyMapper.InitPropertyMaps(Global.BuiltinNamespace, Assembly.Load(assembly).GetTypes());
    }

    public static void Run(XMLReadingReport report)
    {
        foreach (var (node, name) in report.Properties)
        {
            var key = Find(name, out var warning);
            // A name with a warning gets no second mistake about its value, and a value that
            // cannot be read adds nothing here.
            if (warning is not null)
                report.Add(node, warning);
            else if (XMLHelper.TryToProperty(node, Global.BuiltinNamespace, out var value) && !Accepts(key.Type, value))
                report.Add(node, $"{name} is a {key.Type.Name}, not a {value!.GetType().Name}");
        }
    }

    /// <summary>Of a name that is unknown or no longer in use, the mapper tells in the log.</summary>
    private static IPropertyKey Find(string name, out string? warning)
    {
        string? logged = null;
        // Other threads may log during the lookup; their messages are ignored.
        var thread = Environment.CurrentManagedThreadId;
        void Note(LogType type, string message, Exception? exception) =>
            logged = Environment.CurrentManagedThreadId == thread ? message : logged;

        Log.Written += Note;
        var key = PropertyMapper.ConvertFromName(name);
        Log.Written -= Note;
        warning = logged;
        return key;
    }

    /// <summary>
    /// The type is known only at run time, so the generic method is closed over it by reflection.
    /// </summary>
    private static bool Accepts(Type type, object? value) => (bool)convert.MakeGenericMethod(type).Invoke(null, [value, null])!;
}

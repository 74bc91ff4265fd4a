/*
 * Prepares the engine for all tests when their assembly is loaded, before any test runs. It
 * listens to the log first, so warnings from the later steps are collected too, then maps
 * properties, registers value serializers and makes the saved types known.
 */
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Lumo.Engine.Tests;

/// <summary>What start-up does once in the game: numbers all declared properties, those of the tests among them.</summary>
public static class EngineSetup
{
    /// <summary>
    /// Concurrent, since tests may log from several threads.
    /// </summary>
    public static readonly ConcurrentQueue<string> Warnings = [];

    [ModuleInitializer]
    internal static void Run()
    {
        Log.Written += (type, message, _) =>
        {
            if (type == LogType.Warning)
                Warnings.Enqueue(message);
        };
        PropertyMapper.InitPropertyMaps("lumo", typeof(LevelEngine).Assembly.GetTypes());
        PropertyMapper.InitPropertyMaps("test", typeof(EngineSetup).Assembly.GetTypes());
        ValueSerializers.Register("lumo");
        foreach (var type in typeof(LevelEngine).Assembly.GetTypes().Append(typeof(StepComponent.Saved)))
        {
            // Source references are registered whatever their name.
            if (type is { IsClass: true, ContainsGenericParameters: false } && (type.Name.StartsWith("Serializable") || type.Name is "Saved")
                || type.IsAssignableTo(typeof(ILevelSourceReference)))
                SavedTypes.Register(type);
        }
    }
}

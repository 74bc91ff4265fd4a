// Makes folders with the game that run where no .NET is installed.
using System.Diagnostics;
using System.Reflection;
using Lumo.Publish;

var complaints = 0;
Log.Written += (type, message, exception) =>
{
    if (type == LogType.Information)
        return;
    Interlocked.Increment(ref complaints);
    Console.Error.WriteLine(exception?.Message ?? message);
};
if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

try
{
    var steps = typeof(Options).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(BuilderStepAttribute))).OrderBy(type => type.GetCustomAttribute<BuilderStepAttribute>()).ToList();
    var version = Publication.FindVersion();
    foreach (var system in options.Systems)
    {
        var game = new Publication(options.Target, version, system, options.IsQuick);
        foreach (var step in steps)
        {
            var start = Stopwatch.GetTimestamp();
            ((IBuilderStep)Activator.CreateInstance(step, game)!).Execute();
            Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalSeconds,6:0.0} s: {step.Name} for {system}");
        }
        var size = new DirectoryInfo(game.Folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length);
        Console.WriteLine($"{size / 1e6,6:0} MB: {game.Folder}");
    }
}
catch (Exception exception) when (exception is IOException or InvalidOperationException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
return complaints == 0 ? 0 : 1;

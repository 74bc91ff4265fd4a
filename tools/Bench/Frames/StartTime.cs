using System.Diagnostics;

namespace Lumo.Bench.Frames;

/// <summary>How long the program takes until the game is started and the title screen has its turn. Pictures and sounds are ready from earlier runs.</summary>
internal sealed class StartTime : Measurement
{
    private const string STARTED = "ms: the start";

    public override string Name => "start to title screen";
    public override string Unit => "s";
    public override Line Line => Line.AtMost(2);

    public override double Measure()
    {
        // The first run makes ready what is missing, and needs the time to keep it.
        Run(toEnd: true);
        return Run(toEnd: false);
    }

    private static double Run(bool toEnd)
    {
        var start = new ProcessStartInfo("dotnet", ["src/Loader/bin/Release/net10.0/Lumo.Loader.dll", "--for", "30"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        var clock = Stopwatch.StartNew();
        using var program = Process.Start(start)!;
        program.BeginErrorReadLine();
        while (program.StandardOutput.ReadLine() is { } line)
        {
            if (!line.Contains(STARTED, StringComparison.Ordinal))
                continue;
            var time = clock.Elapsed.TotalSeconds;
            if (toEnd)
                program.StandardOutput.ReadToEnd();
            else
                program.Kill();
            return time;
        }
        throw new InvalidOperationException("the game ended before its title screen");
    }
}

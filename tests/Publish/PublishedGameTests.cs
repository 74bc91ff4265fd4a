/*
 * Publishes the game into a temporary folder and starts it from there as a player would, through
 * its menu entry. The one test renames the result, damages one prepared picture, lets AddToMenu
 * install and read the entry, and starts what the entry says in an almost empty environment. The
 * log and the cache then tell how the start went. Run starts each program and fails the test
 * unless it ends with 0, so a later step can rely on the earlier ones.
 */
using System.Diagnostics;

namespace Lumo.Publish.Tests;

/// <summary>Somebody who has neither .NET nor the game's fonts is handed the game, and starts it.</summary>
public sealed class PublishedGameTests : IDisposable
{
    // Nothing lies there but what is published. The fonts of the machine are out of sight where it allows that.
    private const string ELSEWHERE = """
        if unshare -rm true; then exec unshare -rm sh -c 'mount -t tmpfs none /usr/share/fonts; exec env -i "$@"' - "$@"; fi
        exec env -i "$@"
        """;

    /// <summary>
    /// Holds the published game, its data and its cache alike, so that one deletion in Dispose
    /// clears up everything.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("lumo").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void It_reaches_the_title_with_what_lies_beside_it()
    {
        Run(TimeSpan.FromMinutes(20), FindCheckout(), Path.Combine(FindCheckout(), "publish"), "linux-x64", "--quick", "--to", folder);
        var published = Directory.GetDirectories(folder).Single();
        var version = File.ReadLines(Path.Combine(published, "BuildInfo")).First();
        // Either a text without a slash that ends in -g and seven hex digits, such as
        // 1.0-3-g0a1b2c3, or 0.0.0. A slash would break the folder name checked next.
        Assert.Matches(@"^([^/]+-g[0-9a-f]{7}|0\.0\.0)$", version);
        Assert.Equal($"Lumo-{version}-linux-x64", Path.GetFileName(published));
        // Spaces, quotes, %, \, & and $ mean something to shells or menu entries, so a path
        // escaped wrongly on the way fails here.
        var game = Path.Combine(folder, """It's 100% \my "games" & $HOME""");
        Directory.Move(published, game);
        var damaged = Directory.GetFiles(Path.Combine(game, "ready", "art"), "ui@*").Single();
        // Without its last 100 bytes the picture has to be made anew, which the last assertion
        // sees in the cache.
        File.WriteAllBytes(damaged, File.ReadAllBytes(damaged)[..^100]);

        // Comes after the renaming, since the entry holds the paths of the game.
        var entry = AddToMenu(game);
        Assert.True(File.Exists(entry["Icon"]));
        // The "-" after the script becomes $0; the variables and the command become "$@", which
        // env -i takes as its whole environment and what to start.
        Run(TimeSpan.FromMinutes(3), entry["Path"], "sh",
        [
            "-c", ELSEWHERE, "-", "SDL_VIDEO_DRIVER=offscreen", "SDL_AUDIO_DRIVER=dummy", $"XDG_DATA_HOME={folder}/data", $"XDG_CACHE_HOME={folder}/cache",
            .. entry["Exec"].Split(' '), "--press", $"版本{version}", "--press", "点击以开始！", "--for", "1",
        ]);

        var log = File.ReadLines(Path.Combine(folder, "data", "Lumo", "lumo_log.log"));
        Assert.DoesNotContain(log, line => line.Contains("[Error]") || line.Contains("[Exception]"));
        // All else was ready, so that the first start is a quick one.
        Assert.Equal([Path.GetFileName(damaged)],
            Directory.GetFiles(Path.Combine(folder, "cache", "lumo"), "*", SearchOption.AllDirectories).Select(Path.GetFileName));
    }

    private Dictionary<string, string> AddToMenu(string game)
    {
        Run(TimeSpan.FromMinutes(1), "/", "env", $"XDG_DATA_HOME={folder}/data", Path.Combine(game, "add-to-menu.sh"));
        // Skips the group's heading and splits at the first = only, so a value may contain more of
        // them. Doubled backslashes become single ones.
        return File.ReadLines(Path.Combine(folder, "data", "applications", "Lumo.desktop")).Skip(1)
            .Select(line => line.Split('=', 2)).ToDictionary(pair => pair[0], pair => pair[1].Replace(@"\\", @"\"));
    }

    private static string FindCheckout()
    {
        var top = AppContext.BaseDirectory;
        // File.Exists is false for a folder, so a folder named publish on the way up does not end
        // the search.
        while (!File.Exists(Path.Combine(top, "publish")))
            top = Path.GetDirectoryName(top)!;
        return top;
    }

    private static void Run(TimeSpan patience, string place, string program, params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments)
        {
            WorkingDirectory = place, RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        // Both streams are read while the program runs; otherwise a full pipe would stop it until
        // patience runs out.
        var (output, errors) = (process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        if (!process.WaitForExit(patience))
            process.Kill(true);
        // ExitCode can be read only after the end, also when the program was just killed. A killed
        // one does not end with 0, so running out of time fails below with its output.
        process.WaitForExit();
        Assert.True(process.ExitCode == 0, $"{program} ended with {process.ExitCode}.\n{output.Result}\n{errors.Result}");
    }
}

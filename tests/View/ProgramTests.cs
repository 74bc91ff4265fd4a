using System.Diagnostics;

namespace Lumo.View.Tests;

[Collection(nameof(GameContent))]
public sealed class ProgramTests(GameContent content)
{
    [Fact]
    public async Task Without_a_screen_the_game_says_so_and_ends()
    {
        // Beside this test's own folder: bin/Debug/net10.0 or bin/Release/net10.0.
        var build = Path.GetRelativePath(Path.Combine(content.Top, "tests/View"), AppContext.BaseDirectory);
        var folder = Directory.CreateTempSubdirectory("lumo");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(content.Top, "src/Loader", build, "Lumo.Loader.dll"), "--for", "1"])
        {
            RedirectStandardError = true,
        };
        foreach (var name in new[] { "DISPLAY", "WAYLAND_DISPLAY" })
            start.Environment.Remove(name);
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        // The player may be playing meanwhile.
        start.Environment["XDG_DATA_HOME"] = folder.FullName;
        using var program = Process.Start(start)!;
        var said = await program.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        await program.WaitForExitAsync(TestContext.Current.CancellationToken);
        folder.Delete(true);
        Assert.Equal(1, program.ExitCode);
        // The system's own dialog may complain after it.
        Assert.StartsWith("The game needs a screen", said);
        Assert.DoesNotContain("Exception", said);
    }
}

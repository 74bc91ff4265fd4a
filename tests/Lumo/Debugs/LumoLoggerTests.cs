using System.IO.Compression;
using System.Text.RegularExpressions;

namespace Lumo.Tests.Debugs;

public sealed class LumoLoggerTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_log_keeps_the_one_before()
    {
        using (new LumoLogger(folder.Path))
            Log.LogMessage("first run");
        using var logger = new LumoLogger(folder.Path);
        Log.LogWarning("second run");

        Assert.Throws<DuplicateInstanceException>(() => new LumoLogger(folder.Path));
        Assert.Contains("] [Log] first run\n\n\n", Read(logger.GetPrevLogPath()));
        Assert.Matches(@"\[\d{4}-\d\d-\d\d \d\d:\d\d:\d\d\] \[Warning\] second run\n.*" + nameof(A_log_keeps_the_one_before), Read(logger.GetLogPath()));
    }

    [Fact]
    public void An_export_holds_both_logs_and_the_log_goes_on()
    {
        File.WriteAllText(folder.File("lumo_log.log"), "before");
        using var logger = new LumoLogger(folder.Path);
        Log.LogMessage("now");
        Assert.True(logger.ExportLogFilePack(folder.File("out/logs.zip")));
        Log.LogMessage("later");

        using var pack = ZipFile.OpenRead(folder.File("out/logs.zip"));
        Assert.Equal(["lumo_log-current.log", "lumo_log-prev.log"], pack.Entries.Select(entry => entry.FullName));
        Assert.False(File.Exists(logger.GetLogClonePath()));
        Assert.Matches("(?s)now.*later", Read(logger.GetLogPath()));
    }

    [Fact]
    public async Task Entries_of_several_threads_stay_whole()
    {
        using var logger = new LumoLogger(folder.Path);
        var text = new string('x', 500);
        await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => Task.Run(() =>
        {
            for (var i = 0; i < 50; i++)
                Log.LogMessage(text);
        })));
        Assert.Equal(200, Regex.Count(Read(logger.GetLogPath()), @"\[Log\] x{500}\n"));
    }

    [Fact]
    public void A_full_disk_breaks_nobody_who_has_something_to_say()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a file that is always full.");
        using var logger = new LumoLogger(folder.Path);
        File.CreateSymbolicLink(logger.GetLogPath(), "/dev/full");
        Log.LogMessage("lost");
        logger.CloseLogWriter();
        Log.LogMessage("lost too");

        File.Delete(logger.GetLogPath());
        // Only now: other tests have something to say, too, and would open the full one again.
        logger.CloseLogWriter();
        Log.LogMessage("there is room again");
        Assert.Contains("there is room again", Read(logger.GetLogPath()));
    }

    private static string Read(string path)
    {
        using var file = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return file.ReadToEnd();
    }
}

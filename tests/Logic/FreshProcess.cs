using System.Diagnostics;

namespace Lumo.Logic.Tests;

/// <summary>Reads a profile's save data in a process that has not written any, and writes it again into another file.</summary>
internal static class FreshProcess
{
    private const string ARGUMENT = "--rewrite-save-data";

    public static async Task RewriteSaveData(string from, string to)
    {
        using var process = Process.Start(Environment.ProcessPath!, [ARGUMENT, from, to]);
        await process.WaitForExitAsync(TestContext.Current.CancellationToken);
        Assert.Equal(0, process.ExitCode);
    }

    /// <summary>To be called before the tests start: ends the process if it was started for this.</summary>
    public static void RunIfAsked()
    {
        if (Environment.GetCommandLineArgs() is not [_, ARGUMENT, var from, var to])
            return;
        var mod = new SmallMod();
        mod.Init(Global.Game);
        var data = mod.LoadSaveData(SerializeHelper.ReadCompressed(from));
        Environment.Exit(SerializeHelper.WriteCompressedStringFile(to, SerializeHelper.ToBson(data.ToSerializable())) ? 0 : 1);
    }
}

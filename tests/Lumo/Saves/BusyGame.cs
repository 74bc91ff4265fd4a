using System.Diagnostics;

namespace Lumo.Tests.Saves;

/// <summary>Saves everything again and again, each time with the next number, in a process of its own until that is killed.</summary>
internal sealed class BusyGame : IOptionContent
{
    private const string ARGUMENT = "--save-until-killed";
    private static readonly NamespaceID option = new("lumo", "rounds");

    private readonly SaveManager saves;
    private readonly OptionsManager options;
    private readonly FileManager files = new();
    private readonly string battle;

    /// <summary>Loads what is there.</summary>
    public BusyGame(string folder)
    {
        var game = new TestGame(Battle.Content.Mods, []);
        battle = Path.Combine(folder, "battle.lvl");
        options = new(folder, files, this);
        options.InitOptions();
        options.LoadOptions();
        saves = new(folder, files, new TestUnlocks(), () => Battle.Content.Mods, game, game.Get<IGlobalLocalization>());
        saves.OnBackupLoaded += (_, damaged) => Assert.Fail($"{damaged} is damaged.");
        saves.Load();
    }

    /// <summary>What is read of each thing that was saved.</summary>
    public int[] Numbers =>
        [saves.GetMoney(), int.Parse(saves.GetCurrentUserName()!), options.GetOptionInt(option), int.Parse(files.ReadStringFile(battle).Split(' ')[0])];

    /// <summary>The last number that was saved whole before the end came.</summary>
    public static async Task<int> RunAndKill(string folder, TimeSpan time)
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [ARGUMENT, folder]) { RedirectStandardOutput = true })!;
        var said = await process.StandardOutput.ReadLineAsync() + "\n";
        await Task.Delay(time);
        process.Kill();
        said += await process.StandardOutput.ReadToEndAsync();
        return int.Parse(said[..said.LastIndexOf('\n')].Split('\n')[^1]);
    }

    /// <summary>To be called before the tests start: does not return if the process was started for this.</summary>
    public static void RunIfAsked()
    {
        if (Environment.GetCommandLineArgs() is not [_, ARGUMENT, var folder])
            return;
        var game = new BusyGame(folder);
        // Nobody kills it if the tests were killed themselves.
        var start = Stopwatch.StartNew();
        for (var number = 1; start.Elapsed.TotalMinutes < 1; number++)
        {
            game.Save(number);
            Console.WriteLine(number);
        }
        Environment.Exit(1);
    }

    public NamespaceID[] GetAllOptionItemsID() => [];
    public OptionItemMeta? GetOptionItemMeta(NamespaceID? id) => null;

    private void Save(int number)
    {
        saves.SetMoney(number);
        saves.SaveToFile();
        saves.SetUserName(saves.GetCurrentUserIndex(), $"{number}");
        saves.SaveUserList();
        options.SetOptionInt(option, number);
        options.SaveOptions();
        files.WriteStringFile(battle, $"{number} {string.Join(' ', Enumerable.Range(number, 10000))}");
    }
}

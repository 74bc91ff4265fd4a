namespace Lumo.Tests.Saves;

/// <summary>What the game keeps for its player. Each <see cref="Start"/> is a new run of the game on the same files.</summary>
internal sealed class PlayerFolder : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public string Path => folder.Path;
    public TestGame Game { get; set; } = new(Battle.Content.Mods, []);
    public TestUnlocks Unlocks { get; } = new();
    public Func<IEnumerable<IModLogic>> Mods { get; set; } = () => Battle.Content.Mods;
    public TimeProvider Clock { get; set; } = TimeProvider.System;

    public string File(string name) => folder.File(name);
    public void Dispose() => folder.Dispose();

    public SaveManager Start(Disk? disk = null)
    {
        var saves = Create(disk);
        saves.Load();
        return saves;
    }

    /// <summary>As <see cref="Start"/>, but nothing is loaded yet.</summary>
    public SaveManager Create(Disk? disk = null) => new(Path, new FileManager(disk), Unlocks, Mods, Game, Game.Get<IGlobalLocalization>(), Clock);

    /// <summary>Makes profiles, each with as much money as its place, counted from 1.</summary>
    public void AddUsers(params string[] names)
    {
        var saves = Start();
        foreach (var name in names)
        {
            saves.SetCurrentUserIndex(saves.CreateNewUser(name));
            saves.SetMoney(saves.GetCurrentUserIndex() + 1);
            saves.SaveToFile();
        }
        saves.SaveUserList();
    }

    /// <summary>Makes a file unreadable.</summary>
    public void Damage(string name) => System.IO.File.WriteAllBytes(File(name), [0x1F, 0x8B, 0x08, 1, 2, 3]);
}

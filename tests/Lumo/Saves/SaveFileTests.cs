namespace Lumo.Tests.Saves;

public sealed class SaveFileTests : IDisposable
{
    private const string FOLDER = "userdata/user0/lumo/";
    private readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 2)]
    [InlineData(12, 8)]
    public void Eight_backups_stay(int count, int expectedBackups)
    {
        SaveTimes(player.Start(), count);

        var names = Enumerable.Range(1, expectedBackups).Select(i => $"user.dat.bak{i}").Prepend("user.dat").ToArray();
        Assert.Equal(names, Directory.GetFiles(player.File(FOLDER)).Select(Path.GetFileName).Order());
        foreach (var (age, name) in names.Index())
        {
            File.WriteAllBytes(player.File(FOLDER + "user.dat"), File.ReadAllBytes(player.File(FOLDER + name)));
            Assert.Equal(count - age, player.Start().GetMoney());
        }
    }

    [Fact]
    public void The_newest_readable_backup_is_played()
    {
        SaveTimes(player.Start(), 5);
        player.Damage(FOLDER + "user.dat");
        File.Delete(player.File(FOLDER + "user.dat.bak1"));
        using var log = new LogEntries();

        Assert.Equal(3, player.Start().GetMoney());
        Assert.Single(log.All, entry => entry.Contains("的第0份备份读取失败"));
        Assert.Single(log.All, entry => entry.Contains("将以第2份备份开始游戏"));
    }

    [Fact]
    public void A_save_that_is_held_for_a_moment_is_played()
    {
        SaveTimes(player.Start(), 5);
        var scanner = new FileStream(player.File(FOLDER + "user.dat"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        Assert.Equal(5, player.Start(new HeldDisk(3, scanner.Dispose)).GetMoney());
    }

    [Fact]
    public void No_older_save_is_played_while_the_newest_is_held()
    {
        SaveTimes(player.Start(), 5);
        using (new FileStream(player.File(FOLDER + "user.dat"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.True(Disk.IsInUse(Assert.Throws<IOException>(() => player.Start(new HeldDisk(1000, () => { })))));
        Assert.Equal(5, player.Start().GetMoney());
    }

    [Fact]
    public void A_damaged_save_is_told_and_kept()
    {
        player.AddUsers("Ann");
        SaveTimes(player.Start(), 2);
        player.Damage(FOLDER + "user.dat");
        var damaged = File.ReadAllBytes(player.File(FOLDER + "user.dat"));

        var saves = player.Create();
        (string User, string File)? told = null;
        saves.OnBackupLoaded += (user, file) => told = (user, file);
        saves.Load();
        SaveTimes(saves, 12);
        Assert.Equal("Ann", told?.User);
        Assert.Equal(damaged, File.ReadAllBytes(told!.Value.File));
    }

    [Fact]
    public void A_damaged_save_is_kept_though_nobody_is_told()
    {
        SaveTimes(player.Start(), 2);
        player.Damage(FOLDER + "user.dat");
        player.Start();
        Assert.Single(Directory.GetFiles(player.File("unreadable"), "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void A_save_that_cannot_be_read_back_replaces_nothing()
    {
        var mod = new PickyMod();
        player.Mods = () => [mod];
        var saves = player.Start();
        var failures = new List<string>();
        saves.OnSavingFailed += failures.Add;
        SaveTimes(saves, 2);

        mod.RefusesAll = true;
        SaveTimes(saves, 3);
        Assert.Single(failures);
        mod.RefusesAll = false;

        Assert.Equal(2, player.Start().GetMoney());
        Assert.Equal(["user.dat", "user.dat.bak1"], Directory.GetFiles(player.File(FOLDER)).Select(Path.GetFileName).Order());
    }

    [Fact]
    public async Task What_is_written_while_the_game_goes_on_is_the_progress_of_before()
    {
        var saves = player.Start();
        saves.SetMoney(1);
        var writing = saves.SaveAside();
        saves.SetMoney(2);
        Assert.Null(await writing);
        Assert.Equal(1, player.Start().GetMoney());
    }

    [Fact]
    public void Time_played_is_counted_once()
    {
        var clock = new TestClock();
        player.Clock = clock;
        var saves = player.Start();
        clock.Now = 1500;
        saves.SaveToFile();
        saves.SaveToFile();
        clock.Now = 2000;
        saves.UpdatePlayTime();
        Assert.Equal(2000, saves.GetUserStats("lumo")!.PlayTimeMilliseconds);

        Assert.Equal(1500, player.Start().GetUserStats("lumo")!.PlayTimeMilliseconds);
    }

    private static void SaveTimes(SaveManager saves, int count)
    {
        for (var i = 1; i <= count; i++)
        {
            saves.SetMoney(i);
            saves.SaveToFile();
        }
    }

    private sealed class PickyMod : Mod
    {
        public PickyMod() : base(GameSetup.NAMESPACE)
        {
        }

        public bool RefusesAll { get; set; }

        public override ModSaveData CreateSaveData() => Battle.Content.Mods[0].CreateSaveData();
        public override ModSaveData LoadSaveData(string json) =>
            RefusesAll ? throw new FormatException("No.") : Battle.Content.Mods[0].LoadSaveData(json);
    }

    private sealed class TestClock : TimeProvider
    {
        public long Now { get; set; }
        public override long TimestampFrequency => 1000;
        public override long GetTimestamp() => Now;
    }
}

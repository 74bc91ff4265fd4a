namespace Lumo.Tests.Saves;

public sealed class ProfileTests : IDisposable
{
    private readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Eight_players_share_one_computer()
    {
        string[] names = ["Ann", "Bob", "Cid", "Dot", "Eve", "Fox", "Gus", "Hal"];
        player.AddUsers(names);
        var saves = player.Start();
        Assert.Equal(7, saves.GetCurrentUserIndex());
        Assert.Equal(-1, saves.CreateNewUser("Ida"));

        for (var i = 0; i < names.Length; i++)
        {
            saves.SetCurrentUserIndex(i);
            Assert.Equal((names[i], i + 1), (saves.GetCurrentUserName(), saves.GetMoney()));
        }

        saves.SetUserName(3, "Dan");
        saves.DeleteUser(5);
        Assert.Equal(5, saves.CreateNewUser("Ida"));
        saves.SaveUserList();

        saves = player.Start();
        Assert.Equal(["Ann", "Bob", "Cid", "Dan", "Eve", "Ida", "Gus", "Hal"], saves.GetAllUsers().Select(user => user!.Username));
        saves.SetCurrentUserIndex(5);
        Assert.Equal(0, saves.GetMoney());
    }

    [Fact]
    public void A_new_player_begins_without_a_name()
    {
        var saves = player.Start();
        Assert.Equal((SaveDataState.Success, 0, null), (saves.GetSaveDataStatus().State, saves.GetCurrentUserIndex(), saves.GetCurrentUserName()));
        saves.SetUserName(0, "Ann");
        saves.SaveUserList();
        Assert.Equal("Ann", player.Start().GetCurrentUserName());
    }

    [Theory]
    [InlineData("Ann", 0, false)]
    [InlineData("Ann", 1, true)]
    [InlineData("ann", 1, false)]
    public void Names_are_taken_once(string name, int exceptIndex, bool expected)
    {
        player.AddUsers("Ann", "Bob");
        Assert.Equal(expected, player.Start().HasDuplicateUserName(name, exceptIndex));
    }

    [Theory]
    [InlineData("Ann", true, true)]
    [InlineData("debug", false, false)]
    [InlineData("", false, true)]
    public void Special_names_stay(string name, bool canRename, bool canRenameTo)
    {
        var saves = player.Start();
        Assert.Equal((canRename, canRenameTo), (saves.CanRenameUser(name), saves.CanRenameUserTo(name)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_that_cannot_be_read_is_made_anew(bool backupToo)
    {
        player.AddUsers("Ann", "Bob");
        player.Damage("userdata/users.dat");
        if (backupToo)
            player.Damage("userdata/users.dat.bak");
        using var log = new LogEntries();

        var saves = player.Start();

        Assert.Equal(2, saves.GetAllUsers().Count(user => user is not null));
        foreach (var index in new[] { 0, 1 })
        {
            saves.SetCurrentUserIndex(index);
            Assert.Equal(index + 1, saves.GetMoney());
        }
        Assert.Equal(2, saves.CreateNewUser("Cid"));
        var copies = Directory.GetFiles(player.File("unreadable"), "*", SearchOption.AllDirectories);
        Assert.NotEmpty(copies);
        Assert.All(copies, copy => Assert.Contains(log.All, entry => entry.Contains(copy)));
    }

    [Theory]
    [InlineData(new[] { 1 }, SaveDataState.SomeCorrupted, new[] { 1 }, 0)]
    [InlineData(new[] { 0 }, SaveDataState.Success, new int[0], 1)]
    [InlineData(new[] { 0, 1 }, SaveDataState.AllCorrupted, new[] { 1, 0 }, 1)]
    public void Profiles_that_cannot_be_read_are_reported_and_stay(int[] damaged, SaveDataState state, int[] reported, int current)
    {
        player.AddUsers("Ann", "Bob");
        var files = damaged.Select(index => $"userdata/user{index}/lumo/user.dat").ToArray();
        foreach (var file in files)
            player.Damage(file);

        var saves = player.Start();
        saves.SetMoney(1000);
        saves.SaveToFile();

        Assert.Equal((state, current), (saves.GetSaveDataStatus().State, saves.GetCurrentUserIndex()));
        Assert.Equal(reported, saves.GetSaveDataStatus().GetCorruptedUserIndexes());
        Assert.All(files, file => Assert.Equal([0x1F, 0x8B, 0x08, 1, 2, 3], File.ReadAllBytes(player.File(file))));
        Assert.Equal(reported.Length, Directory.Exists(player.File("unreadable"))
            ? Directory.GetFiles(player.File("unreadable"), "*", SearchOption.AllDirectories).Length : 0);
    }

    [Fact]
    public void Eight_unreadable_profiles_leave_no_room()
    {
        player.AddUsers("Ann", "Bob", "Cid", "Dot", "Eve", "Fox", "Gus", "Hal");
        for (var i = 0; i < 8; i++)
            player.Damage($"userdata/user{i}/lumo/user.dat");
        var saves = player.Start();
        Assert.Equal(SaveDataState.FullCorrupted, saves.GetSaveDataStatus().State);

        saves.DeleteUser(2);
        saves.SetCurrentUserIndex(saves.CreateNewUser("Ida"));
        saves.SetMoney(5);
        saves.SaveToFile();
        saves.SaveUserList();
        Assert.Equal(("Ida", 5), (player.Start().GetCurrentUserName(), player.Start().GetMoney()));
    }

    [Fact]
    public void A_failed_switch_keeps_the_progress_before()
    {
        player.AddUsers("Ann", "Bob");
        player.Damage("userdata/user0/lumo/user.dat");
        var saves = player.Start();
        saves.SetMoney(1000);

        Assert.Throws<InvalidDataException>(() => saves.SetCurrentUserIndex(0));
        // The same when something that listens fails after the loading.
        saves.DeleteUserSaveData(0);
        saves.OnUserLoad += (_, _) => throw new InvalidOperationException();
        Assert.Throws<InvalidOperationException>(() => saves.SetCurrentUserIndex(0));

        Assert.Equal(("Bob", 1000), (saves.GetCurrentUserName(), saves.GetMoney()));
        saves.SaveToFile();
        Assert.False(Directory.Exists(player.File("userdata/user0")));
        Assert.Equal(1000, player.Start().GetMoney());
    }
}

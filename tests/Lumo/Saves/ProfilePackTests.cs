using System.IO.Compression;

namespace Lumo.Tests.Saves;

/// <summary>A profile goes on a journey.</summary>
public sealed class ProfilePackTests : IDisposable
{
    private readonly PlayerFolder player = new();
    private readonly TemporaryFolder luggage = new();

    private string Pack => Path.Combine(luggage.Path, "ann.zip");

    public void Dispose()
    {
        player.Dispose();
        luggage.Dispose();
    }

    [Fact]
    public void A_profile_is_the_same_elsewhere()
    {
        player.AddUsers("Ann", "Bob");
        var saves = player.Start();
        Assert.True(saves.ExportUserDataPack(0, Pack));
        Assert.False(saves.ExportUserDataPack(7, Pack + "2"));
        Assert.Equal("Ann", saves.ImportUserDataPackMetadata(Pack)?.username);

        saves.ImportUserDataPack("Anna", 4, Pack);
        saves.SetCurrentUserIndex(4);
        Assert.Equal(("Anna", 1), (saves.GetCurrentUserName(), saves.GetMoney()));
    }

    [Fact]
    public void A_profile_that_nobody_has_played_can_be_taken_along()
    {
        player.AddUsers("Ann");
        var saves = player.Start();
        var slot = saves.CreateNewUser("Bob");
        saves.WriteFirstSaves(slot);
        Assert.True(saves.ExportUserDataPack(slot, Pack));

        saves.ImportUserDataPack("Rob", 4, Pack);
        saves.SetCurrentUserIndex(4);
        Assert.Equal(("Rob", 0), (saves.GetCurrentUserName(), saves.GetMoney()));
    }

    [Fact]
    public void A_small_pack_does_not_fill_the_disk()
    {
        player.AddUsers("Ann");
        var saves = player.Start();
        using (var archive = ZipFile.Open(Pack, ZipArchiveMode.Create))
        {
            var zeros = new byte[1 << 25];
            for (var i = 0; i < 3; i++)
            {
                using var entry = archive.CreateEntry($"userdata/lumo/{i}.dat", CompressionLevel.Fastest).Open();
                entry.Write(zeros);
            }
        }

        Assert.Throws<InvalidDataException>(() => saves.ImportUserDataPack("Eve", 0, Pack));
        Assert.Equal(1, player.Start().GetMoney());
    }

    [Fact]
    public void A_pack_that_is_damaged_inside_replaces_nothing()
    {
        player.AddUsers("Ann");
        var saves = player.Start();
        using (var archive = ZipFile.Open(Pack, ZipArchiveMode.Create))
        {
            foreach (var name in new[] { "good", "damaged" })
            {
                using var entry = archive.CreateEntry($"userdata/lumo/{name}.dat").Open();
                entry.Write(new byte[1000]);
            }
        }
        var bytes = File.ReadAllBytes(Pack);
        var content = bytes.AsSpan().IndexOf("damaged.dat"u8) + "damaged.dat".Length;
        bytes.AsSpan(content, 4).Fill(0xFF);
        File.WriteAllBytes(Pack, bytes);

        Assert.Throws<InvalidDataException>(() => saves.ImportUserDataPack("Eve", 0, Pack));
        Assert.Equal(1, player.Start().GetMoney());
    }

    [Fact]
    public void Nobody_has_a_name_without_an_end()
    {
        player.AddUsers(new string('A', 1000));
        var saves = player.Start();
        saves.ExportUserDataPack(0, Pack);
        Assert.Null(saves.ImportUserDataPackMetadata(Pack));
    }

    [Fact]
    public void Nothing_lands_outside_the_profile()
    {
        player.AddUsers("Ann");
        var saves = player.Start();
        using (var archive = ZipFile.Open(Pack, ZipArchiveMode.Create))
        {
            foreach (var name in new[] { "userdata/../../users.dat", "userdata/lumo/notes", "elsewhere/a.txt", "userdata\\lumo\\kept.txt", "userdata/lumo/" })
                archive.CreateEntry(name);
        }

        Assert.Null(saves.ImportUserDataPackMetadata(Pack));
        saves.ImportUserDataPack("Eve", 3, Pack);
        var folder = saves.GetUserSaveDataDirectory(3);
        Assert.Equal([Path.Combine(folder, "lumo", "kept.txt")], Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories));
        Assert.Equal(["Ann", "Eve"], player.Start().GetAllUsers().OfType<UserDataItem>().Select(user => user.Username));
    }
}

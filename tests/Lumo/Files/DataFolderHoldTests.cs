namespace Lumo.Tests.Files;

public sealed class DataFolderHoldTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void One_game_has_a_folder_until_it_ends()
    {
        using (DataFolderHold.TryTake(folder.File("mine")))
        {
            Assert.Null(DataFolderHold.TryTake(folder.File("mine"), new HeldDisk(0, static () => { })));
            using var other = DataFolderHold.TryTake(folder.File("other"));
            Assert.NotNull(other);
        }
        using var next = DataFolderHold.TryTake(folder.File("mine"));
        Assert.NotNull(next);
    }

    [Fact]
    public void A_scanner_that_looks_into_it_is_no_other_game()
    {
        var scanner = DataFolderHold.TryTake(folder.Path)!;
        using var game = DataFolderHold.TryTake(folder.Path, new HeldDisk(3, scanner.Dispose));
        Assert.NotNull(game);
    }

    [Fact]
    public void What_was_copied_from_a_disc_can_be_written()
    {
        var files = new[] { "lumo.lock", "user.dat" }.Select(name => new FileInfo(folder.File(name))).ToArray();
        foreach (var file in files)
        {
            file.Create().Dispose();
            file.IsReadOnly = true;
        }
        using var hold = DataFolderHold.TryTake(folder.Path);
        Assert.DoesNotContain(files, static file => new FileInfo(file.FullName).IsReadOnly);
    }

    [Fact]
    public void What_links_lead_to_stays_as_it_is()
    {
        var theirs = new FileInfo(folder.File("theirs"));
        theirs.Create().Dispose();
        theirs.IsReadOnly = true;
        var saves = Directory.CreateDirectory(folder.File("saves")).FullName;
        File.CreateSymbolicLink(Path.Combine(saves, "user.dat"), theirs.FullName);
        using var hold = DataFolderHold.TryTake(saves);
        Assert.True(new FileInfo(theirs.FullName).IsReadOnly);
    }

    [Fact]
    public void A_folder_that_cannot_be_made_is_named()
    {
        File.WriteAllText(folder.File("taken"), "");
        Assert.Contains(folder.File("taken"), Assert.Throws<IOException>(() => DataFolderHold.TryTake(folder.File("taken"))).Message);
    }
}

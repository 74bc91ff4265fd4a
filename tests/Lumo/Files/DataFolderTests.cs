namespace Lumo.Tests.Files;

public sealed class DataFolderTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Pictures_of_the_first_versions_leave_without_the_players_progress()
    {
        foreach (var name in (string[])["art/ui.art", "sound/shot.pcm", "userdata/users.dat"])
        {
            Directory.CreateDirectory(Path.GetDirectoryName(folder.File(name))!);
            File.WriteAllText(folder.File(name), "");
        }
        DataFolder.RemoveOldCache(folder.Path);
        Assert.Equal([folder.File("userdata")], Directory.GetFileSystemEntries(folder.Path));
        DataFolder.RemoveOldCache(folder.Path);
    }
}

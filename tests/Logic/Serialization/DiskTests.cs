namespace Lumo.Logic.Tests.Serialization;

/// <summary>Somebody else holds a file, as virus scanners and backups do.</summary>
public sealed class DiskTests : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private readonly string path;

    public DiskTests() => path = folder.File("user.dat");

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Reads_what_was_held_for_a_moment()
    {
        File.WriteAllText(path, "whole");
        var scanner = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        using var file = new HeldDisk(3, scanner.Dispose).Open(path);
        Assert.Equal(5, file.Length);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(1000, false)]
    public void Deletes_what_is_held_for_a_moment_only(int waits, bool isDeleted)
    {
        // Nobody can delete a folder as a file.
        Directory.CreateDirectory(path);
        var disk = new HeldDisk(waits, () => Directory.Delete(path));
        var failure = Record.Exception(() => disk.Delete(path));
        Assert.Equal((isDeleted, isDeleted), (failure is null, !Directory.Exists(path)));
        Assert.InRange(disk.Waits, 3, 10);
    }

    [Fact]
    public void Waits_for_nothing_that_is_not_there()
    {
        var disk = new HeldDisk(1000, () => { });
        Assert.Throws<FileNotFoundException>(() => disk.Move(path, folder.File("elsewhere"), true));
        Assert.Throws<FileNotFoundException>(() => disk.Open(path));
        Assert.Equal(0, disk.Waits);
    }
}

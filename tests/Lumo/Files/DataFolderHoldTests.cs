namespace Lumo.Tests.Files;

public sealed class DataFolderHoldTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void OneGameHasAFolderUntilItEnds()
    {
        using (DataFolderHold.TryTake(folder.File("mine")))
        {
            Assert.Null(DataFolderHold.TryTake(folder.File("mine")));
            using var other = DataFolderHold.TryTake(folder.File("other"));
            Assert.NotNull(other);
        }
        using var next = DataFolderHold.TryTake(folder.File("mine"));
        Assert.NotNull(next);
    }

    [Fact]
    public void AFolderThatCannotBeMadeIsNamed()
    {
        File.WriteAllText(folder.File("taken"), "");
        Assert.Contains(folder.File("taken"), Assert.Throws<IOException>(() => DataFolderHold.TryTake(folder.File("taken"))).Message);
    }
}

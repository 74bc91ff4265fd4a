namespace Lumo.Platform.Tests;

public sealed class ProgramFilesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lumo").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void Only_an_app_for_the_mac_keeps_them_elsewhere()
    {
        var program = Directory.CreateDirectory(Path.Combine(folder, "Contents", "MacOS")).FullName;
        Assert.Equal(program, ProgramFiles.Find(program));
        var resources = Directory.CreateDirectory(Path.Combine(folder, "Contents", "Resources")).FullName;
        Assert.Equal(resources, ProgramFiles.Find(program + Path.DirectorySeparatorChar));
        // Elsewhere it is somebody else's.
        var neighbour = Directory.CreateDirectory(Path.Combine(folder, "Contents", "Lumo-1.0")).FullName;
        Assert.Equal(neighbour, ProgramFiles.Find(neighbour));
    }
}

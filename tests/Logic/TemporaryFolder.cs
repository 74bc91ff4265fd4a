namespace Lumo.Logic.Tests;

/// <summary>A folder that is gone when the test ends.</summary>
public sealed class TemporaryFolder : IDisposable
{
    private readonly string path = Directory.CreateTempSubdirectory("lumo").FullName;

    public string File(string name) => Path.Combine(path, name);
    public void Dispose() => Directory.Delete(path, true);
}

namespace YomriI18n;

/// <summary>Reads the files that are installed with the game.</summary>
public class StreamingAssetFileLoader(string? folder = null) : IFileLoader
{
    private readonly string folder = folder ?? AppContext.BaseDirectory;

    public virtual Stream Load(string path) => File.OpenRead(Path.Combine(folder, path));
}

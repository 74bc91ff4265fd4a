namespace YomriI18n;

/// <summary>Lets whoever works on the game try other files, which lie in a folder of the working directory.</summary>
public sealed class ExternalStreamingAssetFileLoader(bool isEditor, string? folder = null) : StreamingAssetFileLoader(folder)
{
    public const string FolderPath = "ExternalData";

    public override Stream Load(string path)
    {
        var external = Path.Combine(FolderPath, path);
        return isEditor && File.Exists(external) ? File.OpenRead(external) : base.Load(path);
    }
}

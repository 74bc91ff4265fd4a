namespace Lumo.Publish;

/// <summary>What the command line asks for.</summary>
internal sealed class Options
{
    private static readonly string[] known = ["linux-x64", "win-x64", "osx-x64", "osx-arm64"];

    private Options()
    {
    }

    public static string Usage => $"./publish [{string.Join(" | ", known)} ...] [--to FOLDER] [--quick]";

    public IReadOnlyList<string> Systems { get; private set; } = known;

    public string Target { get; private set; } = "out";

    /// <summary>For a try: with the pictures of a new player's window only.</summary>
    public bool IsQuick { get; private set; }

    /// <summary>Null when the words make no sense.</summary>
    public static Options? Read(string[] words)
    {
        var options = new Options();
        var systems = new List<string>();
        for (var i = 0; i < words.Length; i++)
        {
            if (words[i] == "--quick")
                options.IsQuick = true;
            else if (words[i] == "--to" && i + 1 < words.Length)
                options.Target = words[++i];
            else if (known.Contains(words[i]))
                systems.Add(words[i]);
            else
                return null;
        }
        if (systems.Count > 0)
            options.Systems = systems;
        return options;
    }
}

namespace Lumo.Platform.Tests;

/// <summary>What the game's log says about a thing while something happens.</summary>
internal static class LogLines
{
    public static List<string> About(string thing, Action act)
    {
        var lines = new List<string>();
        Log.Written += Note;
        act();
        Log.Written -= Note;
        return lines;

        void Note(LogType type, string message, Exception? exception)
        {
            if (message.Contains(thing, StringComparison.Ordinal))
                lines.Add(message);
        }
    }
}

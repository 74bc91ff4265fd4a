namespace Lumo.Logic.Commands;

public static class CommandUtility
{
    public const char COMMAND_CHARACTER = '/';
    /// <summary>Typed in place of an optional parameter.</summary>
    public const string DEFAULT_VALUE_PARAMETER = "~";

    /// <summary>The words of a command line. Two blanks have an empty word between them; what is no command has none.</summary>
    public static string[] SplitCommand(string command)
    {
        if (!command.StartsWith(COMMAND_CHARACTER))
            return [];
        var parts = new List<string>();
        var start = 1;
        for (var i = start; i < command.Length; i++)
        {
            if (!char.IsWhiteSpace(command[i]))
                continue;
            parts.Add(command[start..i]);
            start = i + 1;
        }

        parts.Add(command[start..]);
        return [.. parts];
    }

    public static float ParseOptionalFloat(string text, float defaultValue) =>
        text == DEFAULT_VALUE_PARAMETER ? defaultValue : ParseHelper.ParseFloat(text);
    public static int ParseOptionalInt(string text, int defaultValue) =>
        text == DEFAULT_VALUE_PARAMETER ? defaultValue : ParseHelper.ParseInt(text);

    public static NamespaceID? ParseOptionalNamespaceID(string text, string? defaultNsp, NamespaceID? defaultValue)
    {
        if (text == DEFAULT_VALUE_PARAMETER)
            return defaultValue;
        return NamespaceID.TryParse(text, defaultNsp, out var parsed) ? parsed : null;
    }
}

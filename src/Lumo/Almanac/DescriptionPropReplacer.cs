using System.Text.RegularExpressions;

namespace Lumo.Almanac;

/// <summary>Puts numbers of the rules into texts: &lt;var id="..." /&gt;.</summary>
public sealed class DescriptionPropReplacer(MainManager main)
{
    // A language pack can bring texts that would keep any other kind busy for minutes.
    private static readonly Regex PropRegex = new("""<var\s+([^>]+?)\s*/>""", RegexOptions.IgnoreCase | RegexOptions.NonBacktracking);
    private static readonly Regex attributeRegex = new("""(\w+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))""", RegexOptions.NonBacktracking);

    public string Replace(string description, AlmanacVariableContext context) =>
        string.IsNullOrEmpty(description) ? description : PropRegex.Replace(description, match => ReplaceMatch(match, context));

    /// <summary>Names in any case, values in quotes or bare; the last of a name counts.</summary>
    public static Dictionary<string, string> ParseAttributes(string text)
    {
        var attributes = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (Match match in attributeRegex.Matches(text))
            attributes[match.Groups[1].Value] = match.Groups.Cast<Group>().Skip(2).First(group => group.Success).Value;
        return attributes;
    }

    private string ReplaceMatch(Match match, AlmanacVariableContext context) => GetMatchVariable(match, context)?.GetValueString(context) ?? match.Value;

    private AlmanacVariable? GetMatchVariable(Match match, AlmanacVariableContext context)
    {
        var attributes = ParseAttributes(match.Groups[1].Value);
        if (attributes.GetValueOrDefault("local") is { Length: > 0 } local)
            return context.currentAlmanacEntry.GetLocalVariable(local);
        return NamespaceID.TryParse(attributes.GetValueOrDefault("id"), main.BuiltinNamespace, out var id)
            ? main.ResourceManager.GetAlmanacGlobalVariable(id) : null;
    }
}

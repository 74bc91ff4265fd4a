/*
 * Finds the Chinese texts in the C# sources and works out in which translation context each is
 * looked up. Read takes one file at a time: it swaps the string literals for numbers, cuts the
 * bare code into statements and keeps these, along with the values of the CONTEXT_ constants.
 * Resolve comes after the last file, because a constant may be used, or a context defined, in a
 * file that is read later.
 */
using System.Text.RegularExpressions;

namespace Lumo.ContentCheck.Texts;

/// <summary>
/// The texts of the code. The context of one is what else its statement names, or all statements that use it as a constant, or the file.
/// </summary>
internal sealed partial class CodeTexts
{
    // Players see nothing of the other folders.
    private static readonly string[] folders = ["src/Logic", "src/Vanilla", "src/View", "src/Lumo", "src/Loader"];

    private readonly List<Statement> statements = [];
    /// <summary>
    /// Values of the CONTEXT_ constants by name, gathered from the files as they are read.
    /// </summary>
    private readonly Dictionary<string, string> contexts = [];

    private sealed record Statement(string File, int Line, string Code, string[] Texts);

    public static IEnumerable<ShownText> Find(string root)
    {
        var texts = new CodeTexts();
        // The ordinal order is the same on every machine, and it matters, since TextCheck reports
        // a text only where it turns up first.
        foreach (var file in folders.Select(folder => Path.Combine(root, folder)).Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories)).Order(StringComparer.Ordinal))
        {
            // Languages stand in their own names there, and what a save file does wrong is told to developers.
            if (!file.Contains("/obj/", StringComparison.Ordinal) && !file.Contains("/NBT/", StringComparison.Ordinal)
                && !file.EndsWith("LanguageTable.cs", StringComparison.Ordinal))
                texts.Read(Path.GetRelativePath(root, file), File.ReadAllText(file));
        }
        return texts.Resolve();
    }

    private void Read(string file, string code)
    {
        var found = new List<string>();
        // Each text leaves its number, so that what is in it passes for no code. Lines stay where they are.
        var bare = Token().Replace(code, match =>
        {
            var lines = new string('\n', match.Value.Count(letter => letter == '\n'));
            if (match.Groups["raw"].Success || match.Groups["plain"].Success || match.Groups["text"].Success)
            {
                found.Add(match.Groups["raw"].Success ? Dedent(match.Groups["raw"].Value)
                    : match.Groups["plain"].Success ? match.Groups["plain"].Value.Replace("\"\"", "\"") : Regex.Unescape(match.Groups["text"].Value));
                // The third literal of a file becomes "2", its index in the list of this file.
                return $"\"{found.Count - 1}\"{lines}";
            }
            // Comments go, except for their line breaks. Character literals stay, and are matched
            // only so that a quote inside one opens no text.
            return match.Value[0] == '/' ? lines : match.Value;
        });
        // The texts stay in the list, so the other numbers still fit, but no statement refers to
        // these any more.
        bare = Note().Replace(bare, string.Empty);
        foreach (Match part in Part().Matches(bare))
        {
            // Counts up to the first visible character: a part at index 40 with length 30 and 10
            // leading blanks starts at 40 + 30 - 20 = 50.
            var line = 1 + bare.AsSpan(0, part.Index + part.Length - part.Value.TrimStart().Length).Count('\n');
            var texts = Number().Matches(part.Value).Select(number => found[int.Parse(number.Groups[1].ValueSpan)]).ToArray();
            statements.Add(new Statement(file, line, part.Value, texts));
            // The last text is the value, because texts of attributes before the constant belong
            // to the same statement.
            if (Constant().Match(part.Value) is { Success: true } constant && constant.Groups[1].Value.StartsWith("CONTEXT_", StringComparison.Ordinal))
                contexts[constant.Groups[1].Value] = texts[^1];
        }
    }

    private IEnumerable<ShownText> Resolve()
    {
        // One such word drops the whole statement with all its texts.
        foreach (var statement in statements.Where(s => !NotShown().IsMatch(s.Code)))
        {
            foreach (var text in statement.Texts.Where(ShownText.IsChinese))
            {
                foreach (var context in GetContexts(statement))
                    yield return new ShownText(text, context, statement.File, statement.Line);
            }
        }
    }

    /// <summary>
    /// Looks in the statement itself, then in the users of its constant, then in the whole file,
    /// and goes on only while nothing is found.
    /// </summary>
    private IEnumerable<string?> GetContexts(Statement statement)
    {
        string?[] named = GetNamedContexts([statement]);
        if (named.Length == 0 && Constant().Match(statement.Code) is { Success: true } constant)
        {
            // The file name up to its first dot is taken for the class, so "Shop.Items.cs" and
            // "Shop.cs" both belong to Shop.
            var owner = Path.GetFileName(statement.File).Split('.')[0];
            var use = new Regex($@"\b{owner}\.{constant.Groups[1].Value}\b");
            // A name after a dot belongs to another class and does not count. The declaration
            // matches too, but adds nothing, as it names no context.
            var ownUse = new Regex($@"(?<!\.)\b{constant.Groups[1].Value}\b");
            var users = statements.Where(s => use.IsMatch(s.Code) || (Path.GetFileName(s.File).Split('.')[0] == owner && ownUse.IsMatch(s.Code))).ToList();
            named = GetNamedContexts(users);
            var plainUse = new Regex($@"\b(?:Localization|LanguageManager)\.(?:GetText|_)\((?:\w+\.)?{constant.Groups[1].Value}\b");
            // A constant may be used both with a context and without one. Each way needs its own
            // translation, so the empty context joins the others.
            if (users.Exists(s => plainUse.IsMatch(s.Code)))
                named = [.. named, string.Empty];
        }
        // A constant takes the contexts of its file only if there is exactly one, while other
        // statements accept several.
        if (named.Length == 0 && GetNamedContexts(statements.Where(s => s.File == statement.File)) is { Length: > 0 } around
            && (around.Length == 1 || !Constant().IsMatch(statement.Code)))
        {
            // Contexts a and b become the one string "a|b", which a translation in either
            // satisfies.
            named = [string.Join(ShownText.OR, around)];
        }
        return named.Length > 0 ? named : [null];
    }

    /// <summary>
    /// Names without a known value are dropped.
    /// </summary>
    private string[] GetNamedContexts(IEnumerable<Statement> all) =>
        [.. all.SelectMany(s => ContextName().Matches(s.Code)).Select(name => GetContext(name.Value)).OfType<string>().Distinct()];

    // Why a level is lost is looked up where it is shown.
    private string? GetContext(string name) => name == "GameOver(" ? LogicStrings.CONTEXT_DEATH_MESSAGE : contexts.GetValueOrDefault(name);

    private static string Dedent(string raw)
    {
        // The last line holds the blanks before the closing quotes: with eight of them, eight
        // characters are cut from each line between the first and the last. Shorter lines are cut
        // only to their own length.
        var lines = raw.Split('\n');
        return lines.Length < 3 ? raw : string.Join('\n', lines[1..^1].Select(line => line[Math.Min(lines[^1].Length, line.Length)..]));
    }

    /// <summary>
    /// Three quotes are tried before one, or a raw text would pass for an ordinary one. A text is
    /// consumed from its opening quote, so that "//" inside it starts no comment.
    /// </summary>
    [GeneratedRegex(
        """"//[^\n]*|/\*.*?\*/|"{3}(?<raw>.*?)"{3}|'(?:\\.|[^'\\])+'|@\$?"(?<plain>(?:[^"]|"")*)"|"(?<text>(?:\\.|[^"\\\n])*)"(?!")"""",
        RegexOptions.Singleline)]
    private static partial Regex Token();

    /// <summary>
    /// Braces cut as well as semicolons, so the head of a block and its first statement are two
    /// parts.
    /// </summary>
    [GeneratedRegex("[^;{}]+")]
    private static partial Regex Part();

    [GeneratedRegex("\"(\\d+)\"")]
    private static partial Regex Number();

    [GeneratedRegex(@"\bconst string (\w+) =")]
    private static partial Regex Constant();

    // For translators, not for players.
    [GeneratedRegex("(?<=TranslateMsg\\()\"\\d+\"")]
    private static partial Regex Note();

    [GeneratedRegex(@"\bCONTEXT_\w+|\bGameOver\(")]
    private static partial Regex ContextName();

    // Logs, errors and comments in documents are for developers.
    [GeneratedRegex(@"\bLog\.|Exception\(|XComment|AddComment|CreateTalkScriptNodes|throw Fail")]
    private static partial Regex NotShown();
}

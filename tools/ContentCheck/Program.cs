using Lumo.ContentCheck;
using Lumo.ContentCheck.Texts;

// Reads the game's documents more strictly than the game does, and prints each mistake with its file and line.
//   ContentCheck [FOLDER]            the mistakes; ends with 1 if there are any
//   ContentCheck --missing [KIND]    what the code names and no document describes yet, behaviours the other way round, and texts without
//                                    an English translation, each with its context and place
Global.InitGame(NamedGame.Create());
var missing = args.FirstOrDefault() == "--missing";
var rest = missing ? args.Skip(1) : args;
var checker = new Checker(missing ? "content/lumo" : rest.FirstOrDefault() ?? "content/lumo");
checker.Run();

if (missing)
{
    foreach (var (kind, names) in checker.Catalogue.GetMissing()
        .Append(("behaviour", checker.GetMissingBehaviours())).Append(("English text", FindTexts())))
    {
        if (!rest.Any() || rest.Contains(kind))
            Console.WriteLine($"{kind}: {names.Count}\n  {string.Join(' ', names)}");
    }
    return 0;
}

var mistakes = checker.Mistakes.Concat(new TextCheck(rest.FirstOrDefault() ?? "content/lumo").FindMistakes()).ToArray();
foreach (var mistake in mistakes)
    Console.WriteLine(mistake);
Console.WriteLine($"{checker.FileCount} documents, {mistakes.Length} mistakes");
return mistakes.Length == 0 ? 0 : 1;

static IReadOnlyList<string> FindTexts() =>
    [.. new TextCheck("content/lumo").FindMissing(".").Select(text => $"\n  {text.File}:{text.Line} [{text.Context ?? "?"}] {text.Text.ReplaceLineEndings("\\n")}")];

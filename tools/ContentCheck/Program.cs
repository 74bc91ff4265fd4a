using Lumo.ContentCheck;

// Reads the game's documents more strictly than the game does, and prints each mistake with its file and line.
//   ContentCheck [FOLDER]            the mistakes; ends with 1 if there are any
//   ContentCheck --missing [KIND]    what the code names and no document describes yet, behaviours the other way round, and texts without
//                                    an English translation
Global.InitGame(NamedGame.Create());
var missing = args.FirstOrDefault() == "--missing";
var rest = missing ? args.Skip(1) : args;
var checker = new Checker(missing ? "content/lumo" : rest.FirstOrDefault() ?? "content/lumo");
checker.Run();

if (missing)
{
    foreach (var (kind, names) in checker.Catalogue.GetMissing()
        .Append(("behaviour", checker.GetMissingBehaviours())).Append(("English text", Texts.FindUntranslated("content/lumo"))))
    {
        if (!rest.Any() || rest.Contains(kind))
            Console.WriteLine($"{kind}: {names.Count}\n  {string.Join(' ', names)}");
    }
    return 0;
}

foreach (var mistake in checker.Mistakes)
    Console.WriteLine(mistake);
Console.WriteLine($"{checker.FileCount} documents, {checker.Mistakes.Count} mistakes");
return checker.Mistakes.Count == 0 ? 0 : 1;

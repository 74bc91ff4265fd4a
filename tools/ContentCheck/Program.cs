using Lumo.ContentCheck;
using Lumo.ContentCheck.Texts;
using Lumo.Platform.Documents;

// Reads the game's documents more strictly than the game does, and prints each mistake with its file and line: what a document gets
// wrong, what the code or a document names and nobody has made, and texts without an English translation.
// What is meant so stands in meant.txt. Ends with 1 if there is any.
const string FOLDER = "content/lumo";
Global.InitGame(NamedGame.Create());
var checker = new Checker(FOLDER);
checker.Run();

var broken = checker.GetBrokenContracts(".").ToArray();
// The values in it are looked for by playing.
var meant = new MeantList("tools/ContentCheck/meant.txt", ["unheard", "alone", "unset", "unread", "ungiven", "unused", "unfinished"]);
var texts = new TextCheck(FOLDER);
Mistake[] mistakes =
[
    .. checker.Mistakes,
    .. checker.GetMissing(".").Concat(broken.Where(content => !meant.Holds(content))).Select(static content => content.ToMistake()),
    .. meant.FindOutdated(broken),
    .. texts.FindMistakes(),
    .. texts.FindMissing(".").Select(static text =>
        new Mistake(text.File, text.Line, text.Context ?? "text", $"\"{text.Text.ReplaceLineEndings("\\n")}\" is not in English")),
];
foreach (var mistake in mistakes)
    Console.WriteLine(mistake);
Console.WriteLine($"{checker.FileCount} documents, {mistakes.Length} mistakes");
return mistakes.Length == 0 ? 0 : 1;

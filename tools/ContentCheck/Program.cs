using Lumo.ContentCheck;
using Lumo.ContentCheck.Texts;

// Reads the game's documents more strictly than the game does, and prints each mistake with its file and line: what a document gets
// wrong, what the code or a document names and nobody has made, and texts without an English translation.
//   ContentCheck              ends with 1 if a document or a translation is wrong
//   ContentCheck --strict     also if something is missing that does not stand in coming.txt
//   ContentCheck --missing    prints what stands there, too
const string FOLDER = "content/lumo";
Global.InitGame(NamedGame.Create());
var checker = new Checker(FOLDER);
checker.Run();

var missing = checker.GetMissing(".").ToArray();
var broken = checker.GetBrokenContracts(".").ToArray();
var coming = new ComingList("tools/ContentCheck/coming.txt");
// The values in it are looked for by playing.
var meant = new ComingList("tools/ContentCheck/meant.txt", ["unheard", "alone", "unset", "unread", "unused", "unfinished"]);
var texts = new TextCheck(FOLDER);
var mistakes = checker.Mistakes.Concat(texts.FindMistakes()).ToArray();
var wanted = missing.Where(content => args.Contains("--missing") || !coming.Holds(content)).Concat(broken.Where(content => !meant.Holds(content)))
    .Select(content => content.ToMistake())
    .Concat(texts.FindMissing(".").Select(text => new ContentMistake(text.File, text.Line, text.Context ?? "text", $"\"{text.Text.ReplaceLineEndings("\\n")}\" is not in English yet")))
    .ToArray();

// Whoever brings something need not know that somebody waited for it.
foreach (var line in coming.FindOutdated(missing).Concat(meant.FindOutdated(broken)).Concat(wanted).Concat(mistakes))
    Console.WriteLine(line);
Console.WriteLine($"{checker.FileCount} documents, {mistakes.Length} mistakes, {missing.Length} things still to come");
return mistakes.Length == 0 && !(args.Contains("--strict") && wanted.Length > 0) ? 0 : 1;

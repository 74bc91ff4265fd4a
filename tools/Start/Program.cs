// Starts the game without a window, and tells how long each step took, what there is, and what the game complains about.
// Ends with 1 when there is an error among that.
//   Start [FOLDER] [--all]     the content folder; --all prints every complaint, not the first of each kind only
var folder = args.FirstOrDefault(arg => !arg.StartsWith('-')) ?? "content/lumo";
var complaints = new List<(LogType Type, string Message)>();
Log.Written += (type, message, exception) =>
{
    // Content is loaded by several threads.
    lock (complaints)
    {
        if (type == LogType.Information)
            Console.WriteLine(message);
        else
            complaints.Add((type, exception?.ToString() ?? message));
    }
};

// A player who has never played, so that nobody's progress is touched.
var player = Directory.CreateTempSubdirectory("lumo").FullName;
ModManager.OnRegisterMods += BuiltinMod.Register;
var catalogue = new ContentCatalogue(new MetaDocuments($"{folder}/metas"), new LanguageFiles($"{folder}/languages"));
var main = new SceneTree().AddRoot("Main").Add(new MainManager(catalogue, player));
try
{
    await main.Initialize();
}
catch (Exception error)
{
    complaints.Add((LogType.Exception, error.ToString()));
}
Directory.Delete(player, recursive: true);

var definitions = main.Game.GetDefinitions().CountBy(definition => definition.GetDefinitionType());
Console.WriteLine(string.Join(", ", definitions.Select(kind => $"{kind.Value} {kind.Key}")));
// Most complaints differ by a name only.
foreach (var kind in complaints.GroupBy(complaint => args.Contains("--all") ? complaint.Message : complaint.Message[..Math.Min(complaint.Message.Length, 30)]))
    Console.WriteLine($"{kind.First().Type}: {kind.First().Message}{(kind.Count() > 1 ? $" (and {kind.Count() - 1} like it)" : "")}");
return complaints.Exists(complaint => complaint.Type != LogType.Warning) ? 1 : 0;

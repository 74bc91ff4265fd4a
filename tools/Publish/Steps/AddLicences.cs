using System.Text.Json.Nodes;
using System.Xml.Linq;

namespace Lumo.Publish.Steps;

/// <summary>Puts the licences of all libraries beside the game. A package brings its own text, or names a common one.</summary>
[BuilderStep(4)]
internal sealed class AddLicences(Publication game) : IBuilderStep
{
    public const string TEXTS = "tools/Publish/Licences";

    public void Execute()
    {
        var folder = Directory.CreateDirectory(Path.Combine(game.Folder, "licences")).FullName;
        var restored = JsonNode.Parse(File.ReadAllText("src/Loader/obj/project.assets.json"))!;
        var packages = restored["packageFolders"]!.AsObject().First().Key;
        foreach (var (name, version) in FindLibraries(restored))
            File.WriteAllText(Path.Combine(folder, $"{name}.txt"), ReadLicence(Path.Combine(packages, name.ToLowerInvariant(), version), name));
    }

    private IEnumerable<(string Name, string Version)> FindLibraries(JsonNode restored)
    {
        foreach (var (name, package) in restored["targets"]![$"net10.0/{game.System}"]!.AsObject())
        {
            // Those for other systems have nothing but a mark that they are empty.
            var files = new[] { "runtime", "native" }.SelectMany(kind => package![kind]?.AsObject() ?? []).Select(file => file.Key);
            if ((string?)package!["type"] == "package" && files.Any(file => !file.EndsWith("_._", StringComparison.Ordinal))
                && name.Split('/') is [var id, var version])
                yield return (id, version);
        }
        var runtime = $"Microsoft.NETCore.App.Runtime.{game.System}";
        var downloads = restored["project"]!["frameworks"]!["net10.0"]!["downloadDependencies"]!.AsArray();
        // A range that begins and ends with the same version.
        yield return (runtime, ((string)downloads.First(download => (string?)download!["name"] == runtime)!["version"]!).Trim('[', ']').Split(',')[0]);
    }

    private static string ReadLicence(string package, string name)
    {
        var about = XDocument.Load(Directory.GetFiles(package, "*.nuspec").Single()).Root!.Elements().Single(element => element.Name.LocalName == "metadata");
        string? Tell(string what) => about.Elements().FirstOrDefault(element => element.Name.LocalName == what)?.Value;

        List<string> files =
        [
            .. Directory.GetFiles(package).Where(file => Path.GetFileName(file).ToUpperInvariant() is var known
                && (known.StartsWith("LICENSE", StringComparison.Ordinal) || known.StartsWith("THIRD-PARTY", StringComparison.Ordinal)))
                .Order(StringComparer.Ordinal),
        ];
        if (files.Count == 0)
            files.Add($"{TEXTS}/{Tell("license")}.txt");
        // What a package carries of others without saying so.
        if (File.Exists($"{TEXTS}/{name}.txt"))
            files.Add($"{TEXTS}/{name}.txt");
        return string.Join("\n\n", [$"{name} {Tell("version")}\n{Tell("copyright") ?? $"Copyright (c) {Tell("authors")}"}", .. files.Select(File.ReadAllText)]);
    }
}

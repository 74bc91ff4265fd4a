/*
 * Writes the given documents to a temporary folder, builds the managers over it and, when asked,
 * loads a mod that adds the given definitions.
 */
namespace Lumo.Tests;

/// <summary>A game with a few documents, loaded as far as definitions go.</summary>
internal sealed class SmallContent : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public SmallContent(params (string Path, string Xml)[] documents)
    {
        foreach (var (path, xml) in documents)
        {
            // Writing a file does not create its folders. Paths are given without ".xml", which is
            // added below.
            Directory.CreateDirectory(Path.GetDirectoryName(folder.File(path))!);
            File.WriteAllText(folder.File(path) + ".xml", xml);
        }
        Main = new MainManager(new ContentCatalogue(new MetaDocuments(folder.Path)), folder.File("player"));
    }

    public MainManager Main { get; }

    public async Task<Mod> Load(params Definition[] classes)
    {
        // Mod infos and resources have to be there before the mod's definitions are loaded.
        await Main.ModManager.LoadModInfos(Main.Game);
        await Main.ResourceManager.Init();
        var mod = new SmallMod();
        foreach (var definition in classes)
            mod.AddDefinition(definition);
        new ModLoader(Main).Load(mod);
        return mod;
    }

    public void Dispose() => folder.Dispose();
}

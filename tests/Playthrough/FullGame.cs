using Lumo.Catalogue;
using Lumo.Levels.Components;
using Lumo.Managers;
using Lumo.Modding;
using Lumo.Models;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.View.Models;

namespace Lumo.Playthrough;

/// <summary>The game's own content, from its classes and its documents, for battles on the test host.</summary>
public static class FullGame
{
    private static readonly Lazy<VanillaMod> mod = new(Load);
    private static readonly Dictionary<NamespaceID, NamespaceID> arcadeAreas = [];
    private static GameProgram? program;
    private static AudioLibrary? sounds;

    /// <summary>Makes all battles of this process battles of the full game. To be called before anything else.</summary>
    public static void Start()
    {
        GameSetup.Start(GameSetup.NAMESPACE);
        SerializeHelper.RegisterClass<SerializableLightComponent>();
        SerializeHelper.RegisterClass<SerializableLightSourceInfo>();
        Battle.Content = new BattleContent([mod.Value], VanillaAreaID.day, VanillaStageID.prologue, VanillaDifficulties.normal)
        {
            CreateLight = static level => new LightComponent(level),
        };
    }

    /// <summary>The same, with the models of everything.</summary>
    public static void StartWithModels(GameProgram seenIn)
    {
        program = seenIn;
        Start();
    }

    /// <summary>The same, with all that is heard. Nobody hears it before he passes it on.</summary>
    public static void StartWithSounds(AudioLibrary library)
    {
        sounds = library;
        Start();
    }

    public static IEnumerable<T> All<T>() where T : Definition => mod.Value.GetDefinitions().OfType<T>();

    public static T? Find<T>(NamespaceID id) where T : Definition => All<T>().FirstOrDefault(definition => definition.GetID() == id);

    /// <summary>Where a stage of the arcade is played, or nothing for others.</summary>
    public static NamespaceID? FindArcadeArea(NamespaceID stage)
    {
        _ = mod.Value;
        return arcadeAreas.GetValueOrDefault(stage);
    }

    private static VanillaMod Load()
    {
        var documents = new MetaDocuments(FindFile("content/lumo/metas"));
        var catalogue = program?.Content is { } content ? new ContentCatalogue(documents, new ModelTemplates(content))
            : sounds is not null ? new ContentCatalogue(documents, new AudioClips(sounds)) : new ContentCatalogue(documents);
        // Each battle has a player of its own, so nothing is read or written there.
        var main = new SceneTree().AddRoot("Main").Add(new MainManager(catalogue, Path.Combine(Path.GetTempPath(), "lumo-nobody"), program));
        main.ModManager.LoadModInfos(main.Game).GetAwaiter().GetResult();
        main.ResourceManager.Init().GetAwaiter().GetResult();
        if (program is not null)
        {
            // Cards on the lawn are drawn as the options want them.
            main.OptionsManager.InitOptions();
            main.ResourceManager.LoadModModels(main.BuiltinNamespace, new TaskProgress()).GetAwaiter().GetResult();
            ModelFactories.SetFactory(new ModelFactory(main.ResourceManager));
        }
        if (sounds is not null)
        {
            main.ResourceManager.LoadMainModMusicClips(main.BuiltinNamespace, new TaskProgress()).GetAwaiter().GetResult();
            main.ResourceManager.LoadMainModSoundClips(main.BuiltinNamespace, new TaskProgress()).GetAwaiter().GetResult();
        }
        foreach (var machine in main.ResourceManager.GetArcadeMetaList(main.BuiltinNamespace)?.metas ?? [])
        {
            if (machine is { StageID: { } stage, AreaID: { } area })
                arcadeAreas[stage] = area;
        }
        var mod = new VanillaMod();
        new ModLoader(main).Load(mod, typeof(VanillaMod).Assembly, typeof(Mod).Assembly);
        return mod;
    }

    /// <summary>A file or folder of the game's source, from wherever the program was built.</summary>
    public static string FindFile(string path)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            var found = Path.Combine(folder.FullName, path);
            if (Path.Exists(found))
                return found;
        }
        throw new FileNotFoundException($"There is no {path} above the program.");
    }
}

using Lumo.Platform.Sounds;

namespace Lumo.Resources;

// The content that is needed before the title screen.
public sealed partial class ResourceManager
{
    /// <summary>Loads the documents of every mod, and the assets that are needed at once.</summary>
    public async Task Init()
    {
        ClearResources();
        foreach (var info in Main.ModManager.GetAllModInfos())
        {
            var resource = new ModResource(info.Namespace);
            modResources.Add(resource);
            await LoadModResourcesInit(info.Namespace, resource);
        }
    }

    public async Task LoadModResourcesInit(string nsp, ModResource resource)
    {
        await LoadMetaLists(nsp);
        await LoadInitModMusicClips(nsp);
        await LoadInitModSoundClips(nsp);
        await LoadInitSpriteManifests(nsp);
        CacheMetas(nsp, resource);
        LoadModResourceUnlocks(resource);
    }

    public async Task LoadMetaLists(string nsp)
    {
        if (GetModResource(nsp) is not { } resource)
            return;
        var documents = await LoadLabeledResources<MetaSource>(nsp, ResourceLabels.META);
        // Kinds have nothing to do with each other. The many documents of talks follow each other in one list.
        await Task.WhenAll(documents.GroupBy(document => document.ID.Path.Split('/')[0]).Select(kind => Task.Run(() =>
        {
            foreach (var (id, source) in kind)
                LoadSingleMetaList(resource, id, source);
        })));
    }

    public Task LoadInitModMusicClips(string nsp) => LoadMusicClips(nsp, ResourceLabels.INIT, null);
    public Task LoadInitModSoundClips(string nsp) => LoadSoundClips(nsp, ResourceLabels.INIT, null);
    public Task LoadInitSpriteManifests(string nsp) => LoadSpriteManifests(nsp, ResourceLabels.INIT, null);

    /// <summary>Reads one document into its mod. One that cannot be read ends the start-up, and says which file it is.</summary>
    public void LoadSingleMetaList(ModResource resource, NamespaceID id, MetaSource source)
    {
        var path = id.Path.Replace('\\', '/');
        MetaXMLParser.LoadDocument(resource, path, source.Read(), Main.BuiltinNamespace);
    }

    private async Task LoadMusicClips(string nsp, string phase, TaskProgress? progress)
    {
        if (GetModResource(nsp) is not { } resource)
            return;
        foreach (var (id, track) in await LoadLabeledResources<MusicTrack>(nsp, LabelMergeMode.Intersection, progress, phase, ResourceLabels.MUSIC))
            resource.Musics.Add(id.Path, track);
    }

    private async Task LoadSoundClips(string nsp, string phase, TaskProgress? progress)
    {
        if (GetModResource(nsp) is not { } resource)
            return;
        foreach (var (id, clip) in await LoadLabeledResources<AudioClip>(nsp, LabelMergeMode.Intersection, progress, phase, ResourceLabels.SOUND))
        {
            resource.Sounds.Add(id.Path, clip);
            progress?.SetCurrentTaskName($"Added {id.Path}");
        }
    }

    private async Task LoadSpriteManifests(string nsp, string phase, TaskProgress? progress)
    {
        if (GetModResource(nsp) is not { } resource)
            return;
        foreach (var (_, manifest) in await LoadLabeledResources<SpriteManifest>(
            nsp, LabelMergeMode.Intersection, progress, phase, ResourceLabels.SPRITE_MANIFEST))
            LoadSpriteManifest(nsp, resource, manifest);
    }
}

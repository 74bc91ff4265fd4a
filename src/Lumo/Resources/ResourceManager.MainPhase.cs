/*
 * Loads the main content of the mods one after another, once Init has made their resources. Each
 * mod has its own progress node and each of its six steps a child of that node; the steps are
 * awaited in the order of the array. Music, sounds and sprites use the same loaders as Init, told
 * apart by the MAIN label.
 */
using System.Diagnostics;

namespace Lumo.Resources;

// The rest of the content, loaded behind the title screen.
public sealed partial class ResourceManager
{
    private const string WAITING = "Waiting";
    private const string FINISHED = "Finished";

    public async Task LoadAllModResourcesMain(TaskProgress progress)
    {
        var infos = Main.ModManager.GetAllModInfos();
        var parts = progress.AddChildren(infos.Length);
        foreach (var (info, part) in infos.Zip(parts))
        {
            // A mod whose resource is not found is logged and passed over, and the mods after it
            // still load.
            if (GetModResource(info.Namespace) is not { } resource)
            {
                Log.LogWarning($"Cannot find the mod resource with namespace {info.Namespace}.");
                continue;
            }
            progress.SetCurrentTaskName($"Mod {info.Namespace}");
            await LoadModResourcesMain(info.Namespace, resource, part);
        }
    }

    public async Task LoadModResourcesMain(string nsp, ModResource resource, TaskProgress progress)
    {
        // The nodes are added while the array is built, so their number is settled before the
        // first step runs.
        PipelineTask[] steps =
        [
            new("Music Clips", step => LoadMainModMusicClips(nsp, step), progress.AddChild()),
            new("Sound Clips", step => LoadMainModSoundClips(nsp, step), progress.AddChild()),
            new("Sprites", step => LoadMainSpriteManifests(nsp, step), progress.AddChild()),
            new("Models", step => LoadMainModels(nsp, step), progress.AddChild()),
            new("Map Models", step => LoadModMapModels(nsp, step), progress.AddChild()),
            new("Area Models", step => LoadModAreaModels(nsp, step), progress.AddChild()),
        ];
        foreach (var step in steps)
        {
            var start = Stopwatch.GetTimestamp();
            progress.SetCurrentTaskName(step.GetName());
            // Awaiting here keeps the next step from starting early, and so each logged time
            // covers one step alone.
            await step.Run();
            Log.LogMessage($"加载{step.GetName()}花费的时间：{Stopwatch.GetElapsedTime(start).TotalSeconds:0.###}");
        }
    }

    public Task LoadMainModMusicClips(string nsp, TaskProgress progress)
    {
        // Stands until LoadResourcesByLocations names the first asset it loads.
        progress.SetCurrentTaskName(WAITING);
        return LoadMusicClips(nsp, ResourceLabels.MAIN, progress);
    }

    public Task LoadMainModSoundClips(string nsp, TaskProgress progress)
    {
        progress.SetCurrentTaskName(WAITING);
        return LoadSoundClips(nsp, ResourceLabels.MAIN, progress);
    }

    public async Task LoadMainSpriteManifests(string nsp, TaskProgress progress)
    {
        progress.SetCurrentTaskName(WAITING);
        await LoadSpriteManifests(nsp, ResourceLabels.MAIN, progress);
        // LoadSpriteManifests can return without reporting anything, when the mod has no resource
        // or no locations are found, so the end is set here.
        progress.SetProgress(1, FINISHED);
    }
}

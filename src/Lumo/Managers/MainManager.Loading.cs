namespace Lumo.Managers;

// What is loaded while the player already sees the title screen.
public sealed partial class MainManager
{
    private const string TASK_LOAD_RESOURCES = "加载中……";
    private const string TASK_PULL_SPONSORS = "获取赞助者列表……";

    private TaskPipeline? loadPipeline;
    private Task? initTask;

    /// <summary>How far loading is; nothing before it has begun, and after it has ended.</summary>
    public TaskPipeline? GetLoadPipeline() => loadPipeline;
    public Task? GetInitTask() => initTask;

    /// <summary>Players are never hurried past the title screen.</summary>
    public bool IsFastMode() => false;

    public void InitLoad()
    {
        loadPipeline = new TaskPipeline();
        loadPipeline.AddTask(new PipelineTask(
            TASK_LOAD_RESOURCES, progress => Task.WhenAll(Scene.LoadPages(), ResourceManager.LoadAllModResourcesMain(progress))));
        loadPipeline.AddTask(new PipelineTask(TASK_PULL_SPONSORS, SponsorManager.PullSponsors));
        initTask = Load(loadPipeline);
    }

    // A game with some of its content missing is still a game.
    private async Task Load(TaskPipeline pipeline)
    {
        // So that the task is known before it ends.
        await Task.Yield();
        try
        {
            await pipeline.Run();
            FontManager.InitAlmanacTagIcons();
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
        }
        (loadPipeline, initTask) = (null, null);
        // Loading leaves tens of megabytes behind, and a steady game allocates too little to have them cleared away.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
    }
}

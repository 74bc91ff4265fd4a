using System.Diagnostics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Loader;

/// <summary>Shows how much of the pictures is drawn.</summary>
internal sealed class LoadingBar(Image fill, Func<float> share) : Component
{
    private readonly TaskCompletionSource seen = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private int frames;

    /// <summary>When the first frame is on the screen.</summary>
    public Task Seen => seen.Task;

    protected override void OnFrame(float deltaTime)
    {
        fill.FillAmount = share();
        if (++frames != 2)
            return;
        seen.SetResult();
        using var program = Process.GetCurrentProcess();
        Log.LogMessage($"{(DateTime.Now - program.StartTime).TotalMilliseconds,6:0} ms: from the program's start to the first picture");
    }
}

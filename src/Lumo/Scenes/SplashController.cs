using System.Diagnostics;

namespace Lumo.Scenes;

/// <summary>Who made the game. Its animation leads on to the title screen.</summary>
public sealed class SplashController : ScenePage
{
    public void EnterTitleScreen()
    {
        MainManager.Instance.Scene.DisplayTitlescreen();
        using var program = Process.GetCurrentProcess();
        Log.LogMessage($"{(DateTime.Now - program.StartTime).TotalMilliseconds,6:0} ms: from the program's start to the title screen");
    }
}

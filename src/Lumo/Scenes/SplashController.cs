using System.Diagnostics;
using Lumo.Platform.Animation;

namespace Lumo.Scenes;

/// <summary>Who made the game. Its animation leads on to the title screen, as soon as the game has started behind it.</summary>
public sealed class SplashController : ScenePage
{
    public Animator animator = null!;

    public override void Display()
    {
        base.Display();
        animator.SetBool("Started", Main.GetLoadPipeline() is not null);
    }

    public void EnterTitleScreen()
    {
        Main.Scene.DisplayTitlescreen();
        using var program = Process.GetCurrentProcess();
        Log.LogMessage($"{(DateTime.Now - program.StartTime).TotalMilliseconds,6:0} ms: from the program's start to the title screen");
    }
}

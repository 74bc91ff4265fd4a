namespace Lumo.Scenes;

/// <summary>Who made the game. Its animation leads on to the title screen.</summary>
public sealed class SplashController : ScenePage
{
    public void EnterTitleScreen() => MainManager.Instance.Scene.DisplayTitlescreen();
}

using Lumo.Platform.Scenes;

namespace Lumo.Loader;

/// <summary>Calls something once, after so many seconds.</summary>
internal sealed class Alarm(float seconds, Action ring) : Component
{
    protected override void OnFrame(float deltaTime)
    {
        seconds -= deltaTime;
        if (seconds > 0)
            return;
        Enabled = false;
        ring();
    }
}

namespace Lumo.Logic.Services;

public interface IGlobalMusic
{
    void StartFade(float target, float duration);
    void SetVolume(float volume);
    void Stop();
}

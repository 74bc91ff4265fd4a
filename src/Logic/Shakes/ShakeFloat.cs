namespace Lumo.Logic.Shakes;

/// <summary>A shake that lasts a number of seconds.</summary>
public class ShakeFloat(float startAmplitude, float endAmplitude, float timeout) : Shake(startAmplitude, endAmplitude)
{
    public float timeout = timeout;
    public float maxTimeout = timeout;

    public bool Expired => timeout <= 0;

    public void Run(float speed) => timeout -= speed;
    public override float GetTimePercentage() => 1 - timeout / maxTimeout;
}

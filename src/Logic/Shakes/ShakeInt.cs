namespace Lumo.Logic.Shakes;

/// <summary>A shake that lasts a number of ticks.</summary>
public class ShakeInt(float startAmplitude, float endAmplitude, int timeout) : Shake(startAmplitude, endAmplitude), ICloneable
{
    public int timeout = timeout;
    public int maxTimeout = timeout;

    public bool Expired => timeout < 1;

    public object Clone() => MemberwiseClone();
    public void Run() => timeout--;
    public override float GetTimePercentage() => 1 - timeout / (float)maxTimeout;
}

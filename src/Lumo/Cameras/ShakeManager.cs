using Lumo.Logic.Shakes;
using Lumo.Platform.Scenes;

namespace Lumo.Cameras;

/// <summary>Shakes whatever asks it how far it is shaken now. The rules know nothing of it.</summary>
public sealed class ShakeManager : GameComponent
{
    private readonly List<ShakeFloat> shakes = [];

    /// <param name="startAmplitude">In scene units, as the end's.</param>
    /// <param name="time">In seconds.</param>
    public void AddShake(float startAmplitude, float endAmplitude, float time) => shakes.Add(new ShakeFloat(startAmplitude, endAmplitude, time));

    public Vector2 GetShake2D()
    {
        var sum = Vector2.Zero;
        foreach (var shake in shakes)
            sum += shake.GetShake2D();
        return sum * Main.OptionsManager.GetShakeAmount();
    }

    public Vector3 GetShake3D()
    {
        var sum = Vector3.Zero;
        foreach (var shake in shakes)
            sum += shake.GetShake3D();
        return sum * Main.OptionsManager.GetShakeAmount();
    }

    protected override void OnFrame(float deltaTime)
    {
        foreach (var shake in shakes)
            shake.Run(deltaTime);
        shakes.RemoveAll(static shake => shake.Expired);
    }
}

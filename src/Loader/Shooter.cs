using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Loader;

/// <summary>Breathes, and fires at each click.</summary>
internal sealed class Shooter(Sprite shot, AudioClip? sound) : Component
{
    private const float Speed = 5;
    private const float Reach = 9;

    private readonly List<SceneObject> shots = [];
    private float time;
    private float recoil;

    protected override void OnFrame(float deltaTime)
    {
        time += deltaTime;
        recoil = Math.Max(0, recoil - deltaTime * 5);
        var breath = MathF.Sin(time * 3) * 0.02f;
        Object.LocalScale = new(1 - breath + recoil * 0.1f, 1 + breath - recoil * 0.15f, 1);
        if (InputState.Current.GetMouseButtonDown(0))
            Fire();
        for (var i = shots.Count - 1; i >= 0; i--)
        {
            shots[i].LocalPosition += new Vector3(Speed * deltaTime, 0, 0);
            if (shots[i].LocalPosition.X < Object.LocalPosition.X + Reach)
                continue;
            shots[i].Destroy();
            shots.RemoveAt(i);
        }
    }

    private void Fire()
    {
        recoil = 1;
        var flying = new SceneObject("shot", Object.Parent) { LocalPosition = Object.LocalPosition + new Vector3(0.4f, 0.3f, -0.1f) };
        flying.Add(new SpriteRenderer { Sprite = shot });
        flying.Add(new AudioSource { Clip = sound, SpatialBlend = 1 }).Play();
        shots.Add(flying);
    }
}

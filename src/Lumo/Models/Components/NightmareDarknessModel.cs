/*
 * Shrinks the darkness as Timeout runs down and shows an eye for each entry in the model's Eyes.
 * Eyes are made when their entry is first met, then matched by index, so entries must keep their
 * order.
 */
using Lumo.Platform.Scenes;
using Lumo.Vanilla.GameContent.Effects;

namespace Lumo.Models.Components;

/// <summary>A darkness full of eyes, which gives way in the end.</summary>
public sealed class NightmareDarknessModel : ModelComponent
{
    private const int MAX_TIME = 180;
    private const float FADE_DISTANCE = 100;

    public SceneObject? eyesParent;
    public SceneObject? eyeTemplate;
    public RendererElement? darknessRenderer;

    /// <summary>In units of the lawn.</summary>
    public float maxRadius = 1200;
    public Vector3 darknessCenter = new(510, 0, 300);

    private readonly List<NightmareEye> eyes = [];

    public override void UpdateFrame(float deltaTime)
    {
        if (Model is null)
            return;
        var timeout = Model.GetProperty<int>("Timeout");
        // Full until timeout falls below FADE_TIME, then shrinking evenly: half of FADE_TIME left
        // gives 600, and 0 gives 0.
        var radius = maxRadius * (1 - Math.Clamp((float)(NightmareDarkness.FADE_TIME - timeout) / NightmareDarkness.FADE_TIME, 0, 1));
        darknessRenderer?.SetFloat("_Radius", radius / maxRadius);
        darknessRenderer?.ApplyShaderProperties();
        if (Model.GetProperty<List<NightmareEyeInfo>>("Eyes") is not { } infos)
            return;
        for (var i = 0; i < infos.Count; i++)
        {
            if (i == eyes.Count)
                eyes.Add(CreateEye(infos[i]));
            // The eye's age in ticks: timeout 150 and time 10 give 20. Before its time comes it
            // stays at 0.
            eyes[i].SetTime(Math.Max(0, MAX_TIME - timeout - infos[i].time));
            // Eyes fade before the edge reaches them. At radius 1200, an eye of scale 1 at
            // distance 1150 has alpha 0.5.
            eyes[i].SetAlpha(Math.Clamp((radius - Vector3.Distance(infos[i].position, darknessCenter)) / FADE_DISTANCE * infos[i].scale, 0, 1));
        }
    }

    private NightmareEye CreateEye(in NightmareEyeInfo info)
    {
        var eye = eyeTemplate!.Copy(eyesParent);
        eye.Active = true;
        eye.LocalPosition = Lawn2TransPosition(info.position);
        eye.LocalAngles = eye.LocalAngles with { Z = info.angle };
        eye.LocalScale = new Vector3(info.scale, info.scale, info.scale);
        if (eye.GetInChildren<GraphicElement>(true) is { } element)
            Model!.AddElement(element);
        return eye.Get<NightmareEye>()!;
    }
}

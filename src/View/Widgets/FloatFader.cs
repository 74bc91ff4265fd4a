namespace Lumo.View.Widgets;

public sealed class FloatFader : Fader<float>
{
    protected override float LerpValue(float start, float end, float t) => start + (end - start) * Math.Clamp(t, 0, 1);
}

namespace Lumo.View.Widgets;

public sealed class ColorFader : Fader<Color>
{
    protected override Color LerpValue(Color start, Color end, float t) => Color.Lerp(start, end, t);
}

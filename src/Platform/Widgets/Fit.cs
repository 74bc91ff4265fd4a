namespace Lumo.Platform.Widgets;

/// <summary>Which size of its content a box takes.</summary>
public enum Fit
{
    None,
    Minimum,
    Preferred,
}

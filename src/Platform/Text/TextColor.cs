namespace Lumo.Platform.Text;

/// <summary>A colour that a tag gives. Those with a name have a lighter sister for dark grounds, which light writing betrays.</summary>
public readonly record struct TextColor(Color OnLight, Color OnDark)
{
    public Color Beside(Color plain) => plain.R + plain.G + plain.B > 1.8f ? OnDark : OnLight;
}

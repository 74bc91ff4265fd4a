namespace Lumo.Platform.Text;

public enum HorizontalAlignment
{
    Left,
    Center,
    Right,
}

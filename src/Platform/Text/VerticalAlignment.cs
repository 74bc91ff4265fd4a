namespace Lumo.Platform.Text;

public enum VerticalAlignment
{
    Top,
    Middle,
    Bottom,
}

/*
 * Plain fields that SerializableOptions nests under hpBar in the old file format.
 */
namespace Lumo.Options;

/// <summary>Saved <see cref="HPBarOptions"/>.</summary>
public class SerializableHPBarOptions
{
    public bool enabled;
    public bool autoHide;
    public float hoverDisplayRange;
    public int amountMode;
}

namespace Lumo.Options;

/// <summary>How health bars were set in options of the first versions.</summary>
public sealed class HPBarOptions
{
    public bool enabled { get; set; }
    public bool autoHide { get; set; }
    public float hoverDisplayRange { get; set; }
    public int amountMode { get; set; }

    public SerializableHPBarOptions ToSerializable() => new()
    {
        enabled = enabled,
        autoHide = autoHide,
        hoverDisplayRange = hoverDisplayRange,
        amountMode = amountMode,
    };

    public void LoadFromSerializable(SerializableHPBarOptions? seri)
    {
        if (seri is null)
            return;
        enabled = seri.enabled;
        autoHide = seri.autoHide;
        hoverDisplayRange = seri.hoverDisplayRange;
        amountMode = seri.amountMode;
    }
}

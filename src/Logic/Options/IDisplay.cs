namespace Lumo.Logic.Options;

/// <summary>The screen that the game is shown on.</summary>
public interface IDisplay
{
    /// <summary>The display in use; set once at start-up.</summary>
    static IDisplay Current { get; set; } = null!;

    DisplayResolution Resolution { get; }
    IReadOnlyList<DisplayResolution> SupportedResolutions { get; }
    /// <summary>Keeps full screen or window as it is.</summary>
    void SetResolution(DisplayResolution resolution);
}

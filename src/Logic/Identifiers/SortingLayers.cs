/*
 * Names the sorting layers by strings that have to match the renderer's own layer names. The
 * constants carry no rank, so moving a line here does not change what is drawn in front.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>The drawing layers, from back to front.</summary>
public static class SortingLayers
{
    public const string background = "Background";
    public const string ground = "Ground";
    public const string night = "Night";
    public const string grid = "Grid";
    public const string shadow = "Shadow";
    public const string places = "Places";
    public const string carriers = "Carriers";
    /// <summary>
    /// Not called default, because that is a C# keyword.
    /// </summary>
    public const string defaultLayer = "Default";
    public const string pickups = "Pickups";
    public const string foreground = "Foreground";
    public const string collectedPickups = "CollectedPickups";
    public const string frontUI = "FrontUI";
    public const string money = "Money";
    public const string screenCover = "ScreenCover";
}

namespace Lumo.Platform.Rendering;

/// <summary>
/// The layers that the scene is drawn in, from back to front. Within a layer the sorting order decides, then the distance, then the place in the tree.
/// </summary>
public static class SortingLayer
{
    private static readonly string[] all =
    [
        "Background", "Ground", "Night", "Grid", "Shadow", "Places", "Carriers", "Default", "Pickups", "Foreground",
        "CollectedPickups", "FrontUI", "Money", "ScreenCover",
    ];

    public static IReadOnlyList<string> Names => all;

    /// <summary>The number of "Default".</summary>
    public static readonly int Default = GetID("Default");

    /// <summary>The number of a layer; an unknown name counts as "Default".</summary>
    public static int GetID(string? name) => Array.IndexOf(all, name) is var i and >= 0 ? i : Array.IndexOf(all, "Default");

    public static string GetName(int id) => (uint)id < (uint)all.Length ? all[id] : "Default";
}

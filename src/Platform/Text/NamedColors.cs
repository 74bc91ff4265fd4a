namespace Lumo.Platform.Text;

/// <summary>The colours that texts may call by name, chosen to be read on light and dark.</summary>
internal static class NamedColors
{
    private static readonly Dictionary<string, string> codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = "#000", ["white"] = "#fff", ["grey"] = "#808080", ["gray"] = "#808080",
        ["red"] = "#e0322c", ["orange"] = "#f08a1d", ["yellow"] = "#ffd52e", ["green"] = "#2f9e44",
        ["blue"] = "#2b6be0", ["purple"] = "#9a4fd6", ["pink"] = "#ef6fa5", ["brown"] = "#8a5a33",
    };

    public static bool TryRead(string text, out Color color) => Color.TryParse(codes.GetValueOrDefault(text, text), out color);
}

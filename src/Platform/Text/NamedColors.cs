namespace Lumo.Platform.Text;

/// <summary>The colours that texts may call by name, each for light and for dark grounds.</summary>
internal static class NamedColors
{
    private static readonly Dictionary<string, (string OnLight, string OnDark)> codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = ("#000", "#000"), ["white"] = ("#fff", "#fff"), ["grey"] = ("#808080", "#b4b4b4"), ["gray"] = ("#808080", "#b4b4b4"),
        ["red"] = ("#d3262f", "#ff9a85"), ["orange"] = ("#d9740a", "#ffb45c"), ["yellow"] = ("#c79500", "#ffd52e"), ["green"] = ("#2f9e44", "#8be28f"),
        ["blue"] = ("#2b6be0", "#9cc4ff"), ["purple"] = ("#9a4fd6", "#d3a8fa"), ["pink"] = ("#d9487f", "#ffa3c8"), ["brown"] = ("#8a5a33", "#dcae84"),
    };

    public static bool TryRead(string text, out TextColor color)
    {
        var (light, dark) = codes.GetValueOrDefault(text, (text, text));
        var isColor = Color.TryParse(light, out var onLight) & Color.TryParse(dark, out var onDark);
        color = new(onLight, onDark);
        return isColor;
    }
}

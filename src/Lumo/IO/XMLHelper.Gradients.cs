/*
 * Builds a Gradient from an element by reading its colour keys and alpha keys as two separate
 * lists, each with its own default when it comes out empty.
 */
using System.Diagnostics.CodeAnalysis;
using System.Xml.Linq;

namespace Lumo.IO;

public static partial class XMLHelper
{
    /// <summary>
    /// Stands in for a colour that is absent or does not parse, both in a single key and in the
    /// default gradient.
    /// </summary>
    private static readonly Color missingColor = new(1, 0, 1);

    [return: NotNullIfNotNull(nameof(node))]
    public static Gradient? ToGradient(XElement? node)
    {
        if (node is null)
            return null;
        (float Time, Color Color)[] colors = [.. node.GetChild("colorKeys")?.GetChildren().Select(ToGradientColorKey) ?? []];
        (float Time, float Alpha)[] alphas = [.. node.GetChild("alphaKeys")?.GetChildren().Select(ToGradientAlphaKey) ?? []];
        // Keys are stepped unless "blend" is true, so an element without that attribute gives a
        // stepped gradient.
        return new Gradient(
            colors.Length > 0 ? colors : [(0, missingColor), (0.5f, Color.Black)],
            alphas.Length > 0 ? alphas : [(0, 1)],
            stepped: node.GetAttributeBool("blend") != true);
    }

    public static (float Time, Color Color) ToGradientColorKey(XElement node) =>
        (node.GetAttributeFloat("time") ?? 0, node.GetAttributeColor("hex") ?? missingColor);

    public static (float Time, float Alpha) ToGradientAlphaKey(XElement node) =>
        (node.GetAttributeFloat("time") ?? 0, node.GetAttributeFloat("alpha") ?? 1);
}

using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>Reads an element's attributes and notices those that nobody asked for.</summary>
internal sealed class Attributes(XElement element)
{
    private readonly HashSet<string> asked = [];

    public XElement Element { get; } = element;

    public bool Has(string name) => Text(name) is not null;

    public string? Text(string name)
    {
        asked.Add(name);
        return Element.Attribute(name)?.Value;
    }

    public float Number(string name, float otherwise, float least, float most)
    {
        if (Text(name) is not { } text)
            return otherwise;
        if (!Numbers.TryRead(text, out var number) || number < least || number > most)
            throw Wrong(name, FormattableString.Invariant($"a number from {least} to {most}"));
        return number;
    }

    public Curve? Curve(string name, CurveShape shape = CurveShape.Straight) => Curve(name, shape, Numbers.TryRead, "like \"1 0.1:0.5 0.4:0\"");

    public Curve? Pitch(string name) => Curve(name, CurveShape.Geometric, Notes.TryParseHertz, "hertz or notes, like \"a4 0.2:220\"");

    public Curve? Curve(string name, CurveShape shape, Curve.ValueParser parse, string wanted) =>
        Text(name) is { } text ? Synthesis.Curve.Parse(text, shape, parse) ?? throw Wrong(name, wanted) : null;

    public T Choice<T>(string name, T otherwise) where T : struct, Enum
    {
        if (Text(name) is not { } text)
            return otherwise;
        return Enum.TryParse<T>(text, true, out var value) && !char.IsDigit(text[0]) ? value
            : throw Wrong(name, "one of " + string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant());
    }

    /// <summary>To be called when everything is read.</summary>
    public void End()
    {
        if (Element.Attributes().FirstOrDefault(a => !asked.Contains(a.Name.LocalName)) is { } unknown)
            throw new DocumentException(unknown, $"it has no \"{unknown.Name.LocalName}\"");
    }

    private DocumentException Wrong(string name, string wanted) =>
        new(Element.Attribute(name)!, $"{name}=\"{Element.Attribute(name)!.Value}\" should be {wanted}");
}

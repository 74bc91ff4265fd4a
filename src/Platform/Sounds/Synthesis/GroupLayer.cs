using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>Several layers that are shaped together.</summary>
internal sealed class GroupLayer : Layer
{
    private readonly List<Layer> layers;

    public GroupLayer(Attributes read) : base(read)
    {
        read.End();
        layers = [.. read.Element.Elements().Select(Read)];
        if (layers.Count == 0)
            throw new DocumentException(read.Element, "it holds no layer");
    }

    protected override float OwnLength(float? held) => layers.Max(l => l.Length(held));

    protected override void Fill(Span<float> buffer, float? note, float held, Noise noise)
    {
        foreach (var layer in layers)
            layer.Render(buffer, note, held, noise);
    }
}

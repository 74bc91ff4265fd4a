using Lumo.Platform.Animation;
using Lumo.Platform.Documents;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Bench.Frames;

/// <summary>What 500 walking figures of 10 parts each cost a frame before anything is drawn.</summary>
internal sealed class AnimatedFigures : Measurement
{
    private const int COUNT = 500;
    private static readonly string[] parts = ["body", "head", "jaw", "arm", "hand", "far-arm", "far-hand", "leg", "far-leg", "hat"];

    public override string Name => "500 animated figures";
    public override string Unit => "ms/frame";
    public override Line? Line => Line.AtMost(4);

    public override double Measure()
    {
        var tree = new SceneTree();
        var figures = MakeFigures(tree);
        var sum = 0f;
        var time = Clock.Median(() =>
        {
            for (var i = 0; i < 10; i++)
            {
                tree.Update(1 / 60f);
                foreach (var part in figures)
                    sum += part.WorldMatrix.M31;
            }
        }) / 10;
        return float.IsFinite(sum) ? time : throw new InvalidOperationException("the figures are nowhere");
    }

    private static List<SceneObject> MakeFigures(SceneTree tree)
    {
        var documents = new DocumentFolder();
        documents.Add("walker", $"""
            <animator>
              <clip name="walk" length="1" loop="true">
                {string.Concat(parts.Select(p => $"<{p} turn=\"-8, 0, 8, 0, -8\" y=\"0, 0.1, 0\" scaleY=\"1, 1.05, 1\" />"))}
              </clip>
            </animator>
            """);
        var animators = new AnimatorLibrary(documents, new ContentReaders());
        var all = new List<SceneObject>();
        for (var i = 0; i < COUNT; i++)
        {
            var figure = new SceneObject("figure");
            figure.Add(new Animator { Controller = animators.Find("walker") });
            var above = figure;
            foreach (var part in parts)
            {
                above = new SceneObject(part, part is "jaw" or "hand" or "far-hand" ? above : figure);
                all.Add(above);
            }
            tree.AddRoot(figure);
        }
        return all;
    }
}

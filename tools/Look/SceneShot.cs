using System.Globalization;
using Lumo.Platform.Graphics;

namespace Lumo.Look;

/// <summary>A scene or a page as the player sees it, some seconds after it began.</summary>
internal static class SceneShot
{
    private const float FirstLook = 1;

    public static Picture DrawScene(string[] arguments) => Draw("scenes", arguments);
    public static Picture DrawPage(string[] arguments) => Draw("pages", arguments);

    private static Picture Draw(string folder, string[] arguments)
    {
        var seconds = Option(arguments, "--at") is [var at] ? at : FirstLook;
        var (width, height) = Option(arguments, "--size") is [var w, var h] ? ((int)w, (int)h) : (1280, 720);
        using var stage = new Stage(width, height);
        stage.Tree.AddRoot(stage.Create($"{folder}/{arguments[0]}"));
        stage.Play(seconds);
        if (Option(arguments, "--click") is [var x, var y])
            stage.Click(x, y);
        return stage.Photograph();
    }

    private static float[] Option(string[] arguments, string name) =>
    [
        .. arguments.SkipWhile(a => a != name).Skip(1).TakeWhile(a => !a.StartsWith("--", StringComparison.Ordinal))
            .Select(a => float.Parse(a, CultureInfo.InvariantCulture)),
    ];
}

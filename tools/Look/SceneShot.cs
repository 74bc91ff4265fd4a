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
        var seconds = FirstLook;
        if (arguments is [_, "--at", var at, ..])
            seconds = float.Parse(at, CultureInfo.InvariantCulture);
        using var stage = new Stage(1280, 720);
        stage.Tree.AddRoot(stage.Create($"{folder}/{arguments[0]}"));
        stage.Play(seconds);
        return stage.Photograph();
    }
}

using System.Globalization;
using Lumo.Foundation;
using Lumo.Foundation.Geometry;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Playthrough;

namespace Lumo.Look;

/// <summary>A level as it is played, with its whole screen: after some seconds, and after what a hand did there.</summary>
internal static class LevelShot
{
    public static Picture Draw(string[] arguments)
    {
        using var stage = new Stage(1280, 720);
        var session = LevelSession.Start(stage.Loop, Content.Art, stage.Art, Content.Folder, new GameProgram { Loop = stage.Loop, Device = stage.Device, Content = stage.Library });
        // What the player has seen before changes some places.
        foreach (var deed in arguments.Where(static deed => deed.StartsWith("unlock ", StringComparison.Ordinal)))
            session.Main.SaveManager.Unlock(NamespaceID.Parse(deed["unlock ".Length..], "lumo"));
        session.Enter(NamespaceID.Parse(arguments[0], "lumo"));
        for (var i = 1; i < arguments.Length; i++)
            Do(session, arguments[i]);
        return stage.Photograph();
    }

    // "wait 5", "card 0", "cell 2 1", "click 640 360", "key Escape"
    private static void Do(LevelSession session, string deed)
    {
        var words = deed.Split(' ');
        var numbers = words.Skip(1).Select(word => float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : 0).ToArray();
        switch (words[0])
        {
            case "unlock":
                break;
            case "wait":
                session.Play(numbers[0]);
                break;
            case "start":
                session.PlayUntil(session.Controller.IsGameStarted);
                break;
            case "card":
                session.ClickCard((int)numbers[0]);
                break;
            case "cell":
                session.ClickCell((int)numbers[0], (int)numbers[1]);
                break;
            case "click":
                session.Click(new Vector2(numbers[0], 720 - numbers[1]));
                break;
            case "scenery":
                session.Controller.GetAreaModelInterface().TriggerAnimation(words[1]);
                session.Controller.GetAreaModelInterface().SetModelProperty(words[1], true);
                break;
            case "leave":
                session.Main.InputManager.Devices.ChangeFocus(false);
                session.Play(1);
                break;
            default:
                throw new IOException($"Nobody can \"{deed}\". One can: unlock NAME, start, wait SECONDS, card SLOT, cell COLUMN LANE, click X Y, scenery NAME, leave the window");
        }
    }
}

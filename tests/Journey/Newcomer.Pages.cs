using Lumo.Maps;

namespace Lumo.Journey.Tests;

// Letters and maps.
internal sealed partial class Newcomer
{
    private static MapModel? Map => Scene.map?.Object is { IsActive: true } map ? map.GetInChildren<MapModel>() : null;

    /// <summary>Reads both sides of a letter, and puts it away.</summary>
    public void ReadLetter()
    {
        WaitUntil("a letter", () => Scene.note!.Object.IsActive);
        var letter = Scene.note!.ui;
        Note($"reads \"{letter.noteText.Text.ReplaceLineEndings(" ")}\"");
        if (letter.flipObj.IsActive)
        {
            var front = letter.noteText.Text;
            Click(letter.flipButtonRight);
            WaitUntil("the back of the letter", () => letter.noteText.Text.Length > 0 && letter.noteText.Text != front);
            Click(letter.flipButtonLeft);
        }
        Click(letter.button.Button);
        WaitUntil("what comes after the letter", () => !Scene.note.Object.IsActive);
    }

    /// <summary>Goes to a day from its stone on the map.</summary>
    public void EnterDay(int day)
    {
        Click($"the stone of day {day}", () => Map?.GetMapButton(day - 1)?.Object);
        WaitUntil("the way into the day", IsInLevel);
    }

    public void ClickOnMap(NamespaceID element) => Click($"{element} on the map", () => Map?.GetMapElement(element)?.Object);
}

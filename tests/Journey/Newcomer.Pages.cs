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

    /// <summary>Follows every pin of the valley, and looks at all that lies on the maps there.</summary>
    public void Travel()
    {
        var valley = Scene.map!.MapID!;
        for (var i = 0; i < Map!.GetMapElements().Length; i++)
        {
            var pin = Map.GetMapElements()[i].definitionID!.Get();
            ClickOnMap(pin);
            WaitUntil($"what {pin} leads to", () => Scene.store!.Object.IsActive || (Scene.map.MapID != valley && Map is not null));
            if (Scene.store!.Object.IsActive)
                Shop(buys: true);
            else
                LookAround(valley);
            WaitUntil("the valley", () => Scene.map.MapID == valley && Map is not null);
        }
    }

    // Into the endless night and back, then to all that can be clicked, and home.
    private void LookAround(NamespaceID valley)
    {
        var place = Scene.map!.MapID!;
        for (var day = 0; day < Map!.GetMapButtonCount(); day++)
        {
            if (!Map.GetMapButton(day)!.IsInteractable)
                throw GetStuck($"finds day {day + 1} of {place} locked");
        }
        Click("the endless night", () => Map?.GetEndlessMapButton()?.Object);
        Live(listens: false);
        WaitUntil("the map", () => Scene.map.MapID == place && Map is not null);
        for (var i = 0; i < Map.GetMapElements().Length; i++)
        {
            var thing = Map.GetMapElements()[i];
            var id = thing.definitionID!.Get();
            ClickOnMap(id);
            WaitUntil($"what {id} does", () => thing.IsDestroyed && Map is not null);
            if (Scene.map.MapID == place)
                continue;
            // The way back is the same.
            ClickOnMap(id);
            WaitUntil("the way back", () => Scene.map.MapID == place && Map is not null);
        }
        Click(Scene.map.ui.mapButton);
    }
}

/*
 * Holds the stage buttons, the endless button and the elements of one map picture, and passes
 * clicks on as events. OnCreate collects the elements and hooks up the buttons, so before it runs
 * there are no elements to find and no clicks are reported. Callers address a stage by its
 * position in mapButtons, and the same number comes back through OnMapButtonClick.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Maps;

namespace Lumo.Maps;

/// <summary>The picture of a map, with its stages in their order.</summary>
public sealed class MapModel : Component
{
    public List<MapButton> mapButtons = [];
    public MapButton? endlessButton;
    public Label? endlessFlagsText;
    public SceneObject? elementRoot;
    public MapElement[] mapElements = [];

    public event Action<int>? OnMapButtonClick;
    public event Action? OnEndlessButtonClick;

    /// <summary>
    /// With three buttons, 0 to 2 give a button, while -1 and 3 give null. The setters below rely
    /// on that null to ignore a bad index.
    /// </summary>
    public MapButton? GetMapButton(int index) => index >= 0 && index < mapButtons.Count ? mapButtons[index] : null;
    public int GetMapButtonCount() => mapButtons.Count;
    public MapButton? GetEndlessMapButton() => endlessButton;
    public MapElement[] GetMapElements() => mapElements;
    public MapElement? GetMapElement(NamespaceID id) => Array.Find(mapElements, element => element.definitionID?.Get() == id);

    public void SetMapButtonInteractable(int index, bool interactable) => GetMapButton(index)?.Interactable = interactable;
    public void SetMapButtonColor(int index, Color color) => GetMapButton(index)?.SetColor(color);
    public void SetMapButtonText(int index, string text) => GetMapButton(index)?.SetText(text);
    public void SetMapButtonBorder(int index, Sprite? back, Sprite? bottom, Sprite? overlay) => GetMapButton(index)?.SetBorderSprite(back, bottom, overlay);
    public void SetMapButtonBorderToDefault(int index) => GetMapButton(index)?.SetBorderSpriteToDefault();

    public void SetEndlessButtonInteractable(bool interactable) => endlessButton?.Interactable = interactable;
    public void SetEndlessButtonColor(Color color) => endlessButton?.SetColor(color);
    public void SetEndlessButtonText(string text) => endlessButton?.SetText(text);
    public void SetEndlessFlagsTextActive(bool active) => endlessFlagsText?.Object.Active = active;
    public void SetEndlessFlagsText(string text) => endlessFlagsText?.Text = text;

    protected override void OnCreate()
    {
        // Collected once, so an element added under the root later is not found by GetMapElement.
        mapElements = [.. elementRoot?.GetAllInChildren<MapElement>(true) ?? []];
        for (var i = 0; i < mapButtons.Count; i++)
        {
            // Each handler needs its own copy: captured directly, i would have reached its final
            // value by the time of a click, and with three buttons each would report 3.
            var index = i;
            mapButtons[i].OnClick += () => OnMapButtonClick?.Invoke(index);
        }
        endlessButton?.OnClick += () => OnEndlessButtonClick?.Invoke();
    }
}

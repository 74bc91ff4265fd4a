/*
 * Shows two lists of language packs and the buttons that act on them. The setters fill a list from
 * view data, and a toggled row comes back through OnPackItemToggled as a list and an index. It
 * moves no pack itself: whoever listens to the buttons has to change the data and set the lists
 * again.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Addons;

/// <summary>Languages that are used, and those that could be.</summary>
public sealed class LanguagePacksUI : Component
{
    /// <summary>
    /// Filled in OnCreate; until then SetButtonInteractable finds no button and does nothing.
    /// </summary>
    private readonly Dictionary<Buttons, Button> buttonDict = [];

    public ToggleGroup toggleGroup = null!;
    public ElementList disabledLanguagePacks = null!;
    public ElementList enabledLanguagePacks = null!;
    public Button disableButton = null!;
    public Button enableButton = null!;
    public Button moveUpButton = null!;
    public Button moveDownButton = null!;
    public Button importButton = null!;
    public Button exportButton = null!;
    public Button deleteButton = null!;
    public Button returnButton = null!;

    /// <summary>Told the list (true for those that are used), the place in it, and whether it is picked now.</summary>
    public event Action<bool, int, bool>? OnPackItemToggled;
    public event Action<Buttons>? OnButtonClick;

    public enum Buttons
    {
        Disable = 0,
        Enable = 1,
        MoveUp = 2,
        MoveDown = 3,
        Import = 4,
        Export = 5,
        Delete = 6,
        Return = 7,
    }

    public void SetEnabledLanguagePacks(LanguagePackViewData[] packs) => Update(enabledLanguagePacks, packs, CallEnabledToggled);
    public void SetDisabledLanguagePacks(LanguagePackViewData[] packs) => Update(disabledLanguagePacks, packs, CallDisabledToggled);
    public void SetButtonInteractable(Buttons button, bool interactable) => buttonDict.GetValueOrDefault(button)?.Interactable = interactable;
    /// <summary>
    /// Switches off the one toggle that is on in the group, and does nothing if none is.
    /// </summary>
    public void DeselectAll() => toggleGroup.On?.IsOn = false;
    /// <summary>
    /// An index for which the list gives no item is passed over.
    /// </summary>
    public void SelectItemUI(bool enabledList, int index) =>
        (enabledList ? enabledLanguagePacks : disabledLanguagePacks).getElement<LanguagePackItem>(index)?.SetToggled(true);

    protected override void OnCreate()
    {
        buttonDict[Buttons.Disable] = disableButton;
        buttonDict[Buttons.Enable] = enableButton;
        buttonDict[Buttons.MoveUp] = moveUpButton;
        buttonDict[Buttons.MoveDown] = moveDownButton;
        buttonDict[Buttons.Import] = importButton;
        buttonDict[Buttons.Export] = exportButton;
        buttonDict[Buttons.Delete] = deleteButton;
        buttonDict[Buttons.Return] = returnButton;
        foreach (var (key, button) in buttonDict)
            button.OnClick += () => OnButtonClick?.Invoke(key);
    }

    /// <summary>
    /// The last two callbacks are a pair and must name the same handler. That works because
    /// delegates of the same method and object are equal; a lambda written in their place would be
    /// a new one in each, and -= would not remove it.
    /// </summary>
    private static void Update(ElementList list, LanguagePackViewData[] packs, Action<LanguagePackItem, bool> onToggled) => list.updateList(packs.Length,
        (i, item) => item.Get<LanguagePackItem>()!.UpdateItem(packs[i]),
        item => item.Get<LanguagePackItem>()!.OnToggled += onToggled,
        item => item.Get<LanguagePackItem>()!.OnToggled -= onToggled);

    /// <summary>
    /// The place is looked up when the toggle changes, not remembered from the filling, so it fits
    /// the list as it is then.
    /// </summary>
    private void CallEnabledToggled(LanguagePackItem item, bool isOn) => OnPackItemToggled?.Invoke(true, enabledLanguagePacks.indexOf(item), isOn);
    private void CallDisabledToggled(LanguagePackItem item, bool isOn) => OnPackItemToggled?.Invoke(false, disabledLanguagePacks.indexOf(item), isOn);
}

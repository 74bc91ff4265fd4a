using Lumo.Platform.Input;
using Lumo.View.Keybindings;

namespace Lumo.Options;

// What each row shows. Keys that do two things at once are red.
public sealed partial class KeybindingController
{
    private void UpdateItems()
    {
        if (bindingKeys is null)
            return;
        var conflicts = GetConflicts();
        ui.UpdateItems([.. Enumerable.Range(0, bindingKeys.Length).Select(index => GetViewData(index, conflicts))]);
    }

    // A level is paused before Space can do anything else.
    private HashSet<KeyCode> GetConflicts() =>
        [KeyCode.Space, .. bindingKeys!.GroupBy(Main.OptionsManager.GetKeyBinding).Where(users => users.Count() > 1).Select(users => users.Key)];

    private KeybindingItemViewData GetViewData(int index, HashSet<KeyCode> conflicts)
    {
        var hotKey = bindingKeys![index];
        var name = Main.LanguageManager.GetTextParticular(Main.OptionsManager.GetHotkeyNameKey(hotKey), LogicStrings.CONTEXT_HOTKEY_NAME);
        if (index == bindingKeyIndex)
            return new(name, GetHint(), Color.White);
        var code = Main.OptionsManager.GetKeyBinding(hotKey);
        return new(name, Main.InputManager.GetKeyCodeName(code), conflicts.Contains(code) ? Color.Red : Color.White);
    }
}

using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.View.Keybindings;

namespace Lumo.Options;

/// <summary>Lets the player choose which key does what.</summary>
public sealed partial class KeybindingController : GameComponent
{
    private const string PRESS_KEY_HINT = "请按键";
    private const string RESET_KEY_BINDINGS_WARNING = "确认要重置所有按键绑定吗？";

    public KeybindingPage ui = null!;

    private NamespaceID[]? bindingKeys;
    private int bindingKeyIndex = -1;
    private int clickFrame;

    public void Display()
    {
        bindingKeys = Main.OptionsManager.GetAllKeyBindings();
        bindingKeyIndex = -1;
        Object.Active = true;
        UpdateItems();
    }

    public void Hide() => Object.Active = false;

    protected override void OnCreate()
    {
        ui.OnBackButtonClick += OnBackButtonClick;
        ui.OnResetButtonClick += OnResetButtonClick;
        ui.OnItemButtonClick += OnItemButtonClick;
    }

    protected override void OnFrame(float deltaTime)
    {
        // The click that chose the row is no answer.
        if (bindingKeys is null || (uint)bindingKeyIndex >= (uint)bindingKeys.Length || clickFrame == Tree.FrameCount)
            return;
        var code = Main.InputManager.GetCurrentPressedKey();
        if (code == KeyCode.None && !Main.InputManager.Devices.IsAnythingDown)
            return;
        var hotKey = bindingKeys[bindingKeyIndex];
        bindingKeyIndex = -1;
        if (code != KeyCode.None)
        {
            // It answers the row, and does nothing else.
            Main.InputManager.Devices.TakeKeyDown(code);
            Main.OptionsManager.SetKeyBinding(hotKey, code == KeyCode.Escape ? KeyCode.None : code);
            Main.LevelManager.GetLevelController()?.HUD.UpdateHotkeyTexts();
        }
        UpdateItems();
    }

    private static string GetHint() => Main.LanguageManager.GetText(PRESS_KEY_HINT);

    private void OnItemButtonClick(int index)
    {
        (bindingKeyIndex, clickFrame) = (index, Tree.FrameCount + 1);
        UpdateItems();
    }

    private void OnResetButtonClick() => Main.Scene.ShowDialogSelect(
        Main.LanguageManager.GetText(LogicStrings.WARNING), Main.LanguageManager.GetText(RESET_KEY_BINDINGS_WARNING), isSure =>
        {
            if (!isSure)
                return;
            Main.OptionsManager.ResetKeyBindings();
            UpdateItems();
        });

    private void OnBackButtonClick()
    {
        (bindingKeys, bindingKeyIndex) = (null, -1);
        Hide();
    }
}

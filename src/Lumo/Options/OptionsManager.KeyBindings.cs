/*
 * Registers the hotkeys with their default keys and names, and resolves a hotkey to the key that
 * triggers it. A lookup asks the bindings in the current options first and falls back to the
 * registered default, so InitKeyBindings has to run before defaults can be found. SetKeyBinding
 * and ResetKeyBindings change the options, raise a static event and then write the options file.
 */
using Lumo.Platform.Input;

namespace Lumo.Options;

// Which key does what. Every change is on disk at once.
public sealed partial class OptionsManager
{
    private const string UNKNOWN_HOTKEY_NAME = "？？？";

    private readonly OrderedDictionary<NamespaceID, KeyBindingMeta> keyBindingMetas = [];

    public static event Action<NamespaceID, KeyCode>? OnKeybindingChanged;
    public static event Action? OnKeybindingsReset;

    /// <summary>In the order in which the player sees them.</summary>
    public NamespaceID[] GetAllKeyBindings() => [.. keyBindingMetas.Keys];
    public KeyBindingMeta? GetKeybindingMeta(NamespaceID hotKey) => keyBindingMetas.GetValueOrDefault(hotKey);
    public string GetHotkeyNameKey(NamespaceID hotKey) => GetKeybindingMeta(hotKey)?.Name ?? UNKNOWN_HOTKEY_NAME;
    /// <summary>
    /// KeyCode.None for a hotkey that is not registered.
    /// </summary>
    public KeyCode GetDefaultKeyBinding(NamespaceID hotKey) => GetKeybindingMeta(hotKey)?.DefaultCode ?? KeyCode.None;

    public KeyCode GetKeyBinding(NamespaceID hotKey) =>
        Current.keyBindings.TryGetKeyBinding(hotKey, out var code) ? code : GetDefaultKeyBinding(hotKey);

    /// <summary>
    /// None as well when there is no hotkey for the index.
    /// </summary>
    public KeyCode GetBlueprintKeyBinding(int index) => HotKeys.GetBlueprintHotKey(index) is { } hotKey ? GetKeyBinding(hotKey) : KeyCode.None;

    /// <summary>
    /// A failed save does not undo the change: it stays in memory, and SaveOptionsToFile logs the
    /// failure. The save writes all options, so values set earlier through the SetOption methods
    /// reach the disk too.
    /// </summary>
    public void SetKeyBinding(NamespaceID hotKey, KeyCode code)
    {
        Current.keyBindings.SetKeyBinding(hotKey, code);
        OnKeybindingChanged?.Invoke(hotKey, code);
        SaveOptionsToFile();
    }

    public void ResetKeyBindings()
    {
        Current.keyBindings.Reset();
        // The event names no hotkey, so listeners have to read the bindings they use again.
        OnKeybindingsReset?.Invoke();
        SaveOptionsToFile();
    }

    /// <summary>
    /// The order of these calls is the order that GetAllKeyBindings returns.
    /// </summary>
    private void InitKeyBindings()
    {
        AddKeyBindingMeta(HotKeys.pickaxe, KeyCode.Q, "铁镐");
        AddKeyBindingMeta(HotKeys.starshard, KeyCode.W, "星之碎片");
        AddKeyBindingMeta(HotKeys.trigger, KeyCode.BackQuote, "触发器");
        AddKeyBindingMeta(HotKeys.fastForward, KeyCode.F, "快进");
        AddKeyBindingMeta(HotKeys.hpBars, KeyCode.H, "血条");
        AddKeyBindingMeta(HotKeys.console, KeyCode.Slash, "控制台");
        AddKeyBindingMeta(HotKeys.blueprint1, KeyCode.Alpha1, "蓝图1");
        AddKeyBindingMeta(HotKeys.blueprint2, KeyCode.Alpha2, "蓝图2");
        AddKeyBindingMeta(HotKeys.blueprint3, KeyCode.Alpha3, "蓝图3");
        AddKeyBindingMeta(HotKeys.blueprint4, KeyCode.Alpha4, "蓝图4");
        AddKeyBindingMeta(HotKeys.blueprint5, KeyCode.Alpha5, "蓝图5");
        AddKeyBindingMeta(HotKeys.blueprint6, KeyCode.Alpha6, "蓝图6");
        AddKeyBindingMeta(HotKeys.blueprint7, KeyCode.Alpha7, "蓝图7");
        AddKeyBindingMeta(HotKeys.blueprint8, KeyCode.Alpha8, "蓝图8");
        AddKeyBindingMeta(HotKeys.blueprint9, KeyCode.Alpha9, "蓝图9");
        AddKeyBindingMeta(HotKeys.blueprint10, KeyCode.Alpha0, "蓝图10");
    }

    /// <summary>
    /// Add throws on a hotkey that is already there, so each may be registered only once.
    /// </summary>
    private void AddKeyBindingMeta(NamespaceID hotKey, KeyCode defaultCode, string name) =>
        keyBindingMetas.Add(hotKey, new KeyBindingMeta(hotKey, name, defaultCode));
}

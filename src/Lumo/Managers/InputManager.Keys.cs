using Lumo.Platform.Input;

namespace Lumo.Managers;

// The keys that the game knows. Their order decides which of two that are pressed at once is taken for a binding.
public sealed partial class InputManager
{
    private const string UNKNOWN_KEY = "未知";

    private readonly OrderedDictionary<KeyCode, KeyCodeInfo> keyInfos = [];
    private readonly Dictionary<KeyCode, double> heldKeys = [];

    /// <summary>How long a key is held, in seconds, until it repeats.</summary>
    public float KeyHoldTimeThresold { get; set; } = 0.5f;

    public void InitKeys()
    {
        keyInfos.Clear();
        Add("无", KeyCode.None);
        Add("Backspace", KeyCode.Backspace);
        Add("Delete", KeyCode.Delete);
        Add("Tab", KeyCode.Tab);
        Add("Clear", KeyCode.Clear);
        Add("Enter", KeyCode.Return);
        Add("Pause", KeyCode.Pause);
        Add("Escape", KeyCode.Escape);
        Add("Space", KeyCode.Space);
        Add(KeyCode.Keypad0,
            "小键盘 0", "小键盘 1", "小键盘 2", "小键盘 3", "小键盘 4", "小键盘 5", "小键盘 6", "小键盘 7", "小键盘 8", "小键盘 9",
            "小键盘 .", "小键盘 /", "小键盘 *", "小键盘 -", "小键盘 +", "小键盘 Enter", "小键盘 =");
        Add(KeyCode.UpArrow, "↑", "↓", "→", "←", "Insert", "Home", "End", "PageUp", "PageDown");
        Add(KeyCode.F1, "F1", "F2", "F3", "F4", "F5", "F6", "F7", "F8", "F9", "F10", "F11", "F12", "F13", "F14", "F15");
        AddSigns(KeyCode.Alpha0, KeyCode.Alpha9);
        AddSigns(KeyCode.Exclaim, KeyCode.Slash);
        AddSigns(KeyCode.Colon, KeyCode.At);
        AddSigns(KeyCode.LeftBracket, KeyCode.BackQuote);
        AddSigns(KeyCode.A, KeyCode.Z);
        AddSigns(KeyCode.LeftCurlyBracket, KeyCode.Tilde);
        Add(KeyCode.Numlock, "Numlock", "CapsLock", "ScrollLock", "右Shift", "左Shift", "右Ctrl", "左Ctrl", "右Alt", "左Alt");
        Add("左Command", KeyCode.LeftCommand);
        Add("左Windows", KeyCode.LeftWindows);
        Add("右Command", KeyCode.RightCommand);
        Add("右Windows", KeyCode.RightWindows);
        Add("AltGr", KeyCode.AltGr);
        Add("Print", KeyCode.Print);
        Add("Menu", KeyCode.Menu);
    }

    public KeyCodeInfo? GetKeyCodeInfo(KeyCode code) => keyInfos.GetValueOrDefault(code);
    public string GetKeyCodeNameKey(KeyCode code) => GetKeyCodeInfo(code)?.name ?? UNKNOWN_KEY;
    public string GetKeyCodeName(KeyCode code) => Main.LanguageManager.GetTextParticular(GetKeyCodeNameKey(code), LogicStrings.CONTEXT_KEY_NAME);

    /// <summary>Whether the key went down in this frame, or has been held so long that it repeats.</summary>
    public bool GetKeyDownOrHold(KeyCode code) =>
        Devices.GetKeyDown(code) || (heldKeys.TryGetValue(code, out var since) && Tree.Time - since > KeyHoldTimeThresold);

    /// <summary>The first key that went down in this frame.</summary>
    public KeyCode GetCurrentPressedKey()
    {
        foreach (var code in keyInfos.Keys)
        {
            if (Devices.GetKeyDown(code))
                return code;
        }
        return KeyCode.None;
    }

    private void UpdateKeys()
    {
        foreach (var (code, _) in keyInfos)
        {
            if (Devices.GetKeyDown(code))
                heldKeys[code] = Tree.Time;
            if (Devices.GetKeyUp(code))
                heldKeys.Remove(code);
        }
    }

    private void Add(string name, KeyCode code) => keyInfos.Add(code, new KeyCodeInfo(code, name));

    // Their numbers follow each other.
    private void Add(KeyCode first, params ReadOnlySpan<string> names)
    {
        for (var i = 0; i < names.Length; i++)
            Add(names[i], first + i);
    }

    // Named by the sign that is printed on them.
    private void AddSigns(KeyCode first, KeyCode last)
    {
        for (var code = first; code <= last; code++)
            Add(((char)code).ToString().ToUpperInvariant(), code);
    }
}

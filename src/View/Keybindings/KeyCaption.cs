using Lumo.Platform.Widgets;

namespace Lumo.View.Keybindings;

internal static class KeyCaption
{
    private const string BACK_QUOTE = "`";
    private const string TILDE = "~";

    /// <summary>Writes a key's name as one can read it in a corner: of the two signs on the key, a back quote is no more than a speck.</summary>
    public static void ShowKey(this Label label, string name) => label.Text = name == BACK_QUOTE ? TILDE : name;
}

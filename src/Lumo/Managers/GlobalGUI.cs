namespace Lumo.Managers;

/// <summary>Lets the rules ask the player something.</summary>
public sealed class GlobalGUI(MainManager main) : IGlobalGUI
{
    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null) =>
        main.Scene.ShowDialog(title, desc, options, onSelect);
}

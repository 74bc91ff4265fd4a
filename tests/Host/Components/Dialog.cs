namespace Lumo.Host.Components;

/// <summary>A dialog that is open until the test chooses an option.</summary>
public record Dialog(string Title, string Text, string[] Options, Action<int>? OnSelect)
{
    public void Choose(int option) => OnSelect?.Invoke(option);
}

using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Show;

/// <summary>Lets a button open a window, and the window's own buttons close it.</summary>
public sealed class Opener : Component
{
    public Button? Button { get; set; }
    public Animator? Window { get; set; }

    public void Open() => Window?.SetBool("Open", true);
    public void Close() => Window?.SetBool("Open", false);

    protected override void OnStart()
    {
        Button?.OnClick = Open;
        foreach (var button in Window?.Object.GetAllInChildren<Button>(true) ?? [])
            button.OnClick = Close;
    }
}

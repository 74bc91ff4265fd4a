using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.MusicRoom;

public sealed class MusicRoomListItem : Component
{
    public Toggle toggle = null!;
    public Label nameText = null!;

    public event Action<MusicRoomListItem>? OnClick;

    public void UpdateName(string name) => nameText.Text = name;
    public void SetSelected(bool selected) => toggle.SetSilently(selected);

    protected override void OnCreate() => toggle.OnValueChanged += isOn =>
    {
        if (isOn)
            OnClick?.Invoke(this);
    };
}

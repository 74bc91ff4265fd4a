using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.MusicRoom;

/// <summary>A gramophone with a shelf of records.</summary>
public sealed class MusicRoomUI : Component
{
    public ElementList itemList = null!;
    public Button returnButton = null!;
    public Label nameText = null!;
    public Label informationText = null!;
    public Label descriptionText = null!;
    public Button playButton = null!;
    public Button pauseButton = null!;
    public SceneObject trackButtonRoot = null!;
    public Button mainTrackButton = null!;
    public Button subTrackButton = null!;
    public SceneObject playButtonObj = null!;
    public SceneObject pauseButtonObj = null!;
    public Label currentTimeText = null!;
    public Label totalTimeText = null!;
    public MusicBar musicBar = null!;
    public Slider barSlider = null!;

    public event Action? OnReturnClick;
    public event Action? OnPlayButtonClick;
    public event Action? OnPauseButtonClick;
    public event Action? OnTrackButtonClick;
    public event Action<int>? OnMusicItemClick;
    public event Action<float>? OnMusicBarDrag;
    public event Action? OnMusicBarPointerUp;

    public void UpdateList(string[] names) => itemList.updateList(names.Length,
        (i, item) => item.Get<MusicRoomListItem>()!.UpdateName(names[i]),
        item => item.Get<MusicRoomListItem>()!.OnClick += CallItemClick,
        item => item.Get<MusicRoomListItem>()!.OnClick -= CallItemClick);

    public void UpdateInformation(string name, string information, string description, string totalTime) =>
        (nameText.Text, informationText.Text, descriptionText.Text, totalTimeText.Text) = (name, information, description, totalTime);

    public void SetPlaying(bool playing) => (playButtonObj.Active, pauseButtonObj.Active) = (!playing, playing);

    public void SetMusicTime(float value, string currentTime)
    {
        barSlider.SetSilently(value);
        currentTimeText.Text = currentTime;
    }

    public float GetMusicBarValue() => barSlider.Value;

    public void SetSelectedItem(int index)
    {
        for (var i = 0; i < itemList.Count; i++)
            itemList.getElement<MusicRoomListItem>(i)?.SetSelected(i == index);
    }

    public void SetTrackButtonVisible(bool visible) => trackButtonRoot.Active = visible;
    public void SetTrackButtonInteractable(bool interactable) => (mainTrackButton.Interactable, subTrackButton.Interactable) = (interactable, interactable);
    public void SetTrackButtonStyle(bool sub) => (mainTrackButton.Object.Active, subTrackButton.Object.Active) = (!sub, sub);

    protected override void OnCreate()
    {
        returnButton.OnClick += () => OnReturnClick?.Invoke();
        playButton.OnClick += () => OnPlayButtonClick?.Invoke();
        pauseButton.OnClick += () => OnPauseButtonClick?.Invoke();
        barSlider.OnValueChanged += value => OnMusicBarDrag?.Invoke(value);
        musicBar.OnPointerUp += () => OnMusicBarPointerUp?.Invoke();
        mainTrackButton.OnClick += () => OnTrackButtonClick?.Invoke();
        subTrackButton.OnClick += () => OnTrackButtonClick?.Invoke();
    }

    private void CallItemClick(MusicRoomListItem item) => OnMusicItemClick?.Invoke(itemList.indexOf(item));
}

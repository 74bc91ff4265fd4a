/*
 * Lets the player pick a piece, read about it, play, pause or seek it, and switch to its second
 * track. Display refills the list and selects the first piece, and OnCreate ties the events of the
 * UI to the methods here. The selection in currentMusicId is separate from what the music manager
 * plays: picking a piece leaves the music alone, and IsCurrent tells whether the two match.
 * OnFrame calls UpdateMusic, which brings the buttons, the bar and the track weight in line with
 * that state.
 */
using System.Globalization;
using Lumo.View.MusicRoom;

namespace Lumo.MusicRoom;

/// <summary>Plays all music that the player has heard.</summary>
public sealed class MusicRoomController : MainScenePage
{
    private const string INFORMATION_SOURCE = "来源：{0}";
    private const string INFORMATION_ORIGIN = "原曲：{0}";
    private const string INFORMATION_AUTHOR = "作者：{0}";
    private const string UNKNOWN_TIME = "??:??";
    /// <summary>
    /// Change of weight per call of UpdateMusic, not per second. A full fade takes 34 calls: 33
    /// steps reach 0.99, and the next is clamped to 1.
    /// </summary>
    private const float FADE_STEP = 0.03f;

    /// <summary>
    /// Must keep the order of the names given to the UI, because DisplayMusic uses the index of a
    /// clicked item here unchanged.
    /// </summary>
    private readonly List<NamespaceID> musicList = [];
    private NamespaceID? currentMusicId;
    private bool playingSubTrack;
    private float subTrackWeight;

    public MusicRoomUI ui = null!;

    private bool IsCurrent => NamespaceID.IsValid(currentMusicId) && Main.MusicManager.IsPlaying(currentMusicId);

    public override void Display()
    {
        base.Display();
        UpdateMusicList();
        Main.MusicManager.Stop();
    }

    public void UpdateMusicList()
    {
        musicList.Clear();
        musicList.AddRange(Main.ResourceManager.GetAllMusicID().Where(id =>
            Main.ResourceManager.GetMusicMeta(id) is { } meta && meta.UnlockConditions.IsNullOrMeetsConditions(Main.SaveManager)));
        ui.UpdateList([.. musicList.Select(Main.ResourceManager.GetMusicName)]);
        if (musicList.Count > 0)
            DisplayMusic(0);
    }

    /// <summary>Tells about a piece. What plays goes on.</summary>
    public void DisplayMusic(int index)
    {
        // The index must lie within musicList. A piece without metadata leaves the former
        // selection and its texts in place.
        if (Main.ResourceManager.GetMusicMeta(musicList[index]) is not { } meta)
            return;
        currentMusicId = musicList[index];
        var information = Tell(INFORMATION_SOURCE, meta.Source, "music.source") + Tell(INFORMATION_ORIGIN, meta.Origin, "music.origin")
            + Tell(INFORMATION_AUTHOR, meta.Author, "music.author");
        var total = Main.ResourceManager.GetMusicClip(meta.MainTrack) is { } clip ? FormatTime(clip.Length) : UNKNOWN_TIME;
        var description = GetTranslatedStringParticular("music.description", meta.Description);
        ui.UpdateInformation(Main.ResourceManager.GetMusicName(currentMusicId), information, description, total);
        ui.SetSelectedItem(index);
        ui.SetTrackButtonVisible(NamespaceID.IsValid(meta.SubTrack));
        // Another piece may be playing on its sub track, so the button is lit only if the selected
        // piece is the one that plays.
        ui.SetTrackButtonStyle(IsCurrent && playingSubTrack);
    }

    public void UpdateMusic()
    {
        ui.SetPlaying(IsCurrent && !Main.MusicManager.IsPaused);
        ui.SetTrackButtonInteractable(IsCurrent);
        if (IsCurrent)
            ui.SetMusicTime(Main.MusicManager.GetNormalizedMusicTime(), FormatTime(Main.MusicManager.Time));
        else
            ui.SetMusicTime(0, FormatTime(0));
        // The flag flips at once and the weight follows in steps, so the tracks blend instead of
        // jumping.
        subTrackWeight = Math.Clamp(subTrackWeight + (playingSubTrack ? FADE_STEP : -FADE_STEP), 0, 1);
        Main.MusicManager.SetTrackWeight(subTrackWeight);
    }

    protected override void OnCreate()
    {
        ui.OnReturnClick += Leave;
        ui.OnMusicItemClick += DisplayMusic;
        ui.OnPlayButtonClick += PlayOrResume;
        ui.OnPauseButtonClick += Main.MusicManager.Pause;
        ui.OnMusicBarDrag += Seek;
        ui.OnMusicBarPointerUp += () =>
        {
            // Seek has paused the piece during the drag, so it is resumed or started first, and
            // the position is then set on the selected piece.
            PlayOrResume();
            Main.MusicManager.SetNormalizedMusicTime(ui.GetMusicBarValue());
        };
        ui.OnTrackButtonClick += () =>
        {
            // A click does nothing while another piece plays, since the flag steers the weight of
            // whatever is playing.
            playingSubTrack = IsCurrent ? !playingSubTrack : playingSubTrack;
            ui.SetTrackButtonStyle(IsCurrent && playingSubTrack);
        };
    }

    protected override void OnFrame(float deltaTime) => UpdateMusic();

    /// <summary>
    /// The cast comes before the division, so fractions are cut off: 125.7 gives 125, then 2 and 5,
    /// shown as "02:05". An hour shows as "60:00".
    /// </summary>
    private static string FormatTime(float seconds) => string.Format(CultureInfo.InvariantCulture, "{0:00}:{1:00}", (int)seconds / 60, (int)seconds % 60);

    private static string GetTranslatedStringParticular(string context, string text) =>
        string.IsNullOrEmpty(text) ? string.Empty : Main.LanguageManager.GetTextParticular(text, context);

    /// <summary>
    /// An empty text drops the whole line, label included. Otherwise the text is translated within
    /// its context first and then put into the translated template.
    /// </summary>
    private static string Tell(string template, string text, string context) =>
        string.IsNullOrEmpty(text) ? string.Empty : Main.LanguageManager.GetText(template, GetTranslatedStringParticular(context, text)) + "\n";

    private void Leave()
    {
        Main.MusicManager.Stop();
        Main.MusicManager.SetTrackWeight(0);
        playingSubTrack = false;
        Return();
    }

    private void PlayOrResume()
    {
        if (IsCurrent && Main.MusicManager.IsPaused)
            Main.MusicManager.Resume();
        else
            PlayCurrent();
    }

    private void PlayCurrent()
    {
        if (!NamespaceID.IsValid(currentMusicId))
            return;
        Main.MusicManager.Play(currentMusicId);
        playingSubTrack = false;
    }

    private void Seek(float value)
    {
        if (!NamespaceID.IsValid(currentMusicId))
            return;
        // Without this the position would be set on another piece, or on none.
        if (!IsCurrent)
            PlayCurrent();
        // The pause holds the time where the bar was dragged. Otherwise UpdateMusic would move the
        // bar onward under the pointer.
        Main.MusicManager.Pause();
        Main.MusicManager.SetNormalizedMusicTime(value);
    }
}

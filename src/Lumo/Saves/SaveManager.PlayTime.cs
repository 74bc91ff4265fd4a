namespace Lumo.Saves;

// Counts the time that the game is open, menus and pauses included.
public sealed partial class SaveManager
{
    // When time was last counted.
    private long lastPlayTime;

    /// <summary>In seconds, since time was last counted.</summary>
    public float GetPlayTimeDelta() => (float)clock.GetElapsedTime(lastPlayTime).TotalSeconds;
    public long GetPlayTimeDeltaMilliseconds() => (long)clock.GetElapsedTime(lastPlayTime).TotalMilliseconds;

    /// <summary>Counts from now on, and forgets what is not counted yet.</summary>
    public void UpdatePlayTimeDelta() => lastPlayTime = clock.GetTimestamp();

    /// <summary>Counts up to now, without saving it.</summary>
    public void UpdatePlayTime()
    {
        var time = TakePlayTime();
        foreach (var data in modSaveDatas)
            UpdatePlayTime(data, time);
    }

    public void UpdatePlayTime(string nsp, long milliseconds) => UpdatePlayTime(GetModSaveData(nsp), milliseconds);
    public static void UpdatePlayTime(ModSaveData? data, long milliseconds) => data?.AddPlayTimeMilliseconds(milliseconds);

    private long TakePlayTime()
    {
        var time = GetPlayTimeDeltaMilliseconds();
        UpdatePlayTimeDelta();
        return time;
    }
}

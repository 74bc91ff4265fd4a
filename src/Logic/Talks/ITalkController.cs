namespace Lumo.Logic.Talks;

/// <summary>Starts dialogues.</summary>
public interface ITalkController
{
    void StartTalk(NamespaceID id, int section, float delay = 1, Action? onEnd = null);
    bool WillSkipTalk(NamespaceID id, int section);
    void AutoSkipTalks(NamespaceID id, int section, Action? onSkipped = null);

    /// <summary>Starts the dialogue, or runs what follows it at once when the player skips dialogues.</summary>
    void SimpleStartTalk(
        NamespaceID groupId, int section, float delay = 0, Action? onSkipped = null, Action? onStarted = null, Action? onEnd = null)
    {
        if (WillSkipTalk(groupId, section))
        {
            AutoSkipTalks(groupId, section, () =>
            {
                onSkipped?.Invoke();
                onEnd?.Invoke();
            });
            return;
        }

        StartTalk(groupId, section, delay, onEnd);
        onStarted?.Invoke();
    }
}

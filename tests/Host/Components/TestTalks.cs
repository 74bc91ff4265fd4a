namespace Lumo.Host.Components;

/// <summary>Ends every talk at once unless it shall go on, and keeps which were told.</summary>
public class TestTalks(LevelEngine level) : TestComponent(level, "talk"), ITalkComponent
{
    public List<(NamespaceID Group, int Section)> Told { get; } = [];
    public bool Skips { get; set; }
    public bool GoesOn { get; set; }
    public bool IsTelling { get; private set; }

    public void StartTalk(NamespaceID id, int section, float delay = 1, Action? onEnd = null)
    {
        Told.Add((id, section));
        IsTelling = GoesOn;
        if (!GoesOn)
            onEnd?.Invoke();
    }

    public bool WillSkipTalk(NamespaceID id, int section) => Skips;
    public void AutoSkipTalks(NamespaceID id, int section, Action? onSkipped = null) => onSkipped?.Invoke();
}

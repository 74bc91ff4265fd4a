namespace Lumo.Talks;

/// <summary>What became of a talk.</summary>
public enum TalkResult
{
    NotStarted = 0,
    Skipped = 1,
    Started = 2,
}

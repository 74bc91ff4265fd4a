namespace Lumo.Logic.Talks;

/// <summary>One dialogue of a stage, and when it is told.</summary>
public interface IStageTalkMeta
{
    string Type { get; }
    NamespaceID Value { get; }
    int StartSection { get; }
    bool CanStartTalk(IGlobalSaveData saves);
    bool ShouldRepeat(IGlobalSaveData saves);
}

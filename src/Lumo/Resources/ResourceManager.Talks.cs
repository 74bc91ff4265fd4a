namespace Lumo.Resources;

public sealed partial class ResourceManager
{
    private readonly OrderedDictionary<NamespaceID, TalkGroup> talksCacheDict = [];

    public TalkGroup? GetTalkGroup(NamespaceID? id) => Find(talksCacheDict, id);
    public bool HasTalkGroup(NamespaceID? id) => GetTalkGroup(id) is not null;
    public NamespaceID[] GetAllTalkGroupsID() => [.. talksCacheDict.Keys];

    public TalkSection? GetTalkSection(NamespaceID? groupID, int section) => GetTalkGroup(groupID)?.sections.ElementAtOrDefault(section);
    public TalkSentence? GetTalkSentence(NamespaceID? groupID, int section, int sentence) =>
        GetTalkSection(groupID, section)?.sentences.ElementAtOrDefault(sentence);

    public bool CanStartTalk(NamespaceID? groupID, int section) => GetTalkSection(groupID, section) is not null;
    public bool WillSkipTalk(NamespaceID? groupID, int section) =>
        Main.OptionsManager.SkipAllTalks() && GetTalkSection(groupID, section) is { canAutoSkip: true };
}

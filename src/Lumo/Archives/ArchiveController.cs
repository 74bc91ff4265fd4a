using Lumo.View.Archives;

namespace Lumo.Archives;

/// <summary>Keeps every talk that the player has heard.</summary>
public sealed partial class ArchiveController : MainScenePage, IArchiveInterface
{
    private const float SHAKE_PIXELS = 100;

    private readonly List<int> selectedTagIndexes = [];
    private readonly List<NamespaceID> tagsList = [];
    private readonly List<NamespaceID> talksList = [];
    private readonly List<NamespaceID> filteredTalks = [];
    private string searchPattern = string.Empty;
    private NamespaceID? viewingTalkID;

    public ArchiveUI ui = null!;
    public TalkController simulationTalk = null!;

    public override void Display()
    {
        base.Display();
        ui.DisplayPage(ArchiveUI.Page.Index);
        UpdateIndex();
        if (!Main.MusicManager.IsPlaying(LogicMusicID.choosing))
            Main.MusicManager.Play(LogicMusicID.choosing);
    }

    public void SetBackground(SpriteReference? background) => ui.SetSimulationBackground(Main.GetFinalSprite(background));

    /// <summary>Begins anew: without a search, with all tags off.</summary>
    public void UpdateIndex()
    {
        searchPattern = string.Empty;
        ui.SetIndexSearch(string.Empty);
        talksList.Clear();
        talksList.AddRange(Main.ResourceManager.GetAllTalkGroupsID()
            .Select(id => (ID: id, Group: Main.ResourceManager.GetTalkGroup(id)!))
            .Where(talk => talk.Group.archive.unlockConditions.IsNullOrMeetsConditions(Main.SaveManager))
            .OrderBy(talk => talk.Group.documentOrder).ThenBy(talk => talk.Group.groupOrder)
            .Select(talk => talk.ID));
        tagsList.Clear();
        tagsList.AddRange(talksList.SelectMany(id => Main.ResourceManager.GetTalkGroup(id)!.tags).Distinct()
            .OrderBy(tag => Main.ResourceManager.GetArchiveTagMeta(tag)?.Priority ?? 0));
        selectedTagIndexes.Clear();
        ui.SetIndexTags([.. tagsList.Select((tag, i) => new ArchiveTagViewData(Main.ResourceManager.GetArchiveTagName(tag), selectedTagIndexes.Contains(i)))]);
        UpdateFilteredTalks();
    }

    /// <summary>Those whose name holds the search, with any of the chosen tags.</summary>
    public void UpdateFilteredTalks()
    {
        filteredTalks.Clear();
        filteredTalks.AddRange(talksList.Where(id => GetTalkName(id).Contains(searchPattern, StringComparison.Ordinal)
            && (selectedTagIndexes.Count == 0 || selectedTagIndexes.Exists(tag => Main.ResourceManager.GetTalkGroup(id)!.tags.Contains(tagsList[tag])))));
        ui.SetIndexTalks([.. filteredTalks.Select(GetTalkName)]);
    }

    protected override void OnCreate()
    {
        ui.OnIndexReturnClick += Return;
        ui.OnSearchEndEdit += text =>
        {
            searchPattern = text;
            UpdateFilteredTalks();
        };
        ui.OnTalkTagValueChanged += (index, isOn) =>
        {
            if (isOn)
                selectedTagIndexes.Add(index);
            else
                selectedTagIndexes.Remove(index);
            UpdateFilteredTalks();
        };
        ui.OnTalkEntryClick += index =>
        {
            viewingTalkID = filteredTalks[index];
            UpdateDetails(viewingTalkID);
            ui.DisplayPage(ArchiveUI.Page.Details);
        };
        ui.OnDetailsReturnClick += () => ui.DisplayPage(ArchiveUI.Page.Index);
        ui.OnDetailsPlayClick += () => PlayTalk(viewingTalkID);
        simulationTalk.canUnlock = false;
        new ArchiveTalkSystem(Main, simulationTalk, this).AnswerActions();
    }

    protected override void OnFrame(float deltaTime) => ui.SetShake(new Vector3(Main.ShakeManager.GetShake2D() * SHAKE_PIXELS, 0));

    private static string GetTalkName(NamespaceID id) => GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, Main.ResourceManager.GetTalkGroup(id)!.archive.name);

    private static string GetTranslatedString(string context, string? text, params object?[] args) =>
        string.IsNullOrEmpty(text) ? string.Empty : Main.LanguageManager.GetTextParticular(text, context, args);
}

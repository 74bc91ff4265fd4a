using System.Globalization;
using Lumo.View.Archives;

namespace Lumo.Archives;

// One talk: to read, and to hear again.
public sealed partial class ArchiveController
{
    private const string SENTENCE_TEMPLATE = "<b>[{0}]</b> {1}";
    private const string SENTENCE_TEMPLATE_DESCRIPTION = "<color=blue>{0}</color>\n<b>[{1}]</b> {2}";

    public void UpdateDetails(NamespaceID? id)
    {
        if (Main.ResourceManager.GetTalkGroup(id) is not { } group)
            return;
        ui.UpdateDetails(new ArchiveDetailsViewData(
            GetTalkName(id!), Main.GetFinalSprite(group.archive.background), group.sections.Length.ToString(CultureInfo.InvariantCulture),
            Main.ResourceManager.GetMusicName(group.archive.music), string.Join(", ", group.tags.Select(Main.ResourceManager.GetArchiveTagName)),
            [.. group.sections.Select(section => new ArchiveDetailsSectionViewData(
                GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, section.archiveText),
                string.Join('\n', section.sentences.Select(sentence => Write(id!, sentence)))))]));
    }

    public void PlayTalk(NamespaceID? id)
    {
        if (Main.ResourceManager.GetTalkGroup(id) is not { } group)
            return;
        SetBackground(group.archive.background);
        ui.DisplayPage(ArchiveUI.Page.Simulation);
        // One that was left in the middle would keep the next from beginning.
        if (simulationTalk.IsTalking)
            simulationTalk.ResetForEnding();
        simulationTalk.StartTalk(id!, 0, 0, ShowReplayDialog);
        ResetVolume();
        if (NamespaceID.IsValid(group.archive.music))
            Main.MusicManager.Play(group.archive.music);
        else
            Main.MusicManager.Stop();
    }

    private static string Write(NamespaceID id, TalkSentence sentence)
    {
        var description = GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, sentence.description);
        var speaker = sentence.GetSpeakerName(Main);
        var text = GetTranslatedString(LogicStrings.GetTalkTextContext(id), sentence.text);
        return description.Length == 0
            ? GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, SENTENCE_TEMPLATE, speaker, text)
            : GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, SENTENCE_TEMPLATE_DESCRIPTION, description, speaker, text);
    }

    private static void ResetVolume()
    {
        Main.MusicManager.StopFade();
        Main.MusicManager.SetVolume(1);
    }

    // Asked like the story's own questions: whoever clicked through the talk has to see it first.
    private void ShowReplayDialog()
    {
        string[] answers = [Main.LanguageManager.GetText(LogicStrings.YES), Main.LanguageManager.GetText(LogicStrings.NO)];
        var title = GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, LogicStrings.ARCHIVE_TALK_END);
        Main.Scene.ShowDialog(title, GetTranslatedString(LogicStrings.CONTEXT_ARCHIVE, LogicStrings.ARCHIVE_REPLAY), answers, answer =>
        {
            if (answer == 0 && NamespaceID.IsValid(viewingTalkID))
                PlayTalk(viewingTalkID);
            else
                ReturnFromSimulation();
        });
    }

    private void ReturnFromSimulation()
    {
        if (!Main.MusicManager.IsPlaying(LogicMusicID.choosing))
            Main.MusicManager.Play(LogicMusicID.choosing);
        ResetVolume();
        ui.DisplayPage(ArchiveUI.Page.Details);
    }
}

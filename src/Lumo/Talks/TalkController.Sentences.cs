/*
 * Shows one sentence at a time in the speech bubble and answers clicks. SetSentence stores the
 * index, and StartSentence looks the sentence up, marks its speaker, sets text and direction,
 * plays the sounds and starts its scripts without waiting for them. A click runs the click
 * scripts, by default next, which leads back to SetSentence; a skip runs the skip scripts of the
 * section, by default end.
 */
using Lumo.View.Talks;

namespace Lumo.Talks;

// Who says what, and how it goes on.
public sealed partial class TalkController
{
    private const string CONTEXT_TALK = "talk";
    private const string FORGROUND_TALK_TEMPLATE = "<color=blue>[{0}]</color>\n{1}";
    private const float HIDING_FOREGROUND = 0.1f;

    public void NextSentence() => SetSentence(sentenceIndex + 1);

    public void SetSentence(int index)
    {
        sentenceIndex = index;
        StartSentence();
    }

    public static SpeechBubbleDirection GetSpeechBubbleDirectionBySide(CharacterSide side) => side switch
    {
        CharacterSide.Left => SpeechBubbleDirection.Left,
        CharacterSide.Right => SpeechBubbleDirection.Right,
        CharacterSide.Self => SpeechBubbleDirection.Down,
        _ => SpeechBubbleDirection.Up,
    };

    private void StartSentence()
    {
        // Where the index has no sentence, the bubble stays as it was and no scripts run.
        if (GetSentence() is not { } sentence)
            return;
        foreach (var (id, _, character) in characterList)
        {
            character.SetSpeaking(id == sentence.speaker);
            if (id == sentence.speaker)
                character.SetToTheFirstLayer();
        }

        var speaker = GetCharacterIndex(sentence.speaker);
        // A sentence without a variant leaves the speaker with the one he has.
        if (speaker >= 0 && sentence.variant is not null)
            SetCharacterVariant(speaker, sentence.speaker, sentence.variant);

        var text = Main.LanguageManager.GetTextParticular(sentence.text, $"talk-{groupID}");
        var (direction, showsName) = GetDirection(speaker);
        // The template is itself looked up for translation, so a language may arrange name and
        // text in its own way.
        if (showsName)
            text = Main.LanguageManager.GetTextParticular(FORGROUND_TALK_TEMPLATE, CONTEXT_TALK, sentence.GetSpeakerName(Main), text);
        ui.SetSpeechBubbleText(text);
        ui.SetSpeechBubbleDirection((int)direction);
        ui.SetSpeechBubbleShowing(true);
        ui.ForceReshowSpeechBubble();
        foreach (var sound in sentence.sounds)
            Main.SoundManager.Play2D(sound);
        Unawaited.Do(() => RunScripts(sentence.startScripts ?? emptyScripts));
    }

    // Behind a picture nobody is seen, so the bubble tells who speaks.
    private (SpeechBubbleDirection Direction, bool ShowsName) GetDirection(int speaker)
    {
        // Somebody not on stage has no entry, and returning here also keeps -1 from indexing the
        // list.
        if (speaker < 0)
            return (SpeechBubbleDirection.Up, true);
        var side = characterList[speaker].Side;
        // For a speaker on the left, a foreground alpha of 0.05 gives Left without a name, and 0.5
        // gives Down with it. A side of None stays Up and nameless at any alpha.
        return side != CharacterSide.None && ui.GetForegroundAlpha() > HIDING_FOREGROUND
            ? (SpeechBubbleDirection.Down, true)
            : (GetSpeechBubbleDirectionBySide(side), false);
    }

    private void OnClick()
    {
        if (!canClick)
            return;
        if (GetSentence() is { } sentence)
            Unawaited.Do(() => RunScripts(sentence.clickScripts ?? defaultSentenceClickScripts));
        else
            NextSentence();
    }

    private void OnSkipClick()
    {
        if (GetSection() is { } section)
            Unawaited.Do(() => RunScripts(section.skipScripts ?? defaultSectionSkipScripts));
        else
            EndTalk();
    }
}

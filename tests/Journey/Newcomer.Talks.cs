using Lumo.Talks;

namespace Lumo.Journey.Tests;

// Listening, and not listening.
internal sealed partial class Newcomer
{
    private const float TIME_TO_READ = 0.5f;

    private readonly List<string> beginnings = [];

    /// <summary>The talks that nobody has begun to tell him.</summary>
    public IEnumerable<NamespaceID> UntoldTalks => Main.ResourceManager.GetAllTalkGroupsID().Where(id =>
    {
        var first = Main.LanguageManager.GetTextParticular(Main.ResourceManager.GetTalkSentence(id, 0, 0)!.text, $"talk-{id}");
        return !beginnings.Exists(text => text.Contains(first, StringComparison.Ordinal));
    });

    /// <summary>Hears somebody out, or skips what he says. It ends where he is asked something, too.</summary>
    public void Hear(bool listens)
    {
        WaitUntil("somebody who says something", CanSkipTalk);
        var talk = FindTalk()!;
        beginnings.Add(Read(talk));
        if (listens)
            Listen(talk);
        else
        {
            Note($"does not listen to \"{Read(talk)}\"");
            Click(talk.ui.skipButton);
        }
        WaitUntil("the end of the talk", () => !talk.IsTalking || Scene.HasDialog());
    }

    public void Answer(string words)
    {
        WaitUntil("a question", Scene.HasDialog);
        var question = Scene.ui.dialog.desc!.Text;
        Note($"is asked \"{question.ReplaceLineEndings(" ")}\"");
        Wait(TIME_TO_READ);
        Click(words);
        // One can lead to the next.
        WaitUntil("what follows the question", () => !Scene.HasDialog() || Scene.ui.dialog.desc.Text != question);
    }

    private void Listen(TalkController talk)
    {
        Note($"listens to \"{Read(talk)}\"");
        while (talk.IsTalking && !Scene.HasDialog())
        {
            var said = Read(talk);
            Click($"beside \"{said}\"", () => talk.ui.raycastReceiver.Object);
            WaitUntil($"what follows \"{said}\"", () => !talk.IsTalking || Scene.HasDialog() || Read(talk) != said);
        }
    }

    private bool Hears => FindTalk() is not null;
    private bool CanSkipTalk() => FindTalk() is { } talk && talk.ui.skipButton.Object.IsActive;

    private TalkController? FindTalk() =>
        game.Loop.Tree.Roots.SelectMany(static root => root.GetAllInChildren<TalkController>()).FirstOrDefault(static talk => talk.IsTalking);

    private static string Read(TalkController talk) => talk.ui.speechBubble.text.Text;
}

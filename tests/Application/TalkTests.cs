using Lumo.Platform.Widgets;
using Lumo.Scenes;
using Lumo.Talks;

namespace Lumo.Application.Tests;

/// <summary>The player reads, clicks and skips.</summary>
[Collection(nameof(RunningGame))]
public sealed class TalkTests : IDisposable
{
    private static readonly NamespaceID story = new("lumo", "starshard_tutorial");

    private readonly LevelSession session;
    private readonly TalkSentence[] sentences;

    public TalkTests(RunningGame game)
    {
        session = game.Session;
        session.Leave();
        session.Do(() => Scene.DisplayStore(null, false));
        session.Play(0.2f);
        sentences = session.Main.ResourceManager.GetTalkSection(story, 0)!.sentences;
    }

    private MainSceneController Scene => session.Main.Scene;
    private TalkController Talk => Scene.store!.talkController;
    private string Shown => Talk.ui.speechBubble.text.Text;

    public void Dispose() => session.ClosePages();

    [Fact]
    public void Clicks_lead_from_sentence_to_sentence_once_the_talk_has_begun()
    {
        var end = Start(story, 0);
        Click();
        session.PlayUntil(() => Talk.ui.skipButton.Object.IsActive);
        Assert.Contains(sentences[0].text, Shown);
        Assert.True(Talk.GetCharacter(0)!.Object.IsActive);
        Click();
        Assert.Contains(sentences[1].text, Shown);

        var second = Start(story, 1);
        Assert.True(second.IsCompleted);
        Assert.Contains(sentences[1].text, Shown);

        session.Click(Talk.ui.skipButton.Object);
        Assert.Equal((true, false), (end.IsCompleted, Talk.IsTalking));
    }

    [Fact]
    public void A_pause_lets_nobody_click_into_the_start_of_the_next_talk()
    {
        var first = sentences[0];
        sentences[0] = new TalkSentence { text = first.text, clickScripts = [TalkScript.Parse("end"), TalkScript.Parse("delay 0.3")] };
        try
        {
            Start(story, 0);
            session.PlayUntil(() => Talk.ui.skipButton.Object.IsActive);
            Click();
            Assert.False(Talk.IsTalking);
            Start(story, 0);
            session.Play(0.4f);
            Click();
            session.PlayUntil(() => Talk.ui.skipButton.Object.IsActive);
            Assert.True(Talk.IsTalking);
            session.Do(Talk.EndTalk);
        }
        finally
        {
            sentences[0] = first;
        }
    }

    [Fact]
    public void A_double_click_on_an_answer_turns_no_page()
    {
        Start(story, 0);
        session.PlayUntil(() => Talk.ui.skipButton.Object.IsActive);
        session.Do(() => Scene.ShowDialogMessage("", ""));
        session.Play(0.7f);
        var answer = Scene.ui.dialog.Object.GetAllInChildren<Button>().First().Object;
        session.Click(answer);
        session.Click(answer);
        Assert.False(Scene.HasDialog());
        Assert.Contains(sentences[0].text, Shown);
        Click();
        Assert.Contains(sentences[1].text, Shown);
        session.Do(Talk.EndTalk);
    }

    [Fact]
    public void What_is_held_up_goes_with_a_talk_that_is_skipped()
    {
        Start(story, 0);
        session.PlayUntil(() => Talk.ui.skipButton.Object.IsActive);
        var item = Talk.ui.talkItem.animator;
        Assert.True(item.GetBool("Showing"));
        session.Click(Talk.ui.skipButton.Object);
        Assert.False(item.GetBool("Showing"));
    }

    private Task Start(NamespaceID id, int section)
    {
        var task = Task.CompletedTask;
        session.Do(() => task = Talk.StartTalkAsync(id, section));
        return task;
    }

    private void Click() => session.Click(new Vector2(300, 300));
}

namespace Lumo.Journey.Tests;

/// <summary>What the newcomer does, chapter by chapter.</summary>
internal sealed class Story(Game game)
{
    private const int DAYS = 11;

    private readonly Newcomer player = new(game);

    private static MainManager Main => Newcomer.Main;
    private static MainSceneController Scene => Newcomer.Scene;

    public void Play()
    {
        StartTheGame();
        BorrowNoBed();
        FollowTheKey();
        AskAtTheCastle();
        SearchTheMausoleum();
        BoardTheShip();
        WakeTheKing();
        LookBack();
        LetFriendHurry();
    }

    private void StartTheGame()
    {
        player.WaitUntil("the title screen", () => Main is { HasScene: true } && Scene.CurrentPage == MainScenePageType.Titlescreen);
        player.Click(Main.LanguageManager.GetText("点击以开始！"));
        player.Click(Scene.titlescreen!.ui.languageDialog.dropdown!);
        player.Click("English");
        player.Click("好 · OK");
        game.IsEnglish = true;
        player.WaitUntil("the room", () => Scene.CurrentPage == MainScenePageType.Mainmenu);
        player.Write("Bo");
        player.Click("OK");
        player.WaitUntil("a name of his own", () => Main.SaveManager.GetCurrentUserName() == "Bo");
    }

    // The town: everybody is heard to the end.
    private void BorrowNoBed()
    {
        player.ExploreRoom();
        player.Click("Start adventure");
        player.Live(listens: true);
        player.ReadLetter();
        player.Live(listens: true);
        PlayDays(2, 3, listens: true);
        // The almanac is there.
        player.Hear(listens: true);
        player.Click(Scene.map!.ui.almanacButton);
        player.ReadAlmanac();
        player.EnterDay(4);
        player.GetReady(listens: true);
        player.TakeBreak(4);
        player.Live(listens: true);
        player.EnterDay(5);
        player.GetReady(listens: true);
        player.Lose();
        player.Live(listens: true);
        // The first artifact.
        player.Hear(listens: true);
        player.Click(Scene.map.ui.storeButton);
        player.Hear(listens: true);
        player.Shop(buys: false);
        PlayDays(6, DAYS, listens: true);
        player.ReadLetter();
        player.GoHome();
        player.HearMusic();
        player.SearchCellar();
        player.GoOutAgain();
    }

    // The dream: nobody is.
    private void FollowTheKey()
    {
        player.ClickOnMap(VanillaMapElementID.dreamKey);
        player.Hear(listens: true);
        player.Live(listens: false);
        PlayDays(2, 3, listens: false);
        player.Hear(listens: false);
        PlayDays(4, 5, listens: false);
        player.Hear(listens: false);
        player.GoHome();
        player.PlayInArcade();
        player.GoOutAgain();
        PlayDays(6, 7, listens: false);
        // It turns over.
        player.Hear(listens: false);
        PlayDays(8, DAYS, listens: false);
        player.ReadLetter();
        player.Hear(listens: false);
    }

    private void AskAtTheCastle()
    {
        player.Live(listens: true);
        PlayDays(2, 5, listens: true);
        // A machine that is what one likes.
        player.Hear(listens: true);
        PlayDays(6, DAYS, listens: true);
        player.ReadLetter();
        player.Hear(listens: true);
    }

    private void SearchTheMausoleum()
    {
        player.Hear(listens: false);
        player.Live(listens: false);
        PlayDays(2, DAYS, listens: false);
        player.ReadLetter();
        player.Hear(listens: false);
    }

    private void BoardTheShip()
    {
        player.Hear(listens: true);
        player.Live(listens: true);
        PlayDays(2, DAYS, listens: true);
        player.ReadLetter();
        player.Hear(listens: true);
    }

    private void WakeTheKing()
    {
        player.Hear(listens: true);
        player.Live(listens: true);
        PlayDays(2, DAYS, listens: true);
        player.ReadLetter();
        player.Hear(listens: true);
        player.Answer("OK");
    }

    private void LookBack()
    {
        player.Travel();
        player.Click(Scene.map!.ui.almanacButton);
        player.ReadAlmanac();
        player.GoHome();
        player.HearMusic();
        player.SearchCellar();
        player.PlayInArcade();
        // The machines pay.
        player.Click(Scene.mainmenu!.ui.storeButton);
        player.Shop(buys: true);
        Assert.Equal([], player.UntoldTalks);
        // What is still closed has to be found, or takes a feat.
        Assert.Equal([], Main.ResourceManager.GetAllUnlockConditions().Where(static id => !Main.SaveManager.IsUnlocked(id)
            && !id.Path.StartsWith("achievement.", StringComparison.Ordinal) && !id.Path.StartsWith("artifact.", StringComparison.Ordinal)));
    }

    // He hears nobody out, takes no lesson and buys nothing, and comes as far.
    private void LetFriendHurry()
    {
        player.GiveTo("Cy");
        player.Click("Start adventure");
        player.Live(listens: false);
        player.ReadLetter();
        player.Live(listens: false);
        PlayDays(2, 3, listens: false);
        player.Hear(listens: false);
        PlayDays(4, 5, listens: false);
        player.Hear(listens: false);
        PlayDays(6, DAYS, listens: false);
        player.ReadLetter();
        player.ClickOnMap(VanillaMapElementID.dreamKey);
        player.Hear(listens: false);
        player.Live(listens: false);
    }

    private void PlayDays(int first, int last, bool listens)
    {
        for (var day = first; day <= last; day++)
        {
            player.EnterDay(day);
            player.Live(listens);
        }
    }
}

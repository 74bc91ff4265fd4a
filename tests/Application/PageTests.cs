using System.Diagnostics;
using System.Globalization;
using Lumo.Almanac;
using Lumo.Logic.Input;
using Lumo.Logic.Saves;
using Lumo.Maps;
using Lumo.Metas;
using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Scenes;
using Lumo.View.Almanac;
using Lumo.View.Arcade;
using Lumo.View.Archives;
using Lumo.View.Maps;
using Lumo.View.Store;

namespace Lumo.Application.Tests;

/// <summary>The pages of the main scene, with somebody who has finished the first chapter.</summary>
[Collection(nameof(RunningGame))]
public sealed class PageTests : IDisposable
{
    private readonly LevelSession session;

    public PageTests(RunningGame game)
    {
        session = game.Session;
        session.Leave();
        foreach (var stage in session.Main.ResourceManager.GetMapMeta(VanillaMapID.halloween)!.stages)
            session.Main.SaveManager.Unlock(new NamespaceID(stage.stage.SpaceName, $"level.{stage.stage.Path}"));
        session.Main.SaveManager.Unlock(new NamespaceID("lumo", "level.prologue"));
    }

    private MainSceneController Scene => session.Main.Scene;

    public void Dispose() => session.ClosePages();

    [Fact]
    public void A_stone_on_the_map_leads_into_its_stage()
    {
        session.Do(() => Scene.DisplayMap(VanillaMapID.halloween));
        session.PlayUntil(() => Scene.map!.Object.GetInChildren<MapModel>() is not null);
        SkipTalks();
        session.Play(0.2f);

        session.Click(Scene.map!.Object.GetInChildren<MapModel>()!.GetMapButton(10)!.Object);
        session.PlayUntil(() => session.HasController && session.Controller.HasEngine());

        Assert.Equal(new NamespaceID("lumo", "halloween_11"), session.Level.StageID);
        Assert.False(Scene.map.Object.IsActive);
        session.Main.LevelManager.RemoveLevelState(session.Level.StageID);
        session.Leave();
    }

    [Fact]
    public void A_map_is_seen_closely_and_pulled_but_not_entered_where_it_is_locked()
    {
        session.Do(() => Scene.DisplayMap(VanillaMapID.castle));
        Assert.Equal(1, Scene.portal.Object.Find("light")!.Get<Image>()!.Color.A);
        session.PlayUntil(() => Scene.map!.Object.GetInChildren<MapModel>() is not null);
        SkipTalks();
        // The light of the portal lies over it at first.
        session.Play(2.5f);
        var (camera, input) = (Scene.map!.mapCamera, session.Main.InputManager.Devices);
        var size = camera.OrthographicSize;
        input.MoveMouse(new(300, 300));
        input.TurnWheel(new(0, 3));
        session.Play(0.3f);
        Assert.True(camera.OrthographicSize < size);

        var place = camera.Object.Position;
        input.PressButton(MouseButtons.RIGHT);
        session.Step();
        input.MoveMouse(new(500, 400));
        session.Play(0.3f);
        input.ReleaseButton(MouseButtons.RIGHT);
        Assert.NotEqual(place, camera.Object.Position);
        Assert.False(Scene.map.Object.GetInChildren<MapModel>()!.GetMapButton(7)!.IsInteractable);
    }

    [Fact]
    public void The_key_of_the_first_chapter_opens_the_second()
    {
        session.Do(() => Scene.DisplayMap(VanillaMapID.halloween));
        session.Play(3);

        var key = Scene.map!.Object.GetAllInChildren<MapElement>().Single();
        // Neither a finger that moves the map by it takes it, nor one that rests there while another zooms.
        var input = session.Main.InputManager.Devices;
        Vector2 place = Scene.map.mapCamera.WorldToScreenPoint(key.Object.Position), aside = new(60, 0);
        input.PressTouch(0, place);
        session.Step();
        input.MoveTouch(0, place + aside);
        session.Step();
        input.ReleaseTouch(0, place + aside);
        session.Play(3);
        place = Scene.map.mapCamera.WorldToScreenPoint(key.Object.Position);
        input.PressTouch(0, place);
        input.PressTouch(1, place - 3 * aside);
        session.Step();
        input.ReleaseTouch(1, place - 3 * aside);
        session.Step();
        input.ReleaseTouch(0, place);
        session.Play(3);
        Assert.Equal((MainScenePageType.Map, false), (Scene.CurrentPage, session.HasController));

        session.Click(key.Object);
        session.PlayUntil(() => session.HasController && session.Controller.HasEngine());

        Assert.Equal(VanillaStageID.dream1, session.Level.StageID);
        // The sky still covers everything for a while.
        session.PlayUntil(() => !Scene.chapterTransition.Object.IsActive);
        session.Play(3);
        session.Leave();
    }

    [Fact]
    public void Whoever_leaves_during_the_closing_titles_sees_the_end_again()
    {
        var saves = session.Main.SaveManager;
        saves.Unlock(VanillaUnlockID.GetStage("palace_11"));
        session.Do(() => Scene.DisplayMap(VanillaMapID.palace));
        session.PlayUntil(() => Scene.chapterTransition.Object.IsActive);
        Assert.Equal((VanillaMapID.palace, false), (saves.GetLastMapID(), saves.IsUnlocked(VanillaUnlockID.palaceFinal)));

        session.PlayUntil(Scene.HasDialog);
        Assert.Equal((VanillaMapID.ombrevale, true), (saves.GetLastMapID(), saves.IsUnlocked(VanillaUnlockID.palaceFinal)));
        session.Play(0.7f);
        session.Press(KeyCode.Return);
        session.PlayUntil(() => !Scene.HasDialog());
    }

    [Fact]
    public void The_statistics_tell_the_days_of_one_place_apart()
    {
        var names = new[] { "castle_1", "castle_2" }.Select(
            name => session.Main.ResourceManager.GetStatEntryName(new NamespaceID("lumo", name), Metas.StatCategoryType.Stage));
        Assert.Equal(2, names.Distinct().Count());
    }

    [Fact]
    public void The_almanac_tells_of_a_machine()
    {
        session.Do(() => Scene.DisplayAlmanac(null));
        session.Do(Scene.almanac!.ViewContraptions);
        session.Step();

        var page = Scene.almanac.ui.standaloneContraptions;
        Assert.NotEmpty(page.nameText.Text);
        Assert.NotEmpty(page.descriptionText.Text);
        Assert.NotNull(page.entryModel.Object.GetInChildren<View.Models.Model>());
        var followed = string.Empty;
        page.OnDescriptionLinkClick += link => followed = link;
        session.Do(() => page.descriptionText.Text = $"<link=\"[contraptions]obsidian\">{new string('字', 20)}</link>");
        session.Step();
        session.Click(page.descriptionText.Object);
        Assert.Equal(("[contraptions]obsidian", "黑曜石"), (followed, page.nameText.Text));
        session.Click(page.returnButton.Object);
        Assert.True(Scene.almanac.ui.indexUI.Object.IsActive);
    }

    [Fact]
    public void A_finger_pins_what_a_badge_means_until_it_touches_something_else()
    {
        session.Do(() => Scene.DisplayAlmanac(null));
        session.Do(Scene.almanac!.ViewContraptions);
        session.Step();
        var page = Scene.almanac.ui.standaloneContraptions;
        // From the first touch on, the player is somebody with fingers.
        session.Tap(page.nameText.Object);

        session.Tap(page.Object.GetInChildren<AlmanacTagIcon>()!.Object);
        Assert.True(Scene.ui.tooltip.Object.IsActive);
        session.Tap(page.nameText.Object);
        Assert.False(Scene.ui.tooltip.Object.IsActive);
    }

    [Fact]
    public void Nobody_reads_of_whom_he_has_not_met()
    {
        var (met, stranger) = (VanillaEnemyID.zombie, VanillaEnemyID.mummy);
        session.Main.SaveManager.SetStat(VanillaStats.CATEGORY_ENEMY_NEUTRALIZE, met, 1);
        session.Main.SaveManager.SetStat(VanillaStats.CATEGORY_ENEMY_NEUTRALIZE, stranger, 0);
        session.Do(() => Scene.DisplayAlmanac(null));
        var names = new[] { met, stranger }.Select(enemy =>
        {
            session.Do(() => Scene.DisplayEnemyAlmanac(enemy));
            return Scene.almanac!.ui.enemies.nameText.Text;
        });
        Assert.Equal(["僵尸", "？？？"], names);
    }

    [Theory]
    [InlineData("contraptions")]
    [InlineData("enemies")]
    public void The_almanac_knows_all_its_numbers(string category)
    {
        var replacer = new DescriptionPropReplacer(session.Main);
        var texts = session.Main.ResourceManager.GetAlmanacMetaEntries(category).Select(
            entry => replacer.Replace(entry.properties, new AlmanacVariableContext(session.Main, EngineDefinitionTypes.ENTITY, entry.id, entry)));
        Assert.DoesNotContain(texts, static text => text.Contains("<var") || text.Contains("[ERR"));
    }

    [Theory]
    [InlineData("<var", " ", 4000, ""), InlineData("<var ", "a", 100_000, "/>"), InlineData("", "<ref=a>", 20_000, "")]
    public void No_text_of_a_language_pack_holds_the_almanac_up(string head, string part, int count, string tail)
    {
        var text = head + string.Concat(Enumerable.Repeat(part, count)) + tail;
        var entry = session.Main.ResourceManager.GetAlmanacMetaEntries("enemies")[0];
        var context = new AlmanacVariableContext(session.Main, EngineDefinitionTypes.ENTITY, entry.id, entry);
        var clock = Stopwatch.StartNew();
        Assert.Equal(text, Scene.almanac!.ReplaceHyperlinkReferences(new DescriptionPropReplacer(session.Main).Replace(text, context)));
        Assert.InRange(clock.ElapsedMilliseconds, 0, 5000);
    }

    [Fact]
    public void Texts_of_the_almanac_lead_to_what_is_there() => Assert.Equal(
        "<color=blue><u><link=[maps]dream>a</link></u></color>, b, <ref=dream>c</ref>",
        Scene.almanac!.ReplaceHyperlinkReferences("<ref=[maps]dream>a</ref>, <REF=[enemies]nobody>b</REF>, <ref=dream>c</ref>"));

    [Fact]
    public void Things_are_sold_for_money_and_then_gone()
    {
        IGlobalSaveData saves = session.Main.SaveManager;
        saves.SetMoney(1);
        session.Do(() => Scene.DisplayStore(null, false));
        session.Play(0.5f);
        var item = Scene.store!.ui.products.getElements<StoreProductItem>().First(item => item!.root.Active && item.button.Interactable)!;
        var price = item.priceText.Text;
        session.Click(item.button.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        Answer("确认");
        Assert.Equal(1, saves.GetMoney());
        saves.SetMoney(10_000);

        session.Click(item.button.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        Answer("是");

        Assert.Equal(10_000 - int.Parse(price, NumberStyles.AllowThousands, CultureInfo.CurrentCulture), saves.GetMoney());
        Assert.NotEqual((price, true), (item.priceText.Text, item.button.Interactable));
        // Others count on the slots that every player has.
        session.Main.SaveManager.Relock(new NamespaceID("lumo", "blueprint_slot.1"));
    }

    [Fact]
    public void The_archive_finds_talks_by_name_and_tells_them_again()
    {
        session.Do(() => Scene.DisplayArchive(null));
        var ui = Scene.archive!.ui;
        var name = ui.indexUI.talksList.getElement<ArchiveTalkItem>(0)!.nameText.Text;

        ui.indexUI.searchInputField.Text = name;
        ui.indexUI.searchInputField.OnDeselect!();
        Assert.Equal([name], ui.indexUI.talksList.getElements<ArchiveTalkItem>().Where(static talk => talk!.Object.IsActive).Select(static talk => talk!.nameText.Text));
        session.Step();
        session.Click(ui.indexUI.talksList.getElement(0)!);
        Assert.Equal(name, ui.details.nameText.Text);

        session.Click(ui.details.playButton.Object);
        session.PlayUntil(() => Scene.archive.simulationTalk.ui.skipButton.Object.IsActive);
        Assert.NotEmpty(Scene.archive.simulationTalk.ui.speechBubble.text.Text);
        // The question comes even to those who skip.
        session.Click(Scene.archive.simulationTalk.ui.skipButton.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        Answer("否");
        session.Click(Scene.archive.simulationTalk.ui.skipButton.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        Answer("否");
        Assert.True(ui.details.Object.IsActive);
    }

    [Fact]
    public void A_talk_that_was_left_in_the_middle_holds_no_other_up()
    {
        session.Do(() => Scene.DisplayArchive(null));
        var talk = Scene.archive!.simulationTalk;
        foreach (var name in new[] { "halloween_1", "starshard_tutorial" })
        {
            var id = new NamespaceID("lumo", name);
            session.Do(() => Scene.archive.PlayTalk(id));
            session.PlayUntil(() => talk.ui.skipButton.Object.IsActive);
            Assert.Contains(session.Main.ResourceManager.GetTalkSentence(id, 0, 0)!.text, talk.ui.speechBubble.text.Text);
        }
        session.Click(talk.ui.skipButton.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        Answer("否");
    }

    [Fact]
    public void The_arcade_hides_what_is_locked_behind_a_lock()
    {
        session.Do(() => Scene.DisplayArcade(null));
        session.Do(() => Scene.DisplayArcadeMinigames());
        var items = Scene.arcade!.ui.minigamePage.itemList.getElements<ArcadeItem>().Where(item => item!.rootObject.Active).ToArray();
        Assert.NotEmpty(items);
        Assert.All(items, item => Assert.NotEqual(item!.button.Interactable, item.lockedIcon.Object.Active));
    }

    [Fact]
    public void The_music_room_plays_what_is_chosen()
    {
        session.Do(() => Scene.DisplayMusicRoom(null));
        session.Play(0.2f);
        var (ui, musics) = (Scene.musicRoom!.ui, session.Main.MusicManager);
        session.Click(ui.itemList.getElement(1)!);
        session.Click(ui.playButton.Object);
        Assert.Equal(ui.nameText.Text, session.Main.ResourceManager.GetMusicName(musics.GetCurrentMusicID()));
        session.Click(ui.mainTrackButton.Object);
        session.Play(1);
        Assert.Equal(1, musics.GetTrackWeight());
        session.Click(ui.pauseButton.Object);
        Assert.True(musics.IsPaused);
        session.Click(ui.returnButton.Object);
        Assert.Null(musics.GetCurrentMusicID());
    }

    [Fact]
    public void A_letter_leads_from_the_first_night_into_the_next()
    {
        var cleared = new NamespaceID("lumo", "level.prologue");
        session.Main.SaveManager.Relock(cleared);
        session.Enter(VanillaStageID.prologue);
        session.Do(() => session.Controller.StartExitLevelTransition(0));
        session.PlayUntil(() => Scene.CurrentPage == MainScenePageType.Note);
        session.Main.SaveManager.Unlock(cleared);
        session.Play(1);
        Assert.NotEmpty(Scene.note!.ui.noteText.Text);

        session.Click(Scene.note.ui.button.Button.Object);
        session.PlayUntil(() => session.HasController && session.Controller.HasEngine());
        Assert.Equal(VanillaStageID.halloween1, session.Level.StageID);
        session.PlayUntil(() => !Scene.chapterTransition.Object.IsActive);
        session.Play(3);
        session.Leave();
    }

    [Fact]
    public void A_talk_that_is_told_again_changes_nothing()
    {
        var valley = new NamespaceID("lumo", "entered_ombrevale");
        session.Main.SaveManager.Relock(valley);
        session.Do(() => Scene.DisplayArchive(null));
        var archive = Scene.archive!;
        session.Do(() => archive.PlayTalk(new NamespaceID("lumo", "dream_final")));
        session.PlayUntil(() => archive.simulationTalk.ui.skipButton.Object.IsActive);
        session.Click(archive.simulationTalk.ui.skipButton.Object);
        session.PlayUntil(Scene.ui.HasDialog);
        Answer("否");
        Assert.False(session.Main.SaveManager.IsUnlocked(valley));
        Assert.Equal(MainScenePageType.Archive, Scene.CurrentPage);
    }

    // Or whoever wants the options would skip the talk.
    [Fact]
    public void A_map_puts_its_buttons_away_while_somebody_talks()
    {
        session.Do(() => Scene.DisplayMap(VanillaMapID.halloween));
        session.Play(0.2f);
        var map = Scene.map!;
        Assert.True(map.ui.settingButton.Object.IsActive);
        session.Do(() => map.talkController.StartTalk(new NamespaceID("lumo", "halloween_1"), 0));
        session.Step();
        Assert.False(map.ui.settingButton.Object.IsActive);
        session.Do(map.talkController.EndTalk);
    }

    [Fact]
    public void A_double_click_that_leaves_a_page_opens_nothing_behind_it()
    {
        session.Do(() => Scene.DisplayArcade(Scene.DisplayMainmenu));
        session.Play(0.2f);
        var back = Scene.arcade!.ui.indexUI.returnButton.Object;
        session.Click(back);
        session.Click(back);
        Assert.False(Scene.mainmenu!.ui.userManageDialog.Object.IsActive);
    }

    [Fact]
    public void Escape_leads_back_one_step_at_a_time()
    {
        var hasLeft = false;
        session.Do(() => Scene.DisplayArcade(() => hasLeft = true));
        session.Do(Scene.DisplayArcadeMinigames);
        session.Play(0.2f);
        session.Press(KeyCode.Escape);
        Assert.True(Scene.arcade!.ui.indexUI.Object.IsActive);
        Assert.False(hasLeft);
        session.Press(KeyCode.Escape);
        Assert.True(hasLeft);

        var answers = new List<bool>();
        foreach (var key in new[] { KeyCode.Escape, KeyCode.Return })
        {
            session.Do(() => Scene.ShowDialogSelect("?", "?", answers.Add));
            session.Play(0.4f);
            session.Press(key);
        }
        Assert.Equal([false, true], answers);
    }

    private void Answer(string text)
    {
        session.Play(0.7f);
        session.Click(Scene.ui.dialog.Object.GetAllInChildren<Label>().First(label => label.Text == text).Object.GetInParents<Button>()!.Object);
        session.PlayUntil(() => !Scene.ui.HasDialog());
    }

    private void SkipTalks()
    {
        session.Play(0.2f);
        while (Scene.map!.talkController.IsTalking)
        {
            session.PlayUntil(() => Scene.map.talkController.ui.skipButton.Object.IsActive || !Scene.map.talkController.IsTalking);
            if (Scene.map.talkController.IsTalking)
                session.Click(Scene.map.talkController.ui.skipButton.Object);
            session.Play(0.2f);
        }
    }
}

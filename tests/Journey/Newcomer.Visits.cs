using Lumo.Logic.Identifiers;
using Lumo.View.Almanac;
using Lumo.View.Arcade;
using Lumo.View.Archives;
using Lumo.View.Blueprints;
using Lumo.View.Lists;
using Lumo.View.MusicRoom;
using Lumo.View.Store;

namespace Lumo.Journey.Tests;

// Curious as he is, he looks at everything in the rooms that open.
internal sealed partial class Newcomer
{
    /// <summary>Opens whatever he can in the room that the game begins in.</summary>
    public void ExploreRoom()
    {
        var room = Scene.mainmenu!.ui;
        Click(room.helpButton);
        WaitUntil("the manual", () => Scene.note!.Object.IsActive);
        Click(Scene.note!.ui.button.Button);
        Click(room.optionsButton);
        Click(room.OptionsDialog.Main.moreOptionsButton!.Button);
        Click("Key bindings");
        Click(Scene.keybinding.ui.backButton);
        Click("Credits");
        Click(Scene.credits.ui.backButton);
        Click(room.OptionsDialog.MoreOptions.moreBackButton!.Button);
        Press(KeyCode.Escape, room.OptionsDialog.Main.backButton!.Button);
        Click(room.userManageButton);
        Click(room.userManageDialog.backButton!);
        Click(room.quitButton);
        Answer("No");
    }

    /// <summary>Lets somebody else play, who has just got the game as well.</summary>
    public void GiveTo(string friend)
    {
        var room = Scene.mainmenu!.ui;
        Click(room.userManageButton);
        Click(room.userManageDialog.userList!.createNewUserButton!);
        Write(friend);
        Click("OK");
        Click(friend);
        Click(room.userManageDialog.switchButton!);
        WaitUntil("a room of his own", () => Main.SaveManager.GetCurrentUserName() == friend && room.userNameText.Text == friend);
        beginnings.Clear();
        days.Clear();
    }

    /// <summary>Reads all pages of the almanac, from wherever it was opened.</summary>
    public void ReadAlmanac()
    {
        var book = Scene.almanac!.ui;
        WaitUntil("the almanac", () => book.indexUI.Object.IsActive);
        Click(book.indexUI.viewContraptionButton);
        var names = new HashSet<string>();
        var cards = (BlueprintDisplayerStandalone)book.standaloneContraptions.blueprintDisplayer;
        for (var i = 0; cards.GetItem(i) is { } card; i++)
        {
            if (i > 0 && i % cards.maxCountPerPage == 0)
                Click(cards.nextPageButton!);
            if (card.rootObj!.Active && !names.Add(ReadEntry(book.standaloneContraptions, card.Object)))
                throw GetStuck("reads the same about two contraptions");
        }
        Click(book.standaloneContraptions.returnButton);
        if (Strangers.ToArray() is { Length: > 0 } strangers)
            throw GetStuck($"reads of enemies that he has not met: {string.Join<NamespaceID>(", ", strangers)}");
        Click(book.indexUI.viewEnemyButton);
        ReadEntries(book.enemies, book.enemies.entryList);
        Press(KeyCode.Escape, book.enemies.returnButton);
        if (book.indexUI.artifactRegion.IsActive)
        {
            Click(book.indexUI.viewArtifactButton);
            ReadEntries(book.artifacts, book.artifacts.entryList);
            Press(KeyCode.Escape, book.artifacts.returnButton);
        }
        Click(book.indexUI.viewMiscButton);
        foreach (var group in book.miscs.groupList.getElements<AlmanacEntryGroupUI>())
            ReadEntries(book.miscs, group!.entryList);
        Click(book.miscs.returnButton);
        Click(book.indexUI.returnButton);
        WaitUntil("the end of the almanac", () => !Scene.almanac.Object.IsActive);
    }

    /// <summary>Asks for everything in the shop.</summary>
    /// <param name="buys">Whether he takes what he can pay for.</param>
    public void Shop(bool buys)
    {
        var shop = Scene.store!.ui;
        WaitUntil("the shop", () => shop.storeUIRoot.IsActive && !Hears);
        foreach (var product in shop.products.getElements<StoreProductItem>().Where(static product => product!.root.Active))
        {
            // Some have more of it.
            for (var last = string.Empty; product!.button.Interactable && product.iconText.Text != last;)
            {
                last = product.iconText.Text;
                Click($"\"{last}\"", () => product.button.Object);
                WaitUntil("a price", Scene.HasDialog);
                Answer(Sees("Yes") ? buys ? "Yes" : "No" : "OK");
            }
        }
        Click(shop.returnButton);
        WaitUntil("the end of the shop", () => !Scene.store.Object.IsActive);
    }

    /// <summary>Leaves the map for the room that the game begins in.</summary>
    public void GoHome()
    {
        Click(Scene.map!.ui.backButton);
        WaitUntil("the room", () => Scene.mainmenu!.Object.IsActive);
    }

    public void GoOutAgain()
    {
        Click(Scene.mainmenu!.ui.adventureButton);
        WaitUntil("the map", () => Map is not null);
    }

    /// <summary>Puts on each record.</summary>
    public void HearMusic()
    {
        Click(Scene.mainmenu!.ui.musicRoomButton);
        var room = Scene.musicRoom!.ui;
        foreach (var record in room.itemList.getElements<MusicRoomListItem>())
        {
            Click($"\"{record!.nameText.Text}\"", () => record.toggle.Object);
            Click(room.playButton);
            WaitUntil("music", () => Main.MusicManager.GetCurrentMusicID() is { } music && Main.ResourceManager.GetMusicName(music) == room.nameText.Text);
        }
        Click(room.returnButton);
    }

    /// <summary>Plays on every machine that lets him, and has not been beaten yet.</summary>
    public void PlayInArcade()
    {
        Click(Scene.mainmenu!.ui.arcadeButton);
        var arcade = Scene.arcade!.ui;
        Click(arcade.indexUI.minigameItem.button);
        PlayMachines(arcade.minigamePage);
        Press(KeyCode.Escape, arcade.minigamePage.returnButton);
        Click(arcade.indexUI.puzzleItem.button);
        PlayMachines(arcade.puzzlePage);
        Click(arcade.puzzlePage.returnButton);
        Click(arcade.indexUI.returnButton);
        WaitUntil("the room", () => Scene.mainmenu.Object.IsActive);
    }

    /// <summary>Looks at what hangs in the cellar, and hears a talk once more.</summary>
    public void SearchCellar()
    {
        var room = Scene.mainmenu!.ui;
        Click(room.moreMenuButton);
        Click(room.statsButton);
        Click(room.stats.backButton);
        Click(room.achievementButton);
        Click(room.achievements.backButton);
        Click(room.addonsButton);
        Click(Scene.addons!.ui.languagePackButton);
        Click(Scene.addons.languagePacks.ui.returnButton);
        Click(Scene.addons.ui.returnButton);
        Click(room.archiveButton);
        var archive = Scene.archive!.ui;
        var untold = UntoldTalks.Select(static id => Main.ResourceManager.GetTalkGroup(id)!.archive.name!)
            .Select(static name => Main.LanguageManager.GetTextParticular(name, LogicStrings.CONTEXT_ARCHIVE)).ToHashSet();
        foreach (var talk in archive.indexUI.talksList.getElements<ArchiveTalkItem>())
        {
            if (untold.Contains(talk!.nameText.Text))
                throw GetStuck($"reads \"{talk.nameText.Text}\", which nobody has told him");
            Click($"\"{talk.nameText.Text}\"", () => talk.button.Object);
            WaitUntil("what was said", () => archive.details.Object.IsActive && archive.details.sectionList.Count > 0);
            Click(archive.details.returnButton);
        }
        Click("the first talk", () => archive.indexUI.talksList.getElement<ArchiveTalkItem>(0)!.button.Object);
        Click(archive.details.playButton);
        Hear(listens: true);
        while (Hears)
        {
            Answer("No");
            Hear(listens: true);
        }
        Answer("No");
        Press(KeyCode.Escape, archive.details.returnButton);
        Press(KeyCode.Escape, archive.indexUI.returnButton);
        Click(room.backToMenuButton);
    }

    private void PlayMachines(ArcadeItemsPage page)
    {
        for (var i = 0; i < page.itemList.Count; i++)
        {
            var number = i;
            var machine = page.itemList.getElement<ArcadeItem>(number)!;
            if (!machine.rootObject.Active || !machine.button.Interactable || machine.clearSprite.Sprite is not null)
                continue;
            Click($"\"{machine.nameText.Text}\"", () => page.itemList.getElement<ArcadeItem>(number)!.button.Object);
            Live(listens: false);
            WaitUntil("the arcade", () => page.Object.IsActive);
        }
    }

    private void ReadEntries(BookAlmanacPage page, ElementList entries)
    {
        foreach (var entry in entries.getElements<AlmanacEntry>().Where(static entry => entry!.rootObject.Active))
            ReadEntry(page, entry!.button.Object);
    }

    private string ReadEntry(BookAlmanacPage page, SceneObject entry)
    {
        Click("an entry of the almanac", () => entry);
        if (page.nameText.Text.Length == 0 || page.descriptionText.Text.Length == 0)
            throw GetStuck("reads nothing about an entry of the almanac");
        return page.nameText.Text;
    }
}

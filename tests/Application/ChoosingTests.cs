using Lumo.Logic.Blueprints;
using Lumo.Logic.Input;
using Lumo.Logic.Options;
using Lumo.View.Choosing;

namespace Lumo.Application.Tests;

/// <summary>What the player takes into a day, and whom he meets there.</summary>
[Collection(nameof(RunningGame))]
public sealed class ChoosingTests : IDisposable
{
    // The card that imitates others comes with this day.
    private static readonly NamespaceID imitation = new("lumo", "level.castle_5");

    private readonly LevelSession session;

    public ChoosingTests(RunningGame game)
    {
        session = game.Session;
        session.ClearMap(VanillaMapID.halloween);
        session.Main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(VanillaStageID.prologue));
        session.Main.SaveManager.Unlock(imitation);
        session.Do(() => Global.Options.SetBlueprintChooseWarningsDisabled(true));
        Enter();
    }

    private LevelController Controller => session.Controller;
    private LevelUIBlueprintChoose Choosing => Controller.ui!.BlueprintChoose;

    public void Dispose()
    {
        session.Do(() => Global.Options.SetBlueprintChooseWarningsDisabled(false));
        session.Main.SaveManager.Relock(imitation);
        session.Leave();
        session.ClosePages();
    }

    [Fact]
    public void What_is_chosen_comes_into_the_battle_and_can_be_chosen_again()
    {
        var panel = Choosing.blueprintChoosePanel!;
        // The second time does nothing.
        session.Click(panel.GetItem(0)!.Object);
        session.Play(1);
        session.Click(panel.GetItem(0)!.Object);
        session.Click(panel.GetCommandBlockBlueprintItem()!.Object);
        session.Click(Choosing.GetCommandBlockChooseItem(1)!.Object);
        session.Click(Choosing.GetArtifactSlotAt(0)!.Object);
        session.Click(Choosing.GetArtifactSelectItem(0)!.Object);
        session.Click(panel.startButton!.Object);
        session.PlayUntil(Controller.IsGameStarted);

        var taken = GetTaken();
        Assert.Equal([false, true], session.Level.GetAllSeedPacks().OfType<SeedPack>().Select(static pack => pack.IsCommandBlock()));
        Assert.Single(session.Level.GetArtifacts().OfType<Logic.Artifacts.Artifact>());

        session.Leave();
        Enter();
        Assert.Equal(0, Choosing.GetChosenBlueprintCount());
        session.Click(Choosing.blueprintChoosePanel!.repickButton!.Object);
        session.Play(1);
        session.Click(Choosing.blueprintChoosePanel.startButton!.Object);
        session.PlayUntil(Controller.IsGameStarted);
        Assert.Equal(taken, GetTaken());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_thinks_better_of_it_has_all_cards_back(bool byRightClick)
    {
        var panel = Choosing.blueprintChoosePanel!;
        for (var card = 0; card < 2; card++)
            session.Click(panel.GetItem(card)!.Object);
        session.Play(1);
        Assert.Equal(2, Choosing.GetChosenBlueprintCount());

        if (byRightClick)
            session.Click(new Vector2(900, 300), MouseButtons.RIGHT);
        else
            session.Click(panel.cancelButton!.Object);
        session.Play(1);

        Assert.Equal(0, Choosing.GetChosenBlueprintCount());
    }

    [Fact]
    public void Whoever_waits_in_the_street_can_be_looked_up()
    {
        var stranger = session.Level.FindFirstEntity(static entity => entity.IsPreviewEnemy())!;

        session.Click(session.OnScreen(stranger.GetCenter()));

        Assert.True(session.Main.Scene.almanac!.ui.enemies.Object.IsActive);
    }

    private void Enter()
    {
        session.Enter(new NamespaceID("lumo", "halloween_1"), VanillaAreaID.halloween);
        session.PlayUntil(() => Controller.ChooseBlueprintsInteractable);
        // The panel glides into the screen.
        session.Play(3);
    }

    private string[] GetTaken() =>
    [
        .. session.Level.GetAllSeedPacks().OfType<SeedPack>().Select(static pack => $"{pack.GetDefinitionID()} {pack.IsCommandBlock()}"),
        .. session.Level.GetArtifacts().OfType<Logic.Artifacts.Artifact>().Select(static artifact => artifact.Definition.GetID().ToString()),
    ];
}

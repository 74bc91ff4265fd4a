using Lumo.Engine.Callbacks;
using Lumo.Logic.Callbacks;
using Lumo.Logic.Input;
using Lumo.Logic.Levels.Components;
using Lumo.Logic.Options;
using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Vanilla.Levels;
using Lumo.Vanilla.Pickups;
using Lumo.View.Blueprints;
using Lumo.View.Entities;
using Lumo.View.Levels;

namespace Lumo.Application.Tests;

/// <summary>What the screen of a battle tells its player, and what its keys and buttons do for him.</summary>
[Collection(nameof(RunningGame))]
public sealed class ScreenTests : IDisposable
{
    private const int MOST_FRAMES = 240;

    private static readonly Dictionary<string, (Action<LevelSession> Happens, Func<LevelSession, bool> IsSeen)> moments = new()
    {
        ["energy is counted"] = (Do(static level => level.SetEnergy(123)), static session => Screen(session).energyPanel!.energyText!.Text == "123"),
        ["starshards are counted"] = (
            Do(static level => level.SetStarshardCount(2)),
            static session => Screen(session).starshardPanel!.pointsList!.getElements<StarshardPanelPoint>().Where(static point => point!.Object.IsActive)
                .Select(static point => point!.highlightObject!.Active).SequenceEqual([true, true, false, false])),
        ["a card that was used is dark and fills up again"] = (
            static session => session.Plant(0, 1, 2),
            static session => Card(session) is { disabledObject.Active: true, rechargeImage.FillAmount: > 0.5f and < 0.99f }),
        ["a card that costs too much is dark"] = (Do(static level => level.SetEnergy(0)), static session => Card(session).disabledObject!.Active),
        ["waves fill the bar"] = (
            Do(static level => level.CurrentWave = level.GetTotalWaveCount()), static session => Screen(session).progressBar!.slider!.Value > 0.2f),
        ["a boss has a bar that he empties"] = (
            Do(static level =>
            {
                var boss = level.Spawn(VanillaBossID.frankenstein, level.GetEntityGridPosition(7, 2), null)!;
                boss.Health = boss.GetMaxHealth() / 2;
                level.SetProgressBarToBoss(VanillaProgressBarID.frankenstein);
                level.LevelProgressVisible = true;
            }),
            static session => Screen(session).bossProgressBar is { Object.IsActive: true, slider.Value: > 0.3f and < 0.6f }),
        ["a huge wave is announced"] = (
            Do(static level => level.Triggers.RunCallback(LogicLevelCallbacks.POST_HUGE_WAVE_APPROACH, new(level))),
            static session => Screen(session).Object.Find("huge")!.IsActive),
        ["health is seen of whoever was hurt"] = (
            Do(static level => level.Spawn(VanillaEnemyID.zombie, level.GetEntityGridPosition(7, 2), null)!.Health -= 50),
            static session => session.Controller.Object.GetInChildren<HPBar>() is { barImage.FillAmount: > 0.5f and < 1 }),
        ["advice is read and goes"] = (
            static session =>
            {
                session.Do(() => session.Level.ShowAdvice("", "再想想", 0, 30));
                session.Step();
                Assert.Equal((true, "再想想"), (Screen(session).adviceObject!.Active, Screen(session).adviceText!.Text));
            },
            static session => Screen(session) is { adviceObject.Active: false, adviceText.Text: "再想想" }),
        ["a card has a name"] = (
            static session => session.Point(Card(session).Object),
            static session => session.Main.Scene.ui.tooltip is { Object.IsActive: true, nameText.Text.Length: > 0 }),
        ["one sweep gathers all"] = (
            static session =>
            {
                session.Do(() =>
                {
                    for (var column = 3; column < 6; column++)
                        session.Level.Spawn(VanillaPickupID.redstone, session.Level.GetEntityGridPosition(column, 2), null);
                });
                session.Play(1);
                var input = session.Main.InputManager.Devices;
                input.MoveMouse(session.OnScreen(session.Level.GetEntityGridPosition(2, 2)));
                session.Step();
                input.PressButton(MouseButtons.LEFT);
                for (var column = 2; column < 7; column++)
                {
                    input.MoveMouse(session.OnScreen(session.Level.GetEntityGridPosition(column, 2)));
                    session.Play(0.1f);
                }
                input.ReleaseButton(MouseButtons.LEFT);
            },
            static session => session.Level.FindEntities(VanillaPickupID.redstone) is { Length: 3 } all && Array.TrueForAll(all, static one => one.IsCollected())),
        ["a key hurries the battle"] = (static session => session.Press(KeyCode.F), Hurries),
        ["a button hurries the battle"] = (static session => session.Click(Screen(session).speedUpButton!.Object), Hurries),
        ["a key takes a starshard"] = (
            static session =>
            {
                session.Level.SetStarshardCount(1);
                session.Press(KeyCode.W);
            },
            static session => session.Level.IsHoldingStarshard()),
        ["a key takes the trigger"] = (static session => session.Press(KeyCode.BackQuote), static session => session.Level.IsHoldingTrigger()),
        ["a key hides the health bars"] = (static session => session.Press(KeyCode.H), static _ => !Global.Options.IsHPBarEnabled()),
        ["no key ends a pause of the rules"] = (
            static session =>
            {
                session.Do(() => session.Level.PauseGame(100));
                session.Press(KeyCode.Space);
            },
            static session => session.Controller.IsGamePaused()),
    };

    // Room for a fourth starshard can be bought.
    private static readonly NamespaceID room = new("lumo", LogicUnlockNames.starshardSlot1);

    private readonly LevelSession session;

    public ScreenTests(RunningGame game)
    {
        session = game.Session;
        session.ClearMap(VanillaMapID.halloween);
        session.Main.SaveManager.Unlock(room);
        session.Do(() => Global.Options.SetHPBarEnabled(true));
    }

    public static TheoryData<string> Moments => [.. moments.Keys];

    public void Dispose()
    {
        session.Main.SaveManager.Relock(room);
        session.Do(() => Global.Options.SetHPBarEnabled(false));
        session.Leave();
    }

    [Theory, MemberData(nameof(Moments))]
    public void Players_see(string moment)
    {
        var (happens, isSeen) = moments[moment];
        session.EnterBattle(VanillaStageID.prologue);
        Assert.False(isSeen(session));

        happens(session);

        for (var frame = 0; frame < MOST_FRAMES && !isSeen(session); frame++)
            session.Step();
        Assert.True(isSeen(session));
    }

    [Fact]
    public void Cards_come_along_a_belt_one_beside_the_other()
    {
        session.Enter(VanillaStageID.Get("halloween_11"));
        session.PlayUntil(() => session.Level.GetConveyorSeedPackCount() > 2);
        session.Play(6);

        session.ClickCard(1);

        Assert.True(session.Level.IsHoldingConveyorBlueprint(1));
    }

    private static Action<LevelSession> Do(Action<LevelEngine> deed) => session => session.Do(() => deed(session.Level));
    private static LevelUIPreset Screen(LevelSession session) => session.Controller.GetUIPreset();
    private static Blueprint Card(LevelSession session) => Screen(session).Blueprints.GetClassicBlueprintAt(0)!;

    private static bool Hurries(LevelSession session)
    {
        var start = session.Level.GetLevelTime();
        session.Play(1);
        return session.Level.GetLevelTime() - start > 35;
    }
}

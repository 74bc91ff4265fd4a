using Lumo.Levels;
using Lumo.Logic.Options;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Vanilla.Properties;

namespace Lumo.Application.Tests;

[Collection(nameof(RunningGame))]
public sealed class WindowTests(RunningGame game) : IDisposable
{
    private readonly LevelSession session = game.Session;
    private readonly Vector2Int screenSize = Camera.ScreenSize;
    private readonly int layout = Global.Options.GetScreenLayout();

    private LevelController Controller => session.Controller;

    public void Dispose()
    {
        Camera.ScreenSize = screenSize;
        session.Do(() => Global.Options.SetScreenLayout(layout));
        session.Step();
    }

    [Theory]
    [InlineData(600, 640)]
    [InlineData(1024, 768)]
    [InlineData(1278, 695)]
    [InlineData(2560, 1080)]
    public void The_whole_lawn_is_in_reach(int width, int height)
    {
        Camera.ScreenSize = new(width, height);
        foreach (var wanted in new[] { ScreenLayouts.DESKTOP, ScreenLayouts.MOBILE })
        {
            session.Do(() => Global.Options.SetScreenLayout(wanted));
            session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.castle);
            Assert.Empty(FindCellsOutOfReach());

            session.Do(() => session.Level.Spawn(VanillaEnemyID.reverseSatellite, session.Level.GetEntityGridPosition(4, 2), null));
            session.PlayUntil(() => Controller.CameraRig.levelCamera!.GetRotation() > 179);
            Assert.Empty(FindCellsOutOfReach());
            session.Leave();
        }
    }

    [Theory]
    [InlineData(600, 640)]
    [InlineData(1280, 720)]
    public void What_is_collected_flies_to_its_panel(int width, int height)
    {
        Camera.ScreenSize = new(width, height);
        session.EnterBattle(VanillaStageID.prologue);
        var preset = Controller.GetUIPreset();
        preset.SetStarshardActive(true);
        foreach (var (id, panel) in new (NamespaceID, SceneObject)[]
            { (VanillaPickupID.redstone, preset.energyPanel!.Object), (VanillaPickupID.starshard, preset.starshardPanel!.Object) })
        {
            Entity thing = null!;
            session.Do(() => thing = session.Level.Spawn(id, session.Level.GetEntityGridPosition(4, 2), null)!);
            session.ClickCell(4, 2);
            session.PlayUntil(() => thing.GetCollectedTime() == 25);
            Assert.True(panel.Get<Box>()!.Contains(Controller.GetEntityController(thing)!.Object.Position.XY));
        }
        session.Leave();
    }

    [Fact]
    public void What_was_dragged_aside_is_still_in_reach_when_the_window_gets_narrower()
    {
        var scene = session.Main.Scene;
        Camera.ScreenSize = new(3440, 1440);
        session.Do(() => scene.ShowDialogSelect("", ""));
        session.Step();
        scene.ui.dialog.dialogTransform!.Position = new(-600, 0);

        Camera.ScreenSize = new(1280, 720);
        session.Play(0.5f);
        session.Click(scene.ui.dialog.Object.GetAllInChildren<Button>().First().Object);

        Assert.False(scene.HasDialog());
    }

    private List<(int Column, int Lane)> FindCellsOutOfReach()
    {
        var window = new Rect(Vector2.Zero, Camera.ScreenSize);
        var hits = new List<PointerHit>();
        var missing = new List<(int, int)>();
        for (var lane = 0; lane < session.Level.GetMaxLaneCount(); lane++)
        {
            for (var column = 0; column < session.Level.GetMaxColumnCount(); column++)
            {
                var place = session.OnScreen(session.Level.GetEntityGridPosition(column, lane));
                hits.Clear();
                session.Do(() => Controller.Tree.Share<PointerSystem>().Raycast(new PointerEvent(-1) { Position = place }, hits));
                if (!window.Contains(place) || hits.Exists(static hit => hit.Raycaster is Canvas))
                    missing.Add((column, lane));
            }
        }
        return missing;
    }
}

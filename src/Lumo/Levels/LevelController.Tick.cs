namespace Lumo.Levels;

// How many ticks the battle takes, and what moves while it stands still.
public sealed partial class LevelController
{
    // The doors of all houses lie between these.
    private const float DOORSTEP_X = 135;
    private const float INSIDE_X = 100;

    private readonly List<EntityController> tickedViews = [];

    /// <summary>The part of a tick that is left over.</summary>
    private float gameRunTimeModular;
    private bool speedUp;
    private bool advancedPause;

    /// <summary>One step of the clock, which may bring no tick of the battle or several.</summary>
    public void UpdateLogic()
    {
        if (Main.DebugManager.IsConsoleActive() || Phase == LevelPhase.Empty)
            return;
        if (IsGameOver())
            UpdateLogicAfterGameOver();
        else if (IsGameRunning())
            UpdateLogicInGame();
        else
            UpdateLogicOutOfGame();
    }

    /// <summary>How fast the level runs: 1 as usual.</summary>
    public float GetGameSpeed()
    {
        if (Main.DebugManager.IsConsoleActive() || advancedPause)
            return 0;
        return speedUp && !IsGameOver() ? Global.Options.GetFastForwardMultiplier() : 1;
    }

    public void SwitchSpeedUp()
    {
        speedUp = !speedUp;
        GetUIPreset().SetSpeedUp(speedUp);
        level.PlaySound(speedUp ? LogicSoundID.fastForward : LogicSoundID.slowDown);
    }

    /// <summary>Holds everything still, for those who look for mistakes.</summary>
    public void SwitchAdvancedPause()
    {
        advancedPause = !advancedPause;
        level.PlaySound(advancedPause ? LogicSoundID.pause : LogicSoundID.click);
    }

    private void UpdateLogicInGame()
    {
        var speed = GetGameSpeed();
        var count = (int)speed;
        var carry = gameRunTimeModular + (speed - count);
        if (carry > 1)
        {
            count += (int)carry;
            carry %= 1;
        }
        gameRunTimeModular = carry;
        // A tick may pause the level, or end it.
        for (var i = 0; i < count && IsGameRunning(); i++)
            UpdateLogicOnce();
    }

    private void UpdateLogicOnce()
    {
        TakeViews();
        level.Update();
        foreach (var view in tickedViews)
            view.UpdateFixed();
        foreach (var grid in gridLayout!.GetGrids())
            grid.UpdateFixed();
        foreach (var part in parts)
            part.UpdateLogic();
        ui!.UpdateHeldItemModelFixed();
        cries.UpdateEnemyCry(level, rng);
        cries.UpdateEnemyBites(level);
    }

    private void UpdateLogicOutOfGame()
    {
        TakeViews();
        foreach (var view in tickedViews)
        {
            if ((IsGameStarted() || view.Entity.CanUpdateBeforeGameStart()) && (!isPaused || view.Entity.CanUpdateInPause()))
                UpdateAlone(view);
        }
    }

    private void UpdateLogicAfterGameOver()
    {
        if (killerEntity.Exists())
            LeadIntoHouse(killerEntity);
        TakeViews();
        foreach (var view in tickedViews)
        {
            if (view.Entity.CanUpdateAfterGameOver())
                UpdateAlone(view);
        }
    }

    // The battle stands still, but whoever won it goes through the door.
    private void LeadIntoHouse(EntityController killer)
    {
        var entity = killer.Entity;
        var (x, y, z) = entity.Position;
        x--;
        z = z * 0.5f + level.GetDoorZ() * 0.5f;
        y = y * 0.5f + level.GetGroundY(x, z) * 0.5f;
        entity.Position = new(x, y, z);
        var presence = Math.Clamp((x - INSIDE_X) / (DOORSTEP_X - INSIDE_X), 0, 1);
        killer.SetPresence(presence);
        killer.UpdateFixed();
        if (entity.GetRideablePassenger() is not { } passenger)
            return;
        passenger.Position = entity.Position + entity.GetPassengerOffset();
        if (GetEntityController(passenger) is not { } rider)
            return;
        rider.SetPresence(presence);
        rider.UpdateFixed();
    }

    private static void UpdateAlone(EntityController view)
    {
        view.Entity.Update();
        view.UpdateFixed();
    }

    // Entities come and go while others are updated.
    private void TakeViews()
    {
        tickedViews.Clear();
        tickedViews.AddRange(entities);
    }
}

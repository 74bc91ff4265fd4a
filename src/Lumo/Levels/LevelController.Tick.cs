namespace Lumo.Levels;

// How many ticks the battle takes, and what is seen of it frame by frame.
public sealed partial class LevelController
{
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
            Entities.UpdateLogicAfterGameOver();
        else if (IsGameRunning())
            UpdateLogicInGame();
        else
            Entities.UpdateLogicOutOfGame();
    }

    public void UpdateFrame(float deltaTime)
    {
        if (!Object.IsActive)
            return;
        // Nothing could be read, and the player is asked what to do.
        if (Phase == LevelPhase.Empty)
        {
            HUD.UpdateFrameUI(deltaTime);
            Light.UpdateLighting();
            return;
        }
        var speed = isPaused ? 0 : GetGameSpeed();
        foreach (var component in level.GetComponents())
            (component as ILumoLevelComponent)?.UpdateFrame(deltaTime, speed);
        foreach (var part in parts)
            part.UpdateFrame(deltaTime, speed);
    }

    /// <summary>How fast the level runs: 1 as usual.</summary>
    public float GetGameSpeed()
    {
        if (Main.DebugManager.IsConsoleActive() || advancedPause)
            return 0;
        return speedUp && !IsGameOver() ? Main.OptionsManager.GetFastForwardMultiplier() : 1;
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
        var flag = level.CurrentFlag;
        Entities.TakeViews();
        level.Update();
        foreach (var part in parts)
            part.UpdateLogic();
        // After a huge wave. At the end of its rounds an endless night saves by itself.
        if (Phase == LevelPhase.Battle && level.CurrentFlag > flag && !(level.IsEndless() && level.IsFinalWave(level.CurrentWave)))
            Main.KeepBattle();
    }
}

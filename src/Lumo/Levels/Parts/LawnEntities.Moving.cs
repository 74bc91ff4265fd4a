namespace Lumo.Levels.Parts;

// Who moves, and who stands still because the battle does.
public sealed partial class LawnEntities
{
    // The doors of all houses lie between these.
    private const float DOORSTEP_X = 135;
    private const float INSIDE_X = 100;

    private readonly List<EntityController> tickedViews = [];
    private readonly List<EntityController> shownViews = [];
    private readonly List<AnimatorUpdateData> entityAnimatorBuffer = [];

    /// <summary>Whose turn it is when not all animators move in each frame.</summary>
    private int currentEntityAnimatorIndex;

    /// <summary>Who won the level, and walks into the house.</summary>
    private EntityController? killerEntity;

    public void SetKiller(Entity killer) => killerEntity = GetEntityController(killer);

    /// <summary>Before each tick: whoever comes in it is moved from the next one on.</summary>
    public void TakeViews()
    {
        tickedViews.Clear();
        tickedViews.AddRange(entities);
    }

    public override void UpdateLogic()
    {
        foreach (var view in tickedViews)
            view.UpdateFixed();
    }

    /// <summary>A tick before the battle, or in a pause.</summary>
    public void UpdateLogicOutOfGame()
    {
        TakeViews();
        foreach (var view in tickedViews)
        {
            if ((Controller.IsGameStarted() || view.Entity.CanUpdateBeforeGameStart()) && (!Controller.IsGamePaused() || view.Entity.CanUpdateInPause()))
                UpdateAlone(view);
        }
    }

    /// <summary>A tick after the level was lost.</summary>
    public void UpdateLogicAfterGameOver()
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

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        // Some move in a pause.
        var gameSpeed = Controller.GetGameSpeed();
        entityAnimatorBuffer.Clear();
        shownViews.Clear();
        shownViews.AddRange(entities);
        foreach (var view in shownViews)
        {
            var (speed, refreshes, animates) = GetFrameMode(view, gameSpeed);
            view.SetSimulationSpeed(speed);
            view.UpdateFrame(speed * deltaTime);
            if (refreshes)
                view.Entity.UpdateAnimationParameters(view.Entity.State);
            if (animates)
                view.GetAnimatorsToUpdate(entityAnimatorBuffer);
        }
        currentEntityAnimatorIndex = UpdateEntityAnimators(
            entityAnimatorBuffer, currentEntityAnimatorIndex, deltaTime, gameSpeed, Main.OptionsManager.GetAnimationFrequency());
        hpBarController!.UpdateHPBars();
    }

    /// <summary>Moves a share of the animators, at least one, and makes up for the frames that they have missed.</summary>
    public static int UpdateEntityAnimators(
        IReadOnlyList<AnimatorUpdateData> animators, int startIndex, float deltaTime, float gameSpeed, float maxBatchPercentage)
    {
        var count = animators.Count;
        if (count < 1)
            return startIndex;
        var batch = Math.Clamp((int)MathF.Ceiling(count * maxBatchPercentage), 1, count);
        for (var i = 0; i < batch; i++)
        {
            var (animator, speed) = animators[(startIndex + i) % count];
            animator.Enabled = false;
            animator.Update(deltaTime * gameSpeed * ((float)count / batch) * speed);
        }
        return (startIndex + batch) % count;
    }

    private (float Speed, bool Refreshes, bool Animates) GetFrameMode(EntityController view, float gameSpeed)
    {
        var entity = view.Entity;
        if (Controller.IsGameOver())
        {
            var goesOn = view == killerEntity || entity.CanUpdateAfterGameOver()
                || (killerEntity.Exists() && entity == killerEntity.Entity.GetRideablePassenger());
            return goesOn ? (gameSpeed, true, true) : (0, false, false);
        }
        if (!Controller.IsGameStarted())
            return entity.CanUpdateBeforeGameStart() || entity.IsPreviewEnemy() ? (gameSpeed, true, true) : (0, false, false);
        return Controller.IsGamePaused() && !entity.CanUpdateInPause() ? (0, false, false) : (gameSpeed, false, true);
    }

    // The battle stands still, but whoever won it goes through the door.
    private void LeadIntoHouse(EntityController killer)
    {
        var entity = killer.Entity;
        var (x, y, z) = entity.Position;
        x--;
        z = z * 0.5f + Level.GetDoorZ() * 0.5f;
        y = y * 0.5f + Level.GetGroundY(x, z) * 0.5f;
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
}

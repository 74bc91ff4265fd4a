/*
 * Updates once per frame all that is seen of the level: entities, interface, grid, camera,
 * lighting and models. Up to the check of the phase, the work is done even without a level; what
 * follows reads the engine. GetFrameMode decides for each entity whether it moves, and the
 * animators of those that do are collected in a buffer. UpdateEntityAnimators then moves a part of
 * them and returns where the next frame goes on.
 */
namespace Lumo.Levels;

// What is seen of the level, frame by frame.
public sealed partial class LevelController
{
    private readonly List<AnimatorUpdateData> entityAnimatorBuffer = [];
    private readonly List<EntityController> shownViews = [];

    /// <summary>Whose turn it is when not all animators move in each frame.</summary>
    private int currentEntityAnimatorIndex;

    public void UpdateFrame(float deltaTime)
    {
        if (!Object.IsActive)
            return;
        var gameSpeed = GetGameSpeed();
        // Zero in a pause. Entities get gameSpeed instead, because some of them go on in a pause
        // and GetFrameMode sorts them out.
        var speed = isPaused ? 0 : gameSpeed;
        UpdateEntitiesFrame(deltaTime, gameSpeed);
        UpdateHeldItemCursorEnabled();
        UpdateFrameUI(deltaTime, gameSpeed);
        hpBarController!.UpdateHPBars();
        UpdateGridsFrame(deltaTime);
        pointers.UpdateHeldHighlight();
        UpdateInput();
        UpdateCameraShake();
        UpdateCamera();
        UpdateFrameLighting(deltaTime, gameSpeed);
        UpdateModelFrame(deltaTime, speed);
        if (Phase == LevelPhase.Empty)
            return;
        ui!.SetScreenCover(level.GetScreenCover());
        UpdateCameraByLevel(level);
        UpdateMoney();
        UpdateArtifacts();
        Tools.ValidateHeldItem();
        // Components that are not ILumoLevelComponent have nothing to do per frame and are passed
        // over.
        foreach (var component in level.GetComponents())
            (component as ILumoLevelComponent)?.UpdateFrame(deltaTime, speed);
        foreach (var part in parts)
            part.UpdateFrame(deltaTime, speed);
    }

    /// <summary>Moves a share of the animators, and makes up for the frames that they have missed.</summary>
    public static int UpdateEntityAnimators(IReadOnlyList<AnimatorUpdateData> animators, int startIndex, float deltaTime, float gameSpeed, float maxBatchPercentage)
    {
        var count = animators.Count;
        // Also keeps the remainder below from dividing by zero.
        if (count < 1)
            return startIndex;
        // Rounded up, so that any share above zero moves at least one. Of 10 animators at 0.25, 3
        // move, each by 10 / 3 of the time; starting at 8 these are 8, 9 and 0, and the next turn
        // starts at 1.
        var batch = Math.Min(count, (int)MathF.Ceiling(count * maxBatchPercentage));
        for (var i = 0; i < batch; i++)
        {
            var (animator, speed) = animators[(startIndex + i) % count];
            // Switched off so that it advances only by the call below and not by itself as well.
            animator.Enabled = false;
            animator.Update(deltaTime * gameSpeed * ((float)count / batch) * speed);
        }
        return (startIndex + batch) % count;
    }

    private void UpdateEntitiesFrame(float deltaTime, float gameSpeed)
    {
        entityAnimatorBuffer.Clear();
        shownViews.Clear();
        // A copy, because an update may spawn or remove entities, and changing the list while it
        // is walked through would throw.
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
            entityAnimatorBuffer, currentEntityAnimatorIndex, deltaTime, gameSpeed, Global.Options.GetAnimationFrequency());
    }

    /// <summary>
    /// After a loss, only the killer, its passenger and entities that allow it go on. Before the
    /// start, it is the previewed enemies and those that allow it. In between, a pause stops all
    /// but the exceptions, and animation parameters are not refreshed here.
    /// </summary>
    private (float Speed, bool Refreshes, bool Animates) GetFrameMode(EntityController view, float gameSpeed)
    {
        var entity = view.Entity;
        if (IsGameOver())
        {
            var goesOn = view == killerEntity || entity.CanUpdateAfterGameOver() || (killerEntity.Exists() && entity == killerEntity.Entity.GetRideablePassenger());
            return goesOn ? (gameSpeed, true, true) : (0, false, false);
        }
        if (!IsGameStarted())
            return entity.CanUpdateBeforeGameStart() || entity.IsPreviewEnemy() ? (gameSpeed, true, true) : (0, false, false);
        return isPaused && !entity.CanUpdateInPause() ? (0, false, false) : (gameSpeed, false, true);
    }
}

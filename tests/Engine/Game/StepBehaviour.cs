/*
 * Calls UpdateAction on each stage update and does nothing while it is null.
 */
namespace Lumo.Engine.Tests.Game;

public class StepBehaviour(StageDefinition stage) : StageBehaviour(stage)
{
    public Action<LevelEngine>? UpdateAction { get; set; }

    public override void Update(LevelEngine level) => UpdateAction?.Invoke(level);
}
